import { clamp } from '@/util/values'

export const moveRow = (order: readonly string[], from: number, to: number): readonly string[] => {
  const others = order.filter((_key, place) => place !== from)
  return [...others.slice(0, to), ...order.slice(from, from + 1), ...others.slice(to)]
}

/** Puts the `arranged` keys in their new order. All others keep their places. */
export const orderAround = (
  all: readonly string[],
  arranged: readonly string[],
): readonly string[] => {
  const next = arranged.values()
  return all.map((key) => (arranged.includes(key) ? (next.next().value ?? key) : key))
}

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0)

/** Limits the distance of a drag, so that the row stays inside its list. */
export const keepInside = (heights: readonly number[], from: number, distance: number): number =>
  clamp(distance, { min: -sum(heights.slice(0, from)), max: sum(heights.slice(from + 1)) })

/** A dragged row's new index. It passes another row once its edge crosses that row's middle. */
export const placeAfterDrag = (
  heights: readonly number[],
  from: number,
  distance: number,
): number => {
  const step = Math.sign(distance)
  let place = from
  let rest = Math.abs(distance)
  for (;;) {
    const height = heights[place + step]
    if (!step || height === undefined || rest <= height / 2) return place
    rest -= height
    place += step
  }
}

/** Whether a row makes way for a dragged one: up (-1), down (1) or not at all (0). */
export const givesWay = (place: number, from: number, to: number): -1 | 0 | 1 => {
  if (place > from && place <= to) return -1
  return place < from && place >= to ? 1 : 0
}
