/** @jest-environment node */
import { inflateSync } from 'node:zlib'
import { COLUMNS } from '../gateway/columns'
import { CLUBS } from '../season/clubs'
import { colorOf, createCanvas } from './canvas'
import { clubMark, outlineOf } from './marks'
import { readOutline } from './outline'

// The set has as many members as there are clubs only if no two clubs share a mark.
test('every club has a logo of its own, and every article by the editors has an icon', () => {
  const marks = CLUBS.map(({ abbreviation }) => clubMark(abbreviation))
  expect(new Set(marks).size).toBe(CLUBS.length)
  for (const outline of [...marks, ...COLUMNS.map(({ mark }) => outlineOf(mark))]) {
    expect(outline.length).toBeGreaterThan(0)
  }
})

/** The pixels' alpha values in a PNG file, row by row. */
const alphasOf = (png: Buffer, width: number) => {
  // A PNG chunk stores its data's length in the four bytes before its type name, hence `start -
  // 4`; the data follows the four letters. This reads one chunk, so all pixels have to be in the
  // first `IDAT`.
  const start = png.indexOf('IDAT')
  const rows = inflateSync(png.subarray(start + 4, start + 4 + png.readUInt32BE(start - 4)))
  // The extra byte is the filter type that opens each row, so pixel 0 has its alpha at offset 4,
  // after that byte and three colors.
  const rowBytes = width * 4 + 1
  return Array.from({ length: rows.length / rowBytes }, (_, row) =>
    Array.from({ length: width }, (__, x) => rows[row * rowBytes + x * 4 + 4]),
  )
}

test.each([
  [
    'a square with a hole',
    'M0,0H4V4H0M1,1V3H3V1',
    [
      [255, 255, 255, 255],
      [255, 0, 0, 255],
    ],
  ],
  [
    'a shape that covers half of a pixel',
    'M0,0H1.5V4H0',
    [
      [255, 128, 0, 0],
      [255, 128, 0, 0],
    ],
  ],
  [
    'a half disc',
    'M0,2A2,2 0 0,1 4,2',
    [
      [80, 233, 233, 80],
      [233, 255, 255, 233],
    ],
  ],
])('%s is filled as drawn', (_name, path, firstRows) => {
  const canvas = createCanvas(4, 4)
  canvas.fill(readOutline(path), colorOf('#ffffff'))
  const rows = alphasOf(canvas.toPng(), 4).slice(0, 2)
  rows.flat().forEach((alpha, index) => {
    // Edges may be off by up to 11, so 128 accepts 117 to 139.
    expect(Math.abs((alpha ?? 0) - (firstRows.flat()[index] ?? 0))).toBeLessThan(12)
  })
})
