import { outlineOf } from './marks'
import type { Outline } from './outline'

const GAP = 2
const BLANK = 5
/** Enlarges the icon package's letters, which have wide margins. */
const GROWTH = 1.25
const MIDDLE = 12

const letterOf = (sign: string) =>
  outlineOf(/\d/.test(sign) ? `numeric-${sign}` : `alpha-${sign.toLowerCase()}`)

/** A word in the icon package's capital letters, starting at `left`. */
export const letterWord = (word: string, left: number) => {
  const outline: Outline[number][] = []
  let right = left
  for (const sign of word) {
    if (sign === ' ') {
      right += BLANK
      continue
    }
    const letter = letterOf(sign)
    const places = letter.flatMap((polygon) => polygon.map(({ x }) => x))
    const start = Math.min(...places)
    const at = right
    outline.push(
      ...letter.map((polygon) =>
        polygon.map(({ x, y }) => ({
          x: at + (x - start) * GROWTH,
          y: MIDDLE + (y - MIDDLE) * GROWTH,
        })),
      ),
    )
    right = at + (Math.max(...places) - start) * GROWTH + GAP
  }
  return { outline, right: right - GAP }
}
