import { Component } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import type { ViewTrackingData } from '@/tracking/trackingData'

interface Props {
  /** Whether this tab is the current one of the screen in view. */
  readonly isFocused: boolean
  readonly pageAnalytics: ViewTrackingData
}

/** Reports a view each time its tab comes into view. */
export class TabTracker extends Component<Props> {
  override componentDidMount() {
    if (this.props.isFocused) this.trackPage()
  }

  override componentDidUpdate({ isFocused: wasFocused }: Props) {
    if (this.props.isFocused && !wasFocused) this.trackPage()
  }

  private trackPage() {
    Analytics.shared.trackViewWithRecomputedPropertiesCheck(this.props.pageAnalytics)
  }

  override render() {
    return null
  }
}
