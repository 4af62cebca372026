import assert from 'node:assert/strict'
import { createRequire } from 'node:module'
import { test } from 'node:test'
import type { AxeResults } from 'axe-core'
import { galleryOfTests } from './support'

const AXE = createRequire(import.meta.url).resolve('axe-core/axe.min.js')
const RULES = ['cat.name-role-value', 'cat.aria', 'cat.forms', 'cat.text-alternatives']

const { open } = galleryOfTests()

test('no component lacks a name, a role or a label, and no page fails', async () => {
  const contents = await open('')
  const names = await contents.page.getByTestId('galleryPage').getByRole('button').allTextContents()
  await contents.close()
  assert.ok(names.length > 10)

  const faults: string[] = []
  for (const name of names) {
    const { page, complaints, close } = await open(name)
    await page.addScriptTag({ path: AXE })
    const { violations } = await page.evaluate<AxeResults>(
      `axe.run(document, { runOnly: ${JSON.stringify(RULES)} })`,
    )
    for (const { id, nodes } of violations) {
      faults.push(...nodes.map(({ html }) => `${name}: ${id}: ${html.slice(0, 200)}`))
    }
    faults.push(...complaints.map((complaint) => `${name}: ${complaint}`))
    await close()
  }
  assert.deepEqual(faults, [])
})
