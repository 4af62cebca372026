// Fails if the paths of two files, without their endings, differ only in case. On Windows and
// macOS, which ignore case, an import could load the wrong one.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'

const FOLDERS = ['bench', 'e2e', 'gallery', 'journeys', 'phone', 'scripts', 'server', 'src']

/** Paths as in imports: without endings. */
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
