import { clamp } from '@/util/values'

/** A square in a picture, in pixels. */
export interface Square {
  readonly side: number
  readonly x: number
  readonly y: number
}

interface Size {
  readonly height: number
  readonly width: number
}

/** Rounds to whole pixels inside the picture, since rounding errors can put an edge outside. */
export const wholePixels = ({ side, x, y }: Square, { height, width }: Size): Square => {
  const whole = clamp(Math.round(side), { max: Math.min(height, width), min: 1 })
  return {
    side: whole,
    x: clamp(Math.round(x), { max: width - whole, min: 0 }),
    y: clamp(Math.round(y), { max: height - whole, min: 0 }),
  }
}
