import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

export const edit = (file, change) => writeFileSync(file, change(readFileSync(file, 'utf8')))

/** Changes the text of all scripts of a browser build. */
export const editScripts = (folder, change) => {
  const scripts = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith('.js'))
  for (const name of scripts) edit(join(folder, name), change)
}
