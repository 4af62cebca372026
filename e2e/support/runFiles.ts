// Runs the named test files in one process and one browser.
import path from 'node:path'
import { after, afterEach, beforeEach, describe, type TestContext } from 'node:test'
import { setTimeout as sleep } from 'node:timers/promises'
import { PATIENCE, pagesInView, shareBrowser } from './browser'

const LONGEST_MINUTES = 10

let latest = 'the first file'
// The test runner can't limit each test without limiting its whole file, too.
const limit = setTimeout(async () => {
  process.stderr.write(`Still running ${LONGEST_MINUTES} minutes after the start of ${latest}.\n`)
  // A page whose script never ends doesn't answer.
  const view = await Promise.race([pagesInView(), sleep(PATIENCE, 'no answer')])
  process.stderr.write(`In view: ${view}\n`)
  process.exit(1)
}, LONGEST_MINUTES * 60_000).unref()

beforeEach((test) => {
  latest = `"${test.name}"`
  limit.refresh()
})
after(shareBrowser())
afterEach(async (hook) => {
  const test = hook as TestContext & { readonly passed: boolean }
  if (!test.passed) test.diagnostic(`In view: ${await pagesInView()}`)
})
for (const file of process.argv.slice(2)) {
  describe(file, () => {
    require(path.resolve(file))
  })
}
