import { useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native'
import { hasMotion } from '../system/motion'

/** How far the mouse goes before a press has become a pull. */
const SLIP = 24
/** As `buttons` names the main one. */
const MAIN_BUTTON = 1

const ignoreClick = (event: Event) => event.stopPropagation()

/** The mouse pulls a page into view as a finger does. */
const turnWithMouse = (pages: HTMLElement, startX: number, pageWidth: number) => {
  const press = new AbortController()
  const { signal } = press
  const pull = ({ buttons, clientX }: PointerEvent) => {
    // A menu or another window may have swallowed the release.
    if (buttons !== MAIN_BUTTON) return press.abort()
    if (Math.abs(clientX - startX) < SLIP) return
    press.abort()
    const behavior = hasMotion() ? 'smooth' : 'instant'
    pages.scrollBy({ behavior, left: clientX < startX ? pageWidth : -pageWidth })
    // What lies under the mouse when it lets go was never meant.
    window.addEventListener('click', ignoreClick, true)
    const forget = () => setTimeout(() => window.removeEventListener('click', ignoreClick, true))
    window.addEventListener('pointerup', forget, { once: true })
  }
  window.addEventListener('pointermove', pull, { signal })
  window.addEventListener('pointerup', () => press.abort(), { signal })
}

/** Gives a browser's scroll view what it lacks: steps of any width, a rest, and pulls of the mouse. */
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
    // A press may have hidden the screen since the last scroll, and what is hidden has no size.
    const scroll = layoutMeasurement.width
      ? { ...layoutMeasurement, ...contentOffset }
      : lastScroll.current
    const { height, width, x, y } = scroll
    // Once a scroll has stood still for a moment, its last offset is told again.
    const isStill = x === lastScroll.current.x
    lastScroll.current = scroll
    const pageWidth = snapToInterval ?? width
    const page = Math.round(x / pageWidth)
    // Between two pages, a finger is holding them.
    if (!isStill || Math.abs(x / pageWidth - page) > 0.02) return
    const nativeEvent = {
      ...event.nativeEvent,
      // A browser's offsets are off by fractions of a point.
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
      // Every offset counts, or the last one might not be among them.
      scrollEventThrottle={1}
      style={[style, styles.pages, inset]}
    />
  )
}

const styles = StyleSheet.create({ pages: { userSelect: 'none' } })
