/**
 * Turns the text of a vector path into polygons of plain points, so that whoever draws them needs
 * only straight edges. The path is split into commands, and each command draws on from the last
 * point of the current polygon. Curves and arcs become twelve short lines each. The last curve's
 * control point is carried along, because a smooth curve continues from it.
 */
export interface Point {
  readonly x: number
  readonly y: number
}

/** Closed polygons. One inside another in the opposite direction is a hole. */
export type Outline = readonly (readonly Point[])[]

/**
 * Runs from 1/12 to 1. Part 0 is left out because the starting point is already in the polygon.
 */
const STEPS = Array.from({ length: 12 }, (_, index) => (index + 1) / 12)
const FULL_TURN = 2 * Math.PI

const between = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
})

/**
 * Finds each point by repeated halfway steps between the four points, at `part` instead of the
 * half.
 */
const curve = (from: Point, one: Point, two: Point, to: Point): Point[] =>
  STEPS.map((part) => {
    const middle = between(one, two, part)
    const start = between(between(from, one, part), middle, part)
    return between(start, between(middle, between(two, to, part), part), part)
  })

/** Points of an arc. Radii that are too short for the end point are enlarged. */
const arc = (
  from: Point,
  to: Point,
  [radiusX = 0, radiusY = 0, , isLarge, isClockwise]: Numbers,
) => {
  // Works on a circle of radius 1 around the middle of both ends, so `from` is at (x, y) and `to`
  // at (-x, -y). The path's rotation, the third number, is skipped.
  const half = { x: (from.x - to.x) / 2 / radiusX, y: (from.y - to.y) / 2 / radiusY }
  const growth = Math.max(1, Math.hypot(half.x, half.y))
  const [x, y] = [half.x / growth, half.y / growth]
  const offset = Math.sqrt(Math.max(0, 1 / (x * x + y * y) - 1))
  // Two circles pass through both ends; the flags choose one. From 12,0 to 24,12 with radius 12
  // and flags 0 and 1, half is (-0.5, -0.5), the offset 1 and the centre (-0.5, 0.5), which is
  // 12,12 in the path.
  const side = isLarge === isClockwise ? -offset : offset
  const centre = { x: side * y, y: -side * x }

  const start = Math.atan2(y - centre.y, x - centre.x)
  const turn = Math.atan2(-y - centre.y, -x - centre.x) - start
  // Brings the turn into the wanted direction: a quarter turn stays a quarter clockwise, but
  // becomes three quarters back otherwise.
  const sweep = isClockwise ? (turn + FULL_TURN) % FULL_TURN : -((FULL_TURN - turn) % FULL_TURN)
  const middle = between(from, to, 0.5)
  return STEPS.map((part) => ({
    x: middle.x + (centre.x + Math.cos(start + sweep * part)) * radiusX * growth,
    y: middle.y + (centre.y + Math.sin(start + sweep * part)) * radiusY * growth,
  }))
}

type Numbers = readonly number[]

const pointIn = (numbers: Numbers, index: number): Point => ({
  x: numbers[2 * index] ?? 0,
  y: numbers[2 * index + 1] ?? 0,
})

interface Command {
  readonly takes: number
  /** The points of the line from `at`; `control` is the last curve's control point. */
  readonly draw: (at: Point, numbers: Numbers, control: Point) => Point[]
}

const LINE: Command = { takes: 2, draw: (_, numbers) => [pointIn(numbers, 0)] }

const COMMANDS: Readonly<Record<string, Command>> = {
  M: LINE,
  L: LINE,
  H: { takes: 1, draw: ({ y }, [x = 0]) => [{ x, y }] },
  V: { takes: 1, draw: ({ x }, [y = 0]) => [{ x, y }] },
  C: {
    takes: 6,
    draw: (at, numbers) => curve(at, pointIn(numbers, 0), pointIn(numbers, 1), pointIn(numbers, 2)),
  },
  S: {
    takes: 4,
    // Mirrors the previous control point at the current one: 3,4 seen from 5,5 gives 7,6.
    draw: (at, numbers, control) =>
      curve(at, between(control, at, 2), pointIn(numbers, 0), pointIn(numbers, 1)),
  },
  A: {
    takes: 7,
    draw: (at, numbers) => arc(at, pointIn(numbers.slice(5), 0), numbers),
  },
}

/** Reads a vector path that has only absolute commands. */
export const readOutline = (path: string): Outline => {
  const polygons: Point[][] = []
  let control: Point | undefined
  for (const [, letter = '', written = ''] of path.matchAll(/([A-Y])([^A-Z]*)/g)) {
    const command = COMMANDS[letter]
    if (!command) throw new Error(`Paths with the command "${letter}" can't be read`)
    const numbers = (written.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number)
    if (letter === 'M') polygons.push([])
    const polygon = polygons.at(-1) ?? []
    // Numbers beyond what a command takes repeat it, so "L1,2 3,4" draws two lines.
    for (let from = 0; from < numbers.length; from += command.takes) {
      const own = numbers.slice(from, from + command.takes)
      const at = polygon.at(-1) ?? { x: 0, y: 0 }
      polygon.push(...command.draw(at, own, control ?? at))
      // The second control point of C is at index 1, that of S at 0. Other commands clear it, so a
      // following S starts from the current point itself.
      control = 'CS'.includes(letter) ? pointIn(own, command.takes / 2 - 2) : undefined
    }
  }
  return polygons
}
