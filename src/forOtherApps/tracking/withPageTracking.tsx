import type { ComponentType, RefAttributes } from 'react'
import { Analytics } from '@/config/analytics/Analytics'
import { PageTrackingConfiguration } from '@/tracking/PageTrackingConfiguration'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { withStaticsOf } from '@/util/staticMembers'
import { isRecord } from '@/util/values'
import { HOCComponent } from './HOCComponent'

interface ScreenProps {
  readonly navigation: { readonly addListener: (event: 'focus', run: () => void) => () => void }
  readonly route: { readonly key: string }
}

const isView = (data: unknown): data is ViewTrackingData =>
  isRecord(data) && typeof data.siteSection === 'string'

/** Reports the screen's `pageTrackingData` each time the screen comes into view. */
export const withPageTracking = <Props extends object>(
  Screen: ComponentType<Props & RefAttributes<unknown>>,
) => {
  class WithPageTracking extends HOCComponent<Props & ScreenProps> {
    private stopFollowing: (() => void) | undefined

    readonly trackPage = async () => {
      const view = await this.pageTrackingData()
      if (isView(view)) Analytics.shared.trackView(view)
    }

    override componentDidMount() {
      const { navigation, route } = this.props
      this.stopFollowing = navigation.addListener('focus', this.trackPage)
      PageTrackingConfiguration.getPageTrackingMountedScreens().push({
        key: route.key,
        instance: this,
      })
      this.trackPage()
    }

    override componentWillUnmount() {
      this.stopFollowing?.()
      const screens = PageTrackingConfiguration.getPageTrackingMountedScreens()
      const place = screens.findIndex(({ instance }) => instance === this)
      if (place >= 0) screens.splice(place, 1)
    }

    override render() {
      return <Screen {...this.props} ref={this.setRef} />
    }
  }
  return withStaticsOf(Screen, WithPageTracking)
}
