/*
 * Tests the carousel and the suggestion cards of the dashboard page with drags, a touch gesture
 * and keys. The helpers turn an element's place into mouse movements, and the page reports in
 * texts what was shown or pressed.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { SIZES } from '../e2e/support/browser'
import { becomes, letPass } from '../e2e/support/waits'
import { galleryOfTests, placeOf } from './support'

const { open } = galleryOfTests()

const middleOf = async (target: Locator) => {
  const { height, width, x, y } = await placeOf(target)
  return { x: x + width / 2, y: y + height / 2 }
}

/**
 * A negative distance drags to the left: -100 becomes five moves of 20 pixels, so the page sees a
 * movement and not a jump.
 */
const pull = async (target: Locator, distance: number, button: 'left' | 'right' = 'left') => {
  const { x, y } = await middleOf(target)
  const { mouse } = target.page()
  await mouse.move(x, y)
  await mouse.down({ button })
  await mouse.move(x + distance, y, { steps: 5 })
  await mouse.up({ button })
}

test('a carousel turns by mouse, touch and key, and reports its page', async () => {
  const { page, complaints, close } = await open('dashboard')
  const carousel = page.getByTestId('carousel').first()
  const shows = (team: string) => page.getByText(`Shown: ${team}`).waitFor()
  await shows('Sandwich Formation')
  // A drag with the right mouse button doesn't turn the page.
  await pull(carousel, -100, 'right')
  // When nothing should happen there is nothing to wait for, so a wrong turn gets time to appear.
  await letPass(page, 500)
  await shows('Sandwich Formation')
  await pull(carousel, -100)
  await shows('Robin Goodfellows')

  // The middle of the carousel gives the gesture its starting x and y.
  const swipe = { ...(await middleOf(carousel)), xDistance: -200 }
  const session = await page.context().newCDPSession(page)
  await session.send('Input.synthesizeScrollGesture', swipe)
  await shows('Vale of Cheers')

  await carousel.press('ArrowLeft')
  await shows('Robin Goodfellows')
  assert.deepEqual(complaints, [])
  await close()
})

test('each button of a suggestion works, and an arrow key shows the next suggestion', async () => {
  const { page, close } = await open('dashboard')
  const card = (place: number) => page.getByTestId('comparisonCard').nth(place)
  const answers = (button: string) => page.getByText(`Pressed: ${button}`).waitFor()
  await card(0).getByRole('button', { name: 'Add Player' }).press('Enter')
  await answers('ADD')
  await card(0).getByRole('button', { name: 'Close Button' }).press('Enter')
  await answers('Close')

  await card(0).getByRole('button', { name: 'Compare' }).press('Enter')
  await answers('Compare')
  await page.keyboard.press('ArrowRight')
  // The whole card has to fit: in a window 400 wide, a card of 360 at x 20 ends at 380 and counts,
  // but at x 60 it ends at 420 and doesn't.
  const isInView = async () => {
    const { width, x } = await placeOf(card(1))
    return x >= 0 && x + width <= SIZES.phone.width
  }
  await becomes(page, isInView, true)
  await card(1).getByRole('button', { name: 'Place Waiver' }).click()
  await answers('CLAIM')
  // A drag that starts on a button doesn't press it.
  await pull(card(1).getByRole('button', { name: 'Compare' }), -100)
  await letPass(page, 500)
  // This text was there before the drag, and a press on Compare would have replaced it.
  await answers('CLAIM')
  await card(2)
    .getByText(/^FA - /)
    .waitFor()
  assert.equal(await card(2).getByRole('button').count(), 2)
  await close()
})
