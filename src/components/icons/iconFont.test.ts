/*
 * Reads the font file's binary tables directly and compares the characters found there with the
 * glyph map, so that font and map can't drift apart. Every number is big-endian, as TrueType
 * requires.
 */
import { readFileSync } from 'node:fs'
import path from 'node:path'
import glyphMap from './glyphMap.json'
import { ICON_TYPES } from './iconTypes'

const font = readFileSync(path.join(__dirname, '../../../assets/fonts/QORIcons.ttf'))

/**
 * The table directory starts after a header of 12 bytes. In each entry the table's offset follows
 * a 4-byte name and a 4-byte checksum.
 */
const tableStart = (name: string) => {
  const entry = font.indexOf(name, 12, 'latin1')
  return font.readUInt32BE(entry + 8)
}

/** The font's characters in Unicode's private use area, where all icons are. */
const charactersOfFont = () => {
  const cmap = tableStart('cmap')
  // Subtable records start at byte 4 and take 8 bytes each, the last 4 being the offset.
  const subtables = Array.from({ length: font.readUInt16BE(cmap + 2) }, (_, index) =>
    font.readUInt32BE(cmap + 8 + 8 * index),
  )
  // Format 4 lists characters as segments, each with a first and a last one.
  const segments = cmap + (subtables.find((at) => font.readUInt16BE(cmap + at) === 4) ?? 0)
  // The font stores twice the number of segments, which equals the byte length of each 2-byte
  // array; hence the steps of 2.
  const doubledCount = font.readUInt16BE(segments + 6)
  const characters: number[] = []
  for (let at = 0; at < doubledCount; at += 2) {
    const last = font.readUInt16BE(segments + 14 + at)
    // Two bytes of padding separate the arrays. With three segments, the last characters start at
    // 14 and the first ones at 22.
    const first = font.readUInt16BE(segments + 16 + doubledCount + at)
    for (let character = first; character <= last; character++) characters.push(character)
  }
  return characters.filter((character) => character >= 0xe000 && character < 0xf900)
}

test('the font contains exactly the characters of the glyph map', () => {
  // Both sides are sorted as strings, so the order is the same even though it isn't numeric.
  expect(charactersOfFont().sort()).toEqual(Object.values(glyphMap).sort())
})

test('no two names share a character', () => {
  expect(new Set(Object.values(glyphMap)).size).toBe(Object.keys(glyphMap).length)
})

// Other software of the league uses these characters by number.
test.each([
  ['ic_auto_optimize_lineup_fill', 0xea4f],
  ['ic_set_backups_fill', 0xea57],
  ['ic_pip_enter', 0xea60],
  ['ic_sign_out', 0xea6f],
  [ICON_TYPES.CIRCLE, 0xea1f],
])('%s keeps its character', (name, character) => {
  expect(new Map<string, number>(Object.entries(glyphMap)).get(name)).toBe(character)
})
