/*
 * Moves the two thumbs of a range slider by mouse and keyboard, and reads the result from the text
 * that names the range. Distances are measured from the thumbs themselves, so they follow the
 * width of the track. Each step starts from the range that the step before it left behind, so the
 * order matters.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { galleryOfTests, placeOf } from './support'

const { open } = galleryOfTests()

/**
 * Grabs the thumb at its centre and moves it sideways by this many pixels, where a negative number
 * goes left. The intermediate moves make it a drag and not a jump.
 */
const drag = async (page: Page, thumb: Locator, way: number) => {
  const { height, width, x, y } = await placeOf(thumb)
  await page.mouse.move(x + width / 2, y + height / 2)
  await page.mouse.down()
  await page.mouse.move(x + width / 2 + way, y + height / 2, { steps: 4 })
  await page.mouse.up()
}

test('dragging and keys move both thumbs of a range, and taps on the track do nothing', async () => {
  const { page, complaints, close } = await open('choices', 'desktop')
  const low = page.getByRole('slider', { name: 'Fewest teams' }).first()
  const high = page.getByRole('slider', { name: 'Most teams' }).first()
  const range = (text: string) => page.getByText(text, { exact: true }).waitFor()

  await low.scrollIntoViewIfNeeded()
  // Half the distance between the thumbs is worth two teams: one step turns 8 to 12 into 10 to 12,
  // and five more carry the low thumb from 10 to 20, past the other at 12.
  const step = ((await placeOf(high)).x - (await placeOf(low)).x) / 2
  await drag(page, low, step)
  await range('10 to 12 teams')
  // Drags one thumb past the other, then moves both to the same value.
  await drag(page, low, 5 * step)
  await range('12 to 20 teams')
  await low.press('End')
  await range('20 to 20 teams')
  await drag(page, high, -2 * step)
  await range('16 to 20 teams')

  const { x, y } = await placeOf(low)
  // This lands left of the low thumb. Had the track reacted, the range below would not still begin
  // at 16.
  await page.mouse.click(x - 2 * step, y + 20)
  await high.press('ArrowLeft')
  await range('16 to 18 teams')
  // The high thumb's value is the upper limit of the low one.
  assert.equal(await low.getAttribute('aria-valuemax'), '18')
  assert.deepEqual(complaints, [])
  await close()
})
