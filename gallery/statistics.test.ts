/*
 * Tests the wide statistics table and a game log, above all what stays in place while the rest
 * scrolls. Positions are measured in the window before and after scrolling and compared, with
 * polling where the layout needs time to settle. Further tests cover sorting, loading more
 * players, and the buttons in a row.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { becomes, letPass } from '../e2e/support/waits'
import { galleryOfTests, placeOf } from './support'

const { open } = galleryOfTests()

test('the headers and the players’ column stay in view while the table scrolls', async () => {
  const { page, complaints, close } = await open('statistics')
  const header = page.getByTestId('fixedRowWithScrollOffset')
  const rows = page.getByTestId('tableRow')
  const start = await placeOf(header)
  // Puts the pointer over the table, because the wheel scrolls what is under it.
  await page.mouse.move(300, 600)

  await page.mouse.wheel(0, 20_000)
  // The header must have risen from its first position and now touch the lower edge of the
  // toolbar, give or take a pixel for rounding. The first condition rules out a header that hasn't
  // moved yet.
  const isPinned = async () => {
    const toolbar = await placeOf(page.getByTestId('positions'))
    const { y } = await placeOf(header)
    return y < start.y && Math.abs(y - toolbar.y - toolbar.height) <= 1
  }
  await becomes(page, isPinned, true)
  // Even after a long scroll, fewer than 60 rows may exist in the document.
  assert.ok((await rows.count()) < 60)

  await page.mouse.wheel(1000, 0)
  await page.getByRole('button', { name: 'RUSH YDS' }).waitFor()
  const column = rows.last().getByTestId('fixedColumnWithScrollOffset')
  // The pinned column may slide out of the window by 126 pixels and must then stop, though the
  // wheel went 1000 to the right.
  await becomes(page, async () => (await placeOf(column)).x, -126)
  assert.deepEqual(complaints, [])
  await close()
})

test('Enter on a column’s title sorts the table, and marks the column for screen readers', async () => {
  const { page, close } = await open('statistics', 'tablet')
  const sorted = page.locator('[aria-sort=descending]')
  assert.match(String(await sorted.textContent()), /SEASON$/)
  const firstPlayer = () => page.getByRole('rowheader').first().textContent()
  const best = await firstPlayer()
  await page.getByRole('button', { name: 'PASS TD' }).press('Enter')
  // Sorting takes a moment. The first row has to show someone other than the former best player
  // before the sorted column is read.
  await page
    .getByRole('rowheader')
    .first()
    .filter({ hasNotText: String(best) })
    .waitFor()
  assert.match(String(await sorted.textContent()), /PASS TD$/)
  await close()
})

test('the focused control scrolls into view, but pinned headers don’t move the page', async () => {
  const { page, close } = await open('statistics')
  const box = page.getByTestId('galleryPage')
  await box.evaluate((scroller) => {
    scroller.scrollTop = 3000
  })
  await letPass(page, 300)
  const focused = page.locator(':focus')
  const header = await placeOf(page.getByTestId('fixedRowWithScrollOffset'))

  await page.getByRole('button', { name: 'SEASON' }).focus()
  for (let step = 0; step < 10; step += 1) {
    await page.keyboard.press('Tab')
    const { width, x } = await placeOf(focused)
    // Each focused title must lie fully between 0 and 412 pixels across, so the table has to
    // scroll sideways along with Tab.
    assert.ok(x >= 0 && x + width <= 412)
  }
  // Walking through the pinned titles must not have changed the vertical position set above.
  assert.equal(await box.evaluate((scroller) => scroller.scrollTop), 3000)

  // Starts at the last player and walks backwards, so that the controls come from above, where the
  // pinned header could hide them.
  await page.getByRole('rowheader').getByRole('button').last().focus()
  for (let step = 0; step < 30; step += 1) {
    await page.keyboard.press('Shift+Tab')
    const { x, y } = await placeOf(focused)
    // A control must not be hidden behind the header. One pixel is allowed for rounding.
    assert.ok(x >= 0 && y >= header.y + header.height - 1)
  }
  await close()
})

test('only scrolling to the end of the table loads more players', async () => {
  const { page, close } = await open('statistics')
  const box = page.getByTestId('galleryPage')
  // Scrolls to a share of the page's height and returns the height after a pause, in which more
  // players could have loaded. For 1 the browser limits the position to the lowest one possible.
  const heightAt = async (part: number) => {
    await box.evaluate((scroller, place) => {
      scroller.scrollTop = scroller.scrollHeight * place
    }, part)
    await letPass(page, 300)
    return box.evaluate((scroller) => scroller.scrollHeight)
  }
  const height = await heightAt(0)
  assert.equal(await heightAt(0.5), height)
  // Reaching the end adds exactly 50 times 64, or 3200 pixels, while halfway down the height stays
  // the same.
  assert.equal(await heightAt(1), height + 50 * 64)
  await close()
})

test('a press on a name opens the player, and "Watch player" becomes "Unwatch player"', async () => {
  const { page, close } = await open('statistics')
  await page.getByRole('button', { name: 'Watch player' }).first().press('Space')
  await page.getByRole('button', { name: 'Unwatch player' }).waitFor()
  // Accepts the shortened or the full first name, since the table may show either.
  await page
    .getByRole('button', { name: /^H. Ironside|^Hugo Ironside/ })
    .first()
    .click()
  await page.getByRole('alertdialog').getByText('Ironside').waitFor()
  await close()
})

test('the first column of a game log narrows and then stays in view, and its texts don’t move', async () => {
  const { page, close } = await open('tables')
  const column = page.getByTestId('fixedColumnWithScrollOffset').last()
  await column.scrollIntoViewIfNeeded()
  const week = column.getByTestId('tableCell').first()
  // Takes the column's right edge together with the left edge of a text in it, so that one
  // comparison shows the column narrowing while its text stands still.
  const places = async () => {
    const { width, x } = await placeOf(column)
    return { end: x + width, week: (await placeOf(week)).x }
  }
  await letPass(page, 200)
  const before = await places()
  await column.hover()
  await page.mouse.wheel(30, 0)
  await becomes(page, places, { end: before.end - 30, week: before.week })
  await page.mouse.wheel(200, 0)
  // The wheel has now gone 230 pixels in all, but the right edge stops 69 pixels from where it
  // began: 30 from the first turn and 39 from this one.
  await becomes(page, places, { end: before.end - 69, week: before.week })
  await close()
})
