/*
 * Builds the SVG text of a glyph on a canvas of 24 by 24. `drawingOf` wraps what `contentOf`
 * returns, and `contentOf` chooses by the form of the source: a named outline, a disc with an
 * outline cut out, a list of placed parts, or a mirrored source, for which it calls itself.
 */
import { readFileSync } from 'node:fs'
import path from 'node:path'
import { outlineOf, place as placeOutline } from '../../server/pictures/marks'
import type { Outline, Point } from '../../server/pictures/outline'
import type { Part, Source } from './icons'

const OUTLINES = path.join(__dirname, '../../node_modules/@mdi/svg/svg')

const pathsOf = (outline: string) => {
  const folder = outline.startsWith('drawings/') ? __dirname : OUTLINES
  const drawing = readFileSync(path.join(folder, `${outline}.svg`), 'utf8')
  return drawing.match(/<path [^>]+>/g)?.join('') ?? ''
}

const place = ([outline, x, y, size, turn = 0]: Part) => {
  const paths = pathsOf(outline)
  // The font builder doesn't rotate horizontal and vertical lines.
  if (turn && /[hv]/i.test(paths.replaceAll('path', ''))) {
    throw new Error(`"${outline}" has lines that can't be turned: draw them with L`)
  }
  // SVG applies the last transform first: the outline's centre (12, 12) moves to the origin, then
  // it is scaled, turned and moved. So `x` and `y` name the part's centre, and size 12 gives scale
  // 0.5.
  const steps = [`translate(${x} ${y})`, `rotate(${turn})`, `scale(${size / 24})`]
  return `<g transform="${steps.join(' ')} translate(-12 -12)">${paths}</g>`
}

const DISC = 'M12 1a11 11 0 0 1 0 22a11 11 0 0 1 0-22z'

type Polygon = Outline[number]

const edgesOf = (polygon: Polygon): [Point, Point][] =>
  polygon.map((point, index) => [point, polygon[(index + 1) % polygon.length] ?? point])

/**
 * Twice the signed area. As y points down, (0, 0), (1, 0), (1, 1) gives 1, which is clockwise on
 * screen.
 */
const isClockwise = (polygon: Polygon) =>
  edgesOf(polygon).reduce((area, [from, to]) => area + from.x * to.y - to.x * from.y, 0) > 0

const isInside = ([point]: Polygon, polygon: Polygon) => {
  if (!point) return false
  // Counts the edges to the right of the point. An odd number means inside.
  const crossed = edgesOf(polygon).filter(
    ([from, to]) =>
      from.y > point.y !== to.y > point.y &&
      point.x < from.x + ((to.x - from.x) * (point.y - from.y)) / (to.y - from.y),
  )
  return crossed.length % 2 === 1
}

/** In fonts, the outline of a hole runs in the opposite direction to the edge around it. */
const cutOutOfDisc = (outline: string) => {
  const polygons = placeOutline(outlineOf(outline), 12, 12, 15)
  const holes = polygons.map((polygon) => {
    const depth = polygons.filter((other) => other !== polygon && isInside(polygon, other)).length
    // Depth 0 must run counterclockwise, against the disc. An island within a hole has depth 1 and
    // runs clockwise, so it is filled again.
    const points = isClockwise(polygon) === (depth % 2 === 1) ? polygon : polygon.toReversed()
    return `M${points.map(({ x, y }) => `${x.toFixed(2)} ${y.toFixed(2)}`).join('L')}z`
  })
  return `<path d="${DISC}${holes.join('')}"/>`
}

const contentOf = (source: Source): string => {
  if (typeof source === 'string') return pathsOf(source)
  if ('cutOut' in source) return cutOutOfDisc(source.cutOut)
  if (!('mirrored' in source)) return source.map(place).join('')
  return `<g transform="translate(24 0) scale(-1 1)">${contentOf(source.mirrored)}</g>`
}

/** The SVG of a glyph. */
export const drawingOf = (source: Source) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${contentOf(source)}</svg>`
