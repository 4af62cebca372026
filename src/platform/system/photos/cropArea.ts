import { clamp } from '@/util/values'

/** A square in a picture, in the picture's own pixels. */
export interface Square {
  readonly side: number
  readonly x: number
  readonly y: number
}

interface Size {
  readonly height: number
  readonly width: number
}

/** The square in whole pixels. One that was measured on the screen can end a hair outside. */
export const wholePixels = ({ side, x, y }: Square, { height, width }: Size): Square => {
  const whole = clamp(Math.round(side), { max: Math.min(height, width), min: 1 })
  return {
    side: whole,
    x: clamp(Math.round(x), { max: width - whole, min: 0 }),
    y: clamp(Math.round(y), { max: height - whole, min: 0 }),
  }
}
