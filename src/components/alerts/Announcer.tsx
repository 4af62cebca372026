import { Component, type PropsWithChildren } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { hasNativeDriver } from '@/platform/views/nativeDriver'

type Props = PropsWithChildren<{
  readonly show: boolean
  /** Milliseconds until it hides itself. */
  readonly timeout?: number
  readonly onVisibilityChange?: (isVisible: boolean) => void
}>

const DEFAULT_TIMEOUT = 3000
const SLIDE_TIME = 500
/** Of what stays at the foot of a screen to be pressed: the tabs, or a profile's buttons. */
const FOOT_HEIGHT = 72
const HIDDEN_SHIFT = 100

/** Slides its content in from the bottom edge of the screen to above its foot, and out again. */
export class Announcer extends Component<Props, { readonly visible: boolean }> {
  override state = { visible: false }

  private readonly position = new Animated.Value(0)
  private readonly translateY = this.position.interpolate({
    inputRange: [0, 1],
    outputRange: [FOOT_HEIGHT + HIDDEN_SHIFT, 1],
  })
  private animationTimerHandle: ReturnType<typeof setTimeout> | undefined

  override componentDidMount() {
    // A screen that is shown again mounts it anew, as it was.
    if (this.state.visible) this.hideLater()
    else if (this.props.show) this.setState({ visible: true })
  }

  override componentDidUpdate(_: Props, { visible: wasVisible }: { visible: boolean }) {
    const { show } = this.props
    const { visible } = this.state
    if (show !== wasVisible) this.setState({ visible: show })
    if (visible === wasVisible) return
    if (visible) this.hideLater()
    this.animate()
  }

  override componentWillUnmount() {
    clearTimeout(this.animationTimerHandle)
  }

  private hideLater() {
    clearTimeout(this.animationTimerHandle)
    this.animationTimerHandle = setTimeout(() => {
      this.setState({ visible: false })
      this.animationTimerHandle = undefined
    }, this.props.timeout || DEFAULT_TIMEOUT)
  }

  private animate() {
    Animated.timing(this.position, {
      duration: SLIDE_TIME,
      toValue: this.state.visible ? 1 : 0,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => {
      if (finished) this.props.onVisibilityChange?.(this.state.visible)
    })
  }

  override render() {
    return (
      <SafeAreaInsetsContext.Consumer>
        {(insets) => (
          <Animated.View
            pointerEvents="box-none"
            style={[
              styles.container,
              {
                bottom: (insets?.bottom ?? 0) + FOOT_HEIGHT,
                transform: [{ translateY: this.translateY }],
              },
            ]}
            testID="announcer"
          >
            {this.props.children}
          </Animated.View>
        )}
      </SafeAreaInsetsContext.Consumer>
    )
  }
}

const styles = StyleSheet.create({ container: { position: 'absolute', width: '100%' } })
