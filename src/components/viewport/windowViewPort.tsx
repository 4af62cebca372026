/*
 * Measures a view's place in the window on a timer and tells the owner when it comes into view or
 * leaves it. Each tick goes from `look` through the measurement to `judge`, which compares the
 * result with the last frame and the last answer. Both are plain fields and not React state, so a
 * check by itself doesn't redraw the children, which stay mounted in or out of view.
 */
import { Component, createRef, type PropsWithChildren } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { windowSize } from '@/platform/system/device'
import { objectEqualityCheck } from '@/util/memoize'
import { type Frame, isInView, VIEW_BUFFER } from './isInView'

type Props = PropsWithChildren<{
  /** Time between two checks, in ms. */
  readonly delay?: number
  readonly onChange: (isVisible: boolean) => void
  readonly styles?: StyleProp<ViewStyle>
  readonly viewBufferPercentage?: number | undefined
}>

const DELAY = 250
const NOWHERE: Frame = { left: 0, top: 0, height: 0, width: 0 }

/** Checks regularly whether its view is in the window, and reports changes. */
export class InViewPort extends Component<Props> {
  private readonly view = createRef<View>()
  private timer: ReturnType<typeof setInterval> | undefined
  private frame = NOWHERE
  /**
   * Starts as false, so a view that begins outside the window reports nothing until it first comes
   * into view.
   */
  private wasVisible = false

  override componentDidMount() {
    // The delay is read once, on mounting. A later change of the prop doesn't affect the running
    // timer.
    this.timer = setInterval(this.look, this.props.delay ?? DELAY)
  }

  override componentWillUnmount() {
    clearInterval(this.timer)
  }

  private readonly look = () => {
    this.view.current?.measureInWindow((left, top, width, height) => {
      // A measurement can answer after unmounting, when the ref is already null. Its result is
      // dropped then.
      if (this.view.current) this.judge({ left, top, height, width })
    })
  }

  private judge(frame: Frame) {
    if (objectEqualityCheck(frame, this.frame)) return
    this.frame = frame
    const { onChange, viewBufferPercentage = VIEW_BUFFER } = this.props
    const isVisible = isInView(frame, windowSize(), viewBufferPercentage)
    if (isVisible === this.wasVisible) return
    this.wasVisible = isVisible
    onChange(isVisible)
  }

  override render() {
    return (
      <View collapsable={false} ref={this.view} style={this.props.styles}>
        {this.props.children}
      </View>
    )
  }
}
