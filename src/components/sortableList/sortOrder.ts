import { clamp } from '@/util/values'

export const moveRow = (order: readonly string[], from: number, to: number): readonly string[] => {
  const others = order.filter((_key, place) => place !== from)
  return [...others.slice(0, to), ...order.slice(from, from + 1), ...others.slice(to)]
}

/** Puts those who were arranged into their new order; whoever isn't among them keeps his place. */
export const orderAround = (
  all: readonly string[],
  arranged: readonly string[],
): readonly string[] => {
  const next = arranged.values()
  return all.map((key) => (arranged.includes(key) ? (next.next().value ?? key) : key))
}

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0)

/** A dragged row stays inside its list. */
export const keepInside = (heights: readonly number[], from: number, distance: number): number =>
  clamp(distance, { min: -sum(heights.slice(0, from)), max: sum(heights.slice(from + 1)) })

/** The place of a row that was dragged so far: it passes each neighbour at the middle of it. */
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

/** How many places a row gives way while another one is dragged: up (-1), down (1) or not at all. */
export const givesWay = (place: number, from: number, to: number): -1 | 0 | 1 => {
  if (place > from && place <= to) return -1
  return place < from && place >= to ? 1 : 0
}
