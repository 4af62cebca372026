/*
 * Reads the page names from the contents page, then lets several windows empty that shared list
 * and collect faults in one array.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { accessibilityFaults } from '../e2e/support/accessibility'
import { galleryOfTests, showWhole } from './support'

const { open } = galleryOfTests()

/** Windows that check pages at the same time. */
const WINDOWS = 4

test('no page has accessibility faults or throws errors', async () => {
  const contents = await open('')
  const names = await contents.page.getByTestId('galleryPage').getByRole('button').allTextContents()
  await contents.close()
  // An empty list would let the test pass without a check.
  assert.ok(names.length > 10)

  const faults: string[] = []
  const checkPages = async () => {
    const { page, complaints, turnTo, close } = await open('')
    // Taking a name is synchronous, so two windows can't get the same one.
    for (let name = names.pop(); name; name = names.pop()) {
      await turnTo(name)
      await showWhole(page)
      // The splice empties the complaints, so the next page doesn't report them again.
      const found = [...(await accessibilityFaults(page)), ...complaints.splice(0)]
      faults.push(...found.map((fault) => `${name}: ${fault}`))
    }
    await close()
  }
  await Promise.all(Array.from({ length: WINDOWS }, checkPages))
  assert.deepEqual(faults, [])
})
