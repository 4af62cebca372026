// Converts the fonts for browsers to WOFF2, a third of the size of the TTF files that phones need.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { compress } from 'wawoff2'
import { edit, editScripts } from './editScripts.mjs'

const PHONE_FONT = /\.ttf$/
const CONVERTED = 'node_modules/.cache/fonts'

/**
 * Fonts that the page loads early: the icons and the most common text fonts. On a slow connection,
 * more of them would delay the app's code.
 */
const EARLY = [
  'QORIcons',
  'TitilliumWeb_600SemiBold',
  'TitilliumWeb_700Bold',
  'TitilliumWeb_400Regular',
]

/** File names contain a hash of the font, so each is converted only once. */
const convert = async (file) => {
  const kept = join(CONVERTED, basename(file).replace(PHONE_FONT, '.woff2'))
  if (!existsSync(kept)) writeFileSync(kept, await compress(readFileSync(file)))
  return readFileSync(kept)
}

const preload = (address) =>
  `<link rel="preload" as="font" type="font/woff2" crossorigin href="${address}">`

/** Converts the fonts of a browser build, renames them in its scripts, and preloads some. */
export const convertFonts = async (folder) => {
  mkdirSync(CONVERTED, { recursive: true })
  const fonts = readdirSync(folder, { recursive: true }).filter((name) => PHONE_FONT.test(name))
  for (const name of fonts) {
    const file = join(folder, name)
    writeFileSync(file.replace(PHONE_FONT, '.woff2'), await convert(file))
    rmSync(file)
  }
  editScripts(folder, (script) => script.replaceAll('.ttf"', '.woff2"'))
  const early = EARLY.flatMap((font) =>
    fonts.filter((name) => basename(name).startsWith(`${font}.`)),
  )
  const links = early.map((name) => preload(`/${name.replace(PHONE_FONT, '.woff2')}`)).join('')
  edit(join(folder, 'index.html'), (page) => page.replace('</body>', `${links}</body>`))
}
