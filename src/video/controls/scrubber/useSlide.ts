import { useRef } from 'react'
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native'
import { clamp } from '@/util/values'

interface Way {
  /** The slider's length in points. */
  readonly length: number
  readonly max: number
  /** Values are rounded to multiples of this. */
  readonly step: number
  readonly onSlide: (value: number) => void
  readonly onSlideEnd: (value: number) => void
}

/** Touch handlers for a slider with values from 0 to `max`. */
export const useSlide = (way: Way): GestureResponderHandlers => {
  const { length, max, onSlide, onSlideEnd, step } = way
  // A ref, because a quick finger can lift before the last move has been drawn.
  const slide = useRef({ origin: 0, value: 0 })
  const slideTo = (place: number) => {
    const value = Math.round(((place / length) * max) / step) * step
    slide.current.value = clamp(value, { max, min: 0 })
    onSlide(slide.current.value)
  }
  const release = () => onSlideEnd(slide.current.value)
  return {
    onResponderGrant: ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
      slide.current.origin = pageX - locationX
      slideTo(locationX)
      // Keeps Android from scrolling the page instead.
      return true
    },
    onResponderMove: ({ nativeEvent }) => slideTo(nativeEvent.pageX - slide.current.origin),
    onResponderRelease: release,
    onResponderTerminate: release,
    onResponderTerminationRequest: () => false,
    onStartShouldSetResponder: () => max > 0,
  }
}
