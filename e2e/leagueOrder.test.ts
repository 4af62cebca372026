/*
 * Drives the screen that orders a user's leagues, by dragging on two screen sizes and by the arrow
 * keys. Both tests start with `openEditor` and compare the full texts of the rows with an order
 * worked out from the texts read before. A move counts only when the rows show it and
 * `editleaguesorder` has answered; the drag must also outlast a reload and reach the cards. The
 * keyboard test then makes that request fail and expects the old order back.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes } from './support/waits'

const rows = (page: Page) => page.getByTestId('leagueRow')
const namesOf = (list: Locator) => list.allInnerTexts()

const shows = (list: Locator, names: string[]) => becomes(list.page(), () => namesOf(list), names)

/**
 * `boundingBox` gives null for an element that isn't visible, so the assertion ends the test
 * before a drag without a place to go.
 */
const middleOf = async (place: Locator) => {
  const box = await place.boundingBox()
  assert.ok(box)
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

const handleOf = (row: Locator) => row.getByRole('button', { name: 'Start reorder' })

/** Drags a row by its handle to another row, with a finger or a mouse. */
const DRAGS = {
  phone: async (page: Page, from: Locator, to: Locator) => {
    const touch = await page.context().newCDPSession(page)
    const [start, end] = [await middleOf(handleOf(from)), await middleOf(to)]
    // The default point suits `touchStart`. A `touchEnd` needs an empty list, because no finger is
    // left on the screen.
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints = [start]) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints })
    await send('touchStart')
    // The finger keeps the handle's x and covers the way in five parts: from y 300 to y 100 it
    // passes 260, 220, 180, 140 and 100.
    for (const part of [0.2, 0.4, 0.6, 0.8, 1]) {
      await send('touchMove', [{ x: start.x, y: start.y + part * (end.y - start.y) }])
    }
    await takePicture(page, 'phone-league-order-drag')
    await send('touchEnd', [])
  },
  desktop: async (page: Page, from: Locator, to: Locator) => {
    const [start, end] = [await middleOf(handleOf(from)), await middleOf(to)]
    await page.mouse.move(start.x, start.y)
    await page.mouse.down()
    await page.mouse.move(start.x, end.y, { steps: 5 })
    await page.mouse.up()
  },
}

describe('the order of the leagues', () => {
  const league = useLeague()

  const openEditor = async (size: keyof typeof DRAGS) => {
    const { complaints, page, profile } = await openSignedIn(league().origin, size)
    await page.getByRole('button', { name: 'Set order' }).click()
    await rows(page).first().waitFor()
    return { complaints, page, profile }
  }

  for (const size of ['phone', 'desktop'] as const) {
    test(`on a ${size}, a league that is dragged to the top stays there`, async () => {
      const { complaints, page, profile } = await openEditor(size)
      await takePicture(page, `${size}-league-order`)
      await isAccessible(page)
      const [first = '', second = '', third = '', ...others] = await namesOf(rows(page))
      // Listening starts before the drag, since the answer could otherwise come unnoticed. It is
      // awaited before the reload, which could cut off a save that is still running.
      const saved = page.waitForResponse(/editleaguesorder/)
      await DRAGS[size](page, rows(page).nth(2), rows(page).first())
      // The third row is dropped on the first, so A, B, C, D becomes C, A, B, D.
      const dragged = [third, first, second, ...others]
      await shows(rows(page), dragged)
      await saved

      await page.reload()
      await shows(rows(page), dragged)
      await page.getByRole('button', { name: 'Go Back' }).click()
      const [teamName = ''] = third.split('\n')
      await leagueCards(page).first().getByText(teamName).waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('the arrow keys move a league, and an order that can’t be saved is undone', async () => {
    const { page, profile } = await openEditor('desktop')
    const before = await namesOf(rows(page))
    const [first = '', second = '', ...others] = before
    await handleOf(rows(page).first()).focus()
    const move = async (key: string, names: string[]) => {
      const saved = page.waitForResponse(/editleaguesorder/)
      await page.keyboard.press(key)
      await shows(rows(page), names)
      await saved
    }
    await move('ArrowDown', [second, first, ...others])
    // There is no new `focus()` call, so the handle has to keep the focus while its row moves.
    await move('ArrowUp', before)

    await league().fault('/v2/user/editleaguesorder', 'broken')
    await page.keyboard.press('ArrowDown')
    await page.getByText('Your new order couldn’t be saved. Please try again.').waitFor()
    await shows(rows(page), before)
    await league().mend()
    await profile.close()
  })
})
