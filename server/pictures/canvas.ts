/*
 * Paints outlines into a buffer of RGBA pixels and hands them over as a PNG. A fill scales the
 * outline to pixels, turns it into edges, finds on a few sample lines per row which spans lie
 * inside, and sums these into a coverage for each pixel. That coverage, times the opacity, decides
 * how strongly the colour is blended in. All fills of a canvas share one buffer, so later ones lie
 * on top of earlier ones.
 */
import type { Outline, Point } from './outline'
import { encodePng } from './png'

export type Color = readonly [red: number, green: number, blue: number]

/**
 * Expects "#" and six digits: "#00aacc" gives 0, 170 and 204.
 */
export const colorOf = (hex: string): Color => {
  const value = Number.parseInt(hex.slice(1), 16)
  return [value >> 16, (value >> 8) & 255, value & 255]
}

interface Edge {
  readonly top: Point
  readonly bottom: Point
  readonly direction: 1 | -1
}

/** How many lines are sampled in each row of pixels; four give smooth edges. */
const SAMPLES = 4

const edgesOf = (outline: Outline): Edge[] =>
  outline.flatMap((polygon) =>
    polygon.flatMap((point, index): Edge[] => {
      // The last point joins the first, so a path needn't repeat its start.
      const next = polygon[(index + 1) % polygon.length] ?? point
      // A level edge would make spansAt divide by zero; its neighbours already supply the
      // crossings.
      if (point.y === next.y) return []
      return point.y < next.y
        ? [{ top: point, bottom: next, direction: 1 }]
        : [{ top: next, bottom: point, direction: -1 }]
    }),
  )

/** The parts of a horizontal line that are inside the outline. */
const spansAt = (edges: readonly Edge[], y: number): [from: number, to: number][] => {
  // The top counts and the bottom doesn't, so a corner where one edge ends and the next goes on is
  // crossed once, not twice.
  const crossings = edges
    .filter(({ top, bottom }) => top.y <= y && y < bottom.y)
    .map(({ top, bottom, direction }) => {
      const x = top.x + ((y - top.y) / (bottom.y - top.y)) * (bottom.x - top.x)
      return { x, direction }
    })
    .sort((one, other) => one.x - other.x)
  let depth = 0
  return crossings.flatMap(({ x, direction }, index): [number, number][] => {
    depth += direction
    const next = crossings[index + 1]
    // Inside means a depth other than 0. With crossings at 2, 5, 8 and 11 and directions 1, -1, 1,
    // -1, the depth is 1, 0, 1, 0: the spans are 2 to 5 and 8 to 11, with a hole between.
    return depth !== 0 && next ? [[x, next.x]] : []
  })
}

/** Adds to each pixel of a row how much of it a span covers. */
const cover = (covered: Float32Array, from: number, to: number) => {
  const last = Math.min(covered.length, Math.ceil(to))
  for (let x = Math.max(0, Math.floor(from)); x < last; x += 1) {
    const isInside = from <= x && x + 1 <= to
    // A span from 2.25 to 3.5 covers 0.75 of pixel 2 and 0.5 of pixel 3.
    const share = isInside ? 1 : Math.min(to, x + 1) - Math.max(from, x)
    covered[x] = (covered[x] ?? 0) + share / SAMPLES
  }
}

/** A picture to draw on. Outlines are in units, of which `unitsAcross` make up its width. */
export const createCanvas = (
  width: number,
  height: number,
  unitsAcross = width,
  pixels = new Uint8ClampedArray(width * height * 4),
) => {
  const scale = width / unitsAcross

  const blend = (at: number, color: Color, opacity: number) => {
    if (opacity === 1) {
      const [red, green, blue] = color
      pixels[at] = red
      pixels[at + 1] = green
      pixels[at + 2] = blue
      pixels[at + 3] = 255
      return
    }
    const below = (pixels[at + 3] ?? 0) / 255
    // Colours are stored without their alpha multiplied in, hence the division below. Half-opaque
    // paint on an empty pixel keeps its full colour and gets alpha 0.5.
    const alpha = opacity + below * (1 - opacity)
    for (let channel = 0; channel < color.length; channel += 1) {
      const under = (pixels[at + channel] ?? 0) * below * (1 - opacity)
      pixels[at + channel] = ((color[channel] ?? 0) * opacity + under) / alpha
    }
    pixels[at + 3] = alpha * 255
  }

  return {
    fill: (outline: Outline, color: Color, opacity = 1) => {
      const edges = edgesOf(
        outline.map((polygon) => polygon.map(({ x, y }) => ({ x: x * scale, y: y * scale }))),
      )
      const covered = new Float32Array(width)
      for (let row = 0; row < height; row += 1) {
        const crossed = edges.filter(({ top, bottom }) => top.y < row + 1 && row <= bottom.y)
        if (crossed.length === 0) continue
        covered.fill(0)
        for (let sample = 0; sample < SAMPLES; sample += 1) {
          // The lines lie at 0.125, 0.375, 0.625 and 0.875 of the row.
          for (const [from, to] of spansAt(crossed, row + (sample + 0.5) / SAMPLES)) {
            cover(covered, from, to)
          }
        }
        for (let x = 0; x < width; x += 1) {
          const share = covered[x] ?? 0
          if (share > 0) blend((row * width + x) * 4, color, Math.min(1, share) * opacity)
        }
      }
    },
    /** A copy to draw on; the original stays as it is. */
    copy: () => createCanvas(width, height, unitsAcross, pixels.slice()),
    toPng: () => encodePng(width, height, pixels),
  }
}
