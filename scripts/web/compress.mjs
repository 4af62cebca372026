/*
 * Reads the text files of a finished folder and writes a Brotli and a gzip copy beside each, so
 * `app.js` gains `app.js.br` and `app.js.gz` while the file itself stays unchanged.
 */
import { readdirSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

const TEXTS = /\.(css|html|js|json|svg)$/

/**
 * Each key is both the name of a form and the ending that its copies get.
 */
const FORMS = {
  br: (text) =>
    promisify(brotliCompress)(text, {
      params: { [constants.BROTLI_PARAM_SIZE_HINT]: text.length },
    }),
  gz: (text) => promisify(gzip)(text, { level: constants.Z_BEST_COMPRESSION }),
}

const compressText = async (file) => {
  const text = await readFile(file)
  const writing = Object.entries(FORMS).map(async ([ending, compress]) =>
    writeFile(`${file}.${ending}`, await compress(text)),
  )
  // The caller's promise settles only once both copies are written, or fails with the first error.
  await Promise.all(writing)
}

/** Adds compressed copies of a build's text files, for the server to send. */
export const compressTexts = async (folder) => {
  const texts = readdirSync(folder, { recursive: true }).filter((name) => TEXTS.test(name))
  await Promise.all(texts.map((name) => compressText(join(folder, name))))
}
