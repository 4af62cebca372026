import { useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native'
import { hasMotion } from '../system/motion'

/** In points. Moving the mouse further than this turns a click into a drag. */
const SLIP = 24
/** The value of `buttons` for the main button. */
const MAIN_BUTTON = 1

const ignoreClick = (event: Event) => event.stopPropagation()

/** Lets the mouse drag to the next page, like a finger. */
const turnWithMouse = (pages: HTMLElement, startX: number, pageWidth: number) => {
  const press = new AbortController()
  const { signal } = press
  const pull = ({ buttons, clientX }: PointerEvent) => {
    // The release may go unnoticed, for example over a menu or another window.
    if (buttons !== MAIN_BUTTON) return press.abort()
    if (Math.abs(clientX - startX) < SLIP) return
    press.abort()
    const behavior = hasMotion() ? 'smooth' : 'instant'
    pages.scrollBy({ behavior, left: clientX < startX ? pageWidth : -pageWidth })
    // The release must not click the element below the mouse.
    window.addEventListener('click', ignoreClick, true)
    const forget = () => setTimeout(() => window.removeEventListener('click', ignoreClick, true))
    window.addEventListener('pointerup', forget, { once: true })
  }
  window.addEventListener('pointermove', pull, { signal })
  window.addEventListener('pointerup', () => press.abort(), { signal })
}

/** Adds what browsers lack: pages of any width, `onMomentumScrollEnd` and dragging by mouse. */
export const PagedScrollView = ({
  onMomentumScrollEnd,
  onScroll,
  pagingEnabled,
  snapToInterval,
  style,
  ...props
}: ScrollViewProps) => {
  const lastScroll = useRef({ height: 0, width: 0, x: 0, y: 0 })
  const scrollPadding = StyleSheet.flatten(props.contentContainerStyle)?.paddingHorizontal
  const inset: object = { scrollPadding }

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event)
    const { contentOffset, layoutMeasurement } = event.nativeEvent
    // If the screen was hidden since the last scroll event, its size is 0.
    const scroll = layoutMeasurement.width
      ? { ...layoutMeasurement, ...contentOffset }
      : lastScroll.current
    const { height, width, x, y } = scroll
    // The last offset is reported a second time when scrolling has stopped.
    const isStill = x === lastScroll.current.x
    lastScroll.current = scroll
    const pageWidth = snapToInterval ?? width
    const page = Math.round(x / pageWidth)
    // Between two pages, the finger is still down.
    if (!isStill || Math.abs(x / pageWidth - page) > 0.02) return
    const nativeEvent = {
      ...event.nativeEvent,
      // Browsers' offsets can differ by fractions of a point.
      contentOffset: { x: page * pageWidth, y },
      layoutMeasurement: { height, width },
    }
    onMomentumScrollEnd?.({ ...event, nativeEvent })
  }

  return (
    <ScrollView
      {...props}
      onPointerDown={({ currentTarget, nativeEvent: { clientX, pointerType } }) => {
        if (pointerType !== 'mouse' || props.scrollEnabled === false) return
        if (!(currentTarget instanceof HTMLElement)) return
        turnWithMouse(currentTarget, clientX, snapToInterval ?? currentTarget.offsetWidth)
      }}
      onScroll={follow}
      pagingEnabled={Boolean(pagingEnabled || snapToInterval)}
      // Reports every offset, so that the last one isn't skipped.
      scrollEventThrottle={1}
      style={[style, styles.pages, inset]}
    />
  )
}

const styles = StyleSheet.create({ pages: { userSelect: 'none' } })
