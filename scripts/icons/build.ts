// Builds the icon font and its glyph map together: npx tsx scripts/icons/build.ts
import { copyFile, mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import svgtofont from 'svgtofont'
import { drawingOf } from './drawing'
import { ICONS } from './icons'

const ROOT = path.join(__dirname, '../..')
/**
 * Both input and output: the code points of the last run are read from here, so the file must
 * exist and hold at least an empty object.
 */
const GLYPH_MAP = path.join(ROOT, 'src/components/icons/glyphMap.json')
const FONT_FILE = path.join(ROOT, 'assets/fonts/QORIcons.ttf')

const UNITS = 1024
/**
 * Start of the codes in use, within Unicode's private use area, where no standard character has
 * its place.
 */
const FIRST_CODE_POINT = 0xe900

type GlyphMap = Record<string, number>

/** Existing glyphs keep their code points. New ones get the next free one. */
const assignCodePoints = (known: GlyphMap): GlyphMap => {
  // The highest code so far, or 0xe8ff for an empty map, so that the first icon gets 0xe900. If
  // the highest is 0xe905, the next new icon gets 0xe906. Gaps below it stay empty. Names that
  // have left `ICONS` still count here, but drop out of the result.
  let last = Math.max(FIRST_CODE_POINT - 1, ...Object.values(known))
  return Object.fromEntries(
    Object.keys(ICONS).map((name) => {
      const codePoint = known[name] ?? ++last
      return [name, codePoint]
    }),
  )
}

const build = async () => {
  const glyphMap = assignCodePoints(JSON.parse(await readFile(GLYPH_MAP, 'utf8')))
  const work = await mkdtemp(path.join(tmpdir(), 'icons-'))
  const src = path.join(work, 'svg')
  await mkdir(src)
  for (const [name, source] of Object.entries(ICONS)) {
    await writeFile(path.join(src, `${name}.svg`), drawingOf(source))
  }

  await svgtofont({
    src,
    dist: work,
    fontName: 'qor-icons',
    css: false,
    log: false,
    excludeFormat: ['eot', 'woff', 'woff2', 'symbol.svg'],
    // Icons go by their file names, which are the keys of the glyph map, so the font gets the same
    // codes that the map records.
    getIconUnicode: (name, _character, next) => [
      String.fromCodePoint(glyphMap[name] ?? next),
      next,
    ],
    svgicons2svgfont: { fontHeight: UNITS, descent: UNITS / 8, normalize: true },
    // A constant timestamp, so that the same outlines give the same file.
    svg2ttf: { ts: 0 },
  })

  // The project's own files change only from here on. An error thrown earlier leaves the old font
  // and the old map, which still match.
  await copyFile(path.join(work, 'qor-icons.ttf'), FONT_FILE)
  await writeFile(GLYPH_MAP, `${JSON.stringify(glyphMap, null, 2)}\n`)
  await rm(work, { recursive: true })
  console.log(`${Object.keys(glyphMap).length} glyphs in ${path.relative(ROOT, FONT_FILE)}`)
}

build()
