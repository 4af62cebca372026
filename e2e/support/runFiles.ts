// Runs the named test files in one process and one browser.
import path from 'node:path'
import { after, afterEach, describe, type TestContext } from 'node:test'
import { pagesInView, shareBrowser } from './browser'

const LONGEST = 10 * 60_000

after(shareBrowser())
afterEach(async (hook) => {
  const test = hook as TestContext & { readonly passed: boolean }
  if (!test.passed) test.diagnostic(`In view: ${await pagesInView()}`)
})
for (const file of process.argv.slice(2)) {
  describe(file, { timeout: LONGEST }, () => {
    require(path.resolve(file))
  })
}
