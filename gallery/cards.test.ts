/*
 * Tests the cards page: opening and closing a card, optimizing a lineup, choosing a filter and
 * following a card's buttons. The page writes the outcome of a press into texts, and the tests
 * read these.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

test('a card opens and closes by mouse and keyboard, but not by presses on its controls', async () => {
  const { page, close } = await open('cards')
  const body = page.getByTestId('expandableCardBody')
  const header = page.getByRole('button', { name: 'Waivers, Adds, Drops' })
  await header.click()
  await body.waitFor()

  await endBurst(page)
  await page.getByRole('switch', { name: 'Waivers on' }).click()
  await page.getByRole('switch', { name: 'Waivers off' }).press('Space')
  await page.getByRole('switch', { name: 'Waivers on' }).waitFor()
  await page.getByLabel('Waiver day').selectOption('Thursday')
  await page.getByLabel('Waiver day').click()
  await page.keyboard.press('Escape')

  // Selects the field's text with a drag that ends outside the field.
  await page.getByLabel('Budget for the season').hover()
  // If press and release hit different elements, the browser sends the click to their nearest
  // common ancestor, so the card could take this drag for a press.
  await page.mouse.down()
  await page.getByText('Waivers run every week').hover()
  await page.mouse.up()
  // The card must have stayed open through the switch, the select and the drag.
  assert.equal(await header.getAttribute('aria-expanded'), 'true')

  await page.getByText('Waivers run every week').click()
  // Detached means that the body leaves the document, not just that it is hidden.
  await body.waitFor({ state: 'detached' })
  await endBurst(page)
  await header.press('Enter')
  await body.waitFor()
  await close()
})

test('a press or a double click optimizes the lineup once, with or without an animation', async () => {
  const { page, close } = await open('cards')
  const count = page.getByTestId('optimized')
  const buttons = page.getByRole('button', { name: 'Optimize' })
  await buttons.first().click()
  assert.equal(await count.textContent(), '1')
  await buttons.first().press('Enter')
  assert.equal(await count.textContent(), '2')
  // This sends a click event alone, with no pointer events before it.
  await buttons.first().dispatchEvent('click')
  assert.equal(await count.textContent(), '3')
  await buttons.last().dblclick()
  // A second count that came late would show up after this wait, and 3 would become 5 instead of
  // 4.
  await endBurst(page)
  assert.equal(await count.textContent(), '4')
  await close()
})

test('a press selects a filter, unless it is disabled', async () => {
  const { page, close } = await open('cards')
  await page.getByRole('button', { name: 'WR' }).first().click()
  await page.getByText('Shows wr').waitFor()
  // A press on a disabled filter gives nothing to wait for, so the test presses another filter
  // before it counts the texts.
  await page.getByRole('button', { name: 'TE' }).last().click({ force: true })
  await page.getByRole('button', { name: 'LB' }).first().press('Enter')
  await page.getByText('Shows lb').waitFor()
  assert.equal(await page.getByText('Shows rb').count(), 1)
  await close()
})

test('each button of a card opens what its label says', async () => {
  const { page, close } = await open('cards')
  for (const [name, place] of [
    ['MOCK DRAFTS', 'Mock drafts'],
    ['Info', 'About the tournament'],
    ['Full standings', 'Full standings'],
    ['Watch Card', 'Watch'],
  ] as const) {
    await page.getByRole('button', { name }).first().click()
    assert.equal(await page.getByTestId('told').textContent(), place)
  }
  await close()
})
