import type { Change } from './cropGeometry'

interface Touch {
  readonly pageX: number
  readonly pageY: number
}

/**
 * Turns touches into changes of the photo: one finger moves it, two zoom it. The first event after
 * the number of fingers changes leaves the photo as it is, so that it doesn't jump.
 */
export const followTouches = () => {
  let lastTouch: Touch | undefined
  let lastPinch: number | undefined

  return ([first, second, ...others]: readonly Touch[]): Change => {
    if (!first || others.length > 0) {
      lastPinch = undefined
      lastTouch = undefined
      return {}
    }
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
