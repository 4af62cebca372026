import { Component, type PropsWithChildren, useContext, useSyncExternalStore } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { useBannerHeight } from '@/platform/services/consentBanner'
import { useKeyboardHeight } from '@/platform/system/typing'
import { glide } from '@/platform/views/glide'
import { LayoutContext } from '../layout/LayoutProvider'
import { coveredFoot } from '../scroll/coveredFoot'
import { useHighestFoot } from '../scroll/standingFoot'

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
  const foot = Math.max(FOOT_HEIGHT, useHighestFoot())
  const bottom = inset + foot + useBannerHeight() + useKeyboardHeight()
  const { window } = useContext(LayoutContext)
  const covered = useSyncExternalStore(coveredFoot.subscribe, coveredFoot.get)
  return window.width - covered.width < NARROWEST
    ? { bottom: Math.max(bottom, covered.height), right: 0 }
    : { bottom, right: covered.width }
}

/** `position` goes from 0, below the window, to 1. */
type Sliding = PropsWithChildren<{ readonly position: Animated.Value }>

const AtFoot = ({ children, position }: Sliding) => {
  const place = useFreePlace()
  const outputRange = [place.bottom + HIDDEN_SHIFT, 1]
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange })
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[styles.container, place, { transform: [{ translateY }] }]}
      testID="announcer"
    >
      {children}
    </Animated.View>
  )
}

interface State {
  readonly visible: boolean
}

/** Slides its content in from the bottom of the screen, and out again. */
export class Announcer extends Component<Props, State> {
  override state = { visible: this.props.show }

  private readonly position = new Animated.Value(0)
  private animationTimerHandle: ReturnType<typeof setTimeout> | undefined

  override componentDidMount() {
    // React's `Activity` mounts hidden components again, with their old state, when they reappear.
    if (this.state.visible) this.move()
  }

  override componentDidUpdate({ show: wasShown }: Props, { visible: wasVisible }: State) {
    const { show } = this.props
    if (show !== wasShown) this.setState({ visible: show })
    if (this.state.visible !== wasVisible) this.move()
  }

  override componentWillUnmount() {
    clearTimeout(this.animationTimerHandle)
  }

  /** Slides the content in, until its time is up, or out. */
  private move() {
    const { visible } = this.state
    clearTimeout(this.animationTimerHandle)
    if (visible) {
      const hide = () => this.setState({ visible: false })
      this.animationTimerHandle = setTimeout(hide, this.props.timeout || DEFAULT_TIMEOUT)
    }
    glide(this.position, { duration: SLIDE_TIME, toValue: Number(visible) }).start(
      ({ finished }) => {
        if (finished) this.props.onVisibilityChange?.(this.state.visible)
      },
    )
  }

  override render() {
    return <AtFoot position={this.position}>{this.props.children}</AtFoot>
  }
}

const styles = StyleSheet.create({ container: { left: 0, position: 'absolute' } })
