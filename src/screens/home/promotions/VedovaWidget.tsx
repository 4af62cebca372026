/*
 * Draws a native view once and fills it with the product in the frame after mounting. From then on
 * React leaves it alone until it unmounts. To load again, the parent has to give it another `key`,
 * as `BettingWidget` does in each round.
 */
import { Component, type ComponentRef, createRef } from 'react'
import { StyleSheet } from 'react-native'
import { createFanEngagement, FanEngagementView } from '@/platform/services/fanEngagement'

interface Props {
  readonly gameId?: string | undefined
  readonly productName?: string | undefined
  readonly testID?: string | undefined
  readonly vedovaSourceId?: string | undefined
  readonly widgetType?: string | undefined
}

/**
 * The betting service's native view. Its settings can't change, so another product needs a new
 * view.
 */
export class VedovaWidget extends Component<Props> {
  private readonly view = createRef<ComponentRef<typeof FanEngagementView>>()
  private frame = 0

  override componentDidMount() {
    this.frame = requestAnimationFrame(() => {
      const { gameId = null, productName = null, vedovaSourceId = null } = this.props
      const { widgetType = null } = this.props
      if (!this.view.current) return
      // The settings go by position, so a missing one is sent as null to keep the others in their
      // places.
      createFanEngagement(this.view.current, [productName, gameId, vedovaSourceId, widgetType])
    })
  }

  /**
   * New props alone therefore change nothing on the screen.
   */
  override shouldComponentUpdate() {
    return false
  }

  override componentWillUnmount() {
    // If the view goes before its frame has come, it must not be filled any more.
    cancelAnimationFrame(this.frame)
  }

  override render() {
    return <FanEngagementView ref={this.view} style={styles.view} testID={this.props.testID} />
  }
}

const styles = StyleSheet.create({ view: { height: 320, width: '100%' } })
