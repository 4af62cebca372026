import { Component, type PropsWithChildren, useContext, useSyncExternalStore } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { useBannerHeight } from '@/platform/services/consentBanner'
import { useKeyboardHeight } from '@/platform/system/typing'
import { glide } from '@/platform/views/glide'
import { LayoutContext } from '../layout/LayoutProvider'
import { coveredFoot } from '../scroll/coveredFoot'

type Props = PropsWithChildren<{
  readonly show: boolean
  /** Time until the content slides out, in ms. */
  readonly timeout?: number
  readonly onVisibilityChange?: (isVisible: boolean) => void
}>

const DEFAULT_TIMEOUT = 3000
const SLIDE_TIME = 500
/** Height of the controls at the bottom of a screen, such as the tabs. */
const FOOT_HEIGHT = 72
const HIDDEN_SHIFT = 100
/** The text needs at least this width. */
const NARROWEST = 320

/**
 * The place above the tabs or the open keyboard, and beside a docked video. If that is too narrow:
 * above the video.
 */
const useFreePlace = () => {
  const { bottom: inset = 0 } = useContext(SafeAreaInsetsContext) ?? {}
  const bottom = inset + FOOT_HEIGHT + useBannerHeight() + useKeyboardHeight()
  const { window } = useContext(LayoutContext)
  const covered = useSyncExternalStore(coveredFoot.subscribe, coveredFoot.get)
  return window.width - covered.width < NARROWEST
    ? { bottom: Math.max(bottom, covered.height), right: 0 }
    : { bottom, right: covered.width }
}

type Sliding = PropsWithChildren<{ readonly translateY: Animated.AnimatedInterpolation<number> }>

const AtFoot = ({ children, translateY }: Sliding) => (
  <Animated.View
    pointerEvents="box-none"
    style={[styles.container, useFreePlace(), { transform: [{ translateY }] }]}
    testID="announcer"
  >
    {children}
  </Animated.View>
)

/** Slides its content in from the bottom of the screen, and out again. */
export class Announcer extends Component<Props, { readonly visible: boolean }> {
  override state = { visible: false }

  private readonly position = new Animated.Value(0)
  private readonly translateY = this.position.interpolate({
    inputRange: [0, 1],
    outputRange: [FOOT_HEIGHT + HIDDEN_SHIFT, 1],
  })
  private animationTimerHandle: ReturnType<typeof setTimeout> | undefined

  override componentDidMount() {
    // React's `Activity` mounts hidden components again, with their old state, when they reappear.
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
    glide(this.position, {
      duration: SLIDE_TIME,
      toValue: this.state.visible ? 1 : 0,
    }).start(({ finished }) => {
      if (finished) this.props.onVisibilityChange?.(this.state.visible)
    })
  }

  override render() {
    return <AtFoot translateY={this.translateY}>{this.props.children}</AtFoot>
  }
}

const styles = StyleSheet.create({ container: { left: 0, position: 'absolute' } })
