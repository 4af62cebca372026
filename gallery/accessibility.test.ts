import assert from 'node:assert/strict'
import { test } from 'node:test'
import { accessibilityFaults } from '../e2e/support/accessibility'
import { galleryOfTests, showWhole } from './support'

const { open } = galleryOfTests()

/** Pages that are checked at the same time. */
const AT_ONCE = 4

test('no page has accessibility faults or logs errors', async () => {
  const contents = await open('')
  const names = await contents.page.getByTestId('galleryPage').getByRole('button').allTextContents()
  await contents.close()
  assert.ok(names.length > 10)

  const check = async (name: string) => {
    const { page, complaints, close } = await open(name)
    await showWhole(page)
    const faults = [...(await accessibilityFaults(page)), ...complaints]
    await close()
    return faults.map((fault) => `${name}: ${fault}`)
  }
  const faults: string[] = []
  for (let first = 0; first < names.length; first += AT_ONCE) {
    const found = await Promise.all(names.slice(first, first + AT_ONCE).map(check))
    faults.push(...found.flat())
  }
  assert.deepEqual(faults, [])
})
