import path from 'node:path'
import { buildSync } from 'esbuild'
import type { PhoneSettings } from '../messages'

const PHONE = path.join(__dirname, '../system/main.ts')

/** Builds the script of the simulated phone, or a program around it. */
export const buildSystem = (settings: PhoneSettings, program = PHONE) => {
  const { outputFiles } = buildSync({
    bundle: true,
    define: { PHONE: JSON.stringify(settings) },
    entryPoints: [program],
    format: 'iife',
    // In this engine, asynchronous arrow functions that take their parameters apart don't wait at
    // `await`. Expo's Babel preset replaces them in the app.
    supported: { 'async-await': false },
    target: 'es2020',
    write: false,
  })
  return outputFiles.map(({ text }) => text).join('')
}
