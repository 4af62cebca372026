import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const RUNTIME = /<script src="([^"]*__expo-metro-runtime-[^"]*)" defer><\/script>/

/** Moves the short script that runs the app's modules into the page, which saves a request. */
export const inlineRuntime = (folder) => {
  const file = join(folder, 'index.html')
  const inline = (_, address) => `<script>${readFileSync(join(folder, address), 'utf8')}</script>`
  writeFileSync(file, readFileSync(file, 'utf8').replace(RUNTIME, inline))
}
