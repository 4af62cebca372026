/*
 * Drives the gallery's players page in a real browser and reads what a user would see or press.
 * One test walks through stories by their titles and compares a ring colour before and after. The
 * other presses parts of a card and reads the page's own count of openings. Both open the page
 * first and close it last.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

test('a headshot plays the stories of its player and then of the next one, and its ring changes colour', async () => {
  const { page, complaints, close } = await open('players')
  // The index counts from zero, so this is the second headshot on the page.
  const headshot = page.getByRole('button', { name: /^Stories of/ }).nth(1)
  const ringColor = () => headshot.locator('circle').getAttribute('stroke')
  const unwatched = await ringColor()
  const name = (await headshot.getAttribute('aria-label'))?.replace('Stories of ', '')
  const next = page.getByRole('button', { name: 'Next story' })
  const told = async () => (await page.getByTestId('storyTitle').textContent()) ?? ''

  await headshot.focus()
  await page.keyboard.press('Enter')
  assert.equal(await told(), `A week with ${name}`)
  await next.click()
  assert.equal(await told(), `The touchdowns of ${name}`)
  // The player accepts another press only after this pause, so without it the next click could be
  // lost.
  await endBurst(page)
  await next.click()
  // The lookahead rejects a title in which a missing name was printed as "undefined".
  assert.match(await told(), /^A week with (?!.*undefined)/)
  assert.notEqual(await told(), `A week with ${name}`)
  await page.getByRole('button', { name: 'Close' }).click()
  await next.waitFor({ state: 'hidden' })
  assert.notEqual(await ringColor(), unwatched)
  assert.deepEqual(complaints, [])
  await close()
})

test('a press anywhere on a card opens it, except on its checkbox and headshot', async () => {
  const { page, close } = await open('players')
  const card = page.getByRole('group').last()
  // The pattern takes a single digit, so it finds counts from 0 to 9.
  const openings = () => page.getByText(/^Opened \d times$/).textContent()
  const box = card.getByRole('checkbox')

  await box.click()
  assert.equal(await box.getAttribute('aria-checked'), 'true')
  await card.getByRole('button', { name: /^Stories of/ }).click()
  await page.getByRole('button', { name: 'Close' }).click()
  // Neither the checkbox nor the headshot may have passed its press on to the card.
  assert.equal(await openings(), 'Opened 0 times')

  await card.getByTestId('gameClock').click()
  assert.equal(await openings(), 'Opened 1 times')
  await endBurst(page)
  await card.getByRole('button', { name: / - / }).focus()
  await page.keyboard.press('Space')
  assert.equal(await openings(), 'Opened 2 times')
  await close()
})
