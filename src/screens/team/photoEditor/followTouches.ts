import type { Change } from './cropGeometry'

interface Touch {
  readonly pageX: number
  readonly pageY: number
}

/**
 * Turns the fingers' places, one event after the other, into what they do to the photo: one moves it
 * and two zoom it. The first event of either only tells where they begin.
 */
export const followTouches = () => {
  let lastTouch: Touch | undefined
  let lastPinch: number | undefined

  return ([first, second, ...others]: readonly Touch[]): Change => {
    if (!first || others.length > 0) return {}
    const { pageX, pageY } = first
    if (second) {
      const pinch = Math.hypot(pageX - second.pageX, pageY - second.pageY)
      const change = lastPinch ? { dScale: pinch / lastPinch } : {}
      lastPinch = pinch
      lastTouch = undefined
      return change
    }
    const change = lastTouch ? { dX: pageX - lastTouch.pageX, dY: pageY - lastTouch.pageY } : {}
    lastPinch = undefined
    lastTouch = { pageX, pageY }
    return change
  }
}
