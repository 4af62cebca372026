// Some systems take two files for one when their names differ only in case.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'

const FOLDERS = ['bench', 'e2e', 'gallery', 'journeys', 'phone', 'scripts', 'server', 'src']

/** As imports name them: without their endings. */
const names = FOLDERS.flatMap((folder) =>
  readdirSync(folder, { recursive: true }).map((file) => join(folder, file).replace(/\.\w+$/, '')),
)
const known = new Map()
const doubles = names.flatMap((name) => {
  const other = known.get(name.toLowerCase()) ?? name
  known.set(name.toLowerCase(), name)
  return other === name ? [] : [`${other} and ${name}`]
})
if (doubles.length) {
  console.error(`Rename one of each, since only their case differs:\n${doubles.join('\n')}`)
  process.exit(1)
}
