// node scripts/web/pack.mjs <folder> makes a browser build faster to download.
import { compressTexts } from './compress.mjs'
import { convertFonts } from './fonts.mjs'
import { sharpenPictures } from './pictures.mjs'
import { inlineRuntime } from './runtime.mjs'

const [folder] = process.argv.slice(2)
await convertFonts(folder)
sharpenPictures(folder)
inlineRuntime(folder)
await compressTexts(folder)
