// Runs the named test files one after the other, in one process and one browser: starting both for
// each file takes a third of the time.
import path from 'node:path'
import { after, describe } from 'node:test'
import { shareBrowser } from './browser'

const LONGEST = 10 * 60_000

after(shareBrowser())
for (const file of process.argv.slice(2)) {
  describe(file, { timeout: LONGEST }, () => {
    require(path.resolve(file))
  })
}
