import assert from 'node:assert/strict'
import { test } from 'node:test'
import { accessibilityFaults } from '../e2e/support/accessibility'
import { galleryOfTests, showWhole } from './support'

const { open } = galleryOfTests()

test('everybody can read and operate each component, and no page fails', async () => {
  const contents = await open('')
  const names = await contents.page.getByTestId('galleryPage').getByRole('button').allTextContents()
  await contents.close()
  assert.ok(names.length > 10)

  const faults: string[] = []
  for (const name of names) {
    const { page, complaints, close } = await open(name)
    await showWhole(page)
    const found = [...(await accessibilityFaults(page)), ...complaints]
    faults.push(...found.map((fault) => `${name}: ${fault}`))
    await close()
  }
  assert.deepEqual(faults, [])
})
