/*
 * Drives the gallery's feed page in a browser and checks presses on cards, shortened names,
 * right-to-left names, story playback and dismissed offers. Each test opens a page of its own
 * through `open` and ends with `close`. Cards report the latest press in one text, `told`, so a
 * press and the check of its effect have to alternate.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

test('a press anywhere on a card opens it, except on its buttons', async () => {
  const { page, close } = await open('feed')
  // Reads the text anew at each call, so every check sees the result of the press just before it.
  const told = () => page.getByTestId('told').textContent()
  // A button nested in another of the same kind would make one press ambiguous, so the count has
  // to be 0.
  assert.equal(await page.locator('[role=button] [role=button], button button').count(), 0)

  const discussion = page.getByTestId('discussionCard').first()
  await discussion.getByRole('button', { name: 'Reply' }).click()
  assert.equal(await told(), 'Reply')
  await discussion.getByTestId('teamHeader').click()
  assert.equal(await told(), 'Discussion')
  await endBurst(page)
  await discussion.getByRole('button', { name: 'Reply' }).focus()
  await page.keyboard.press('Enter')
  assert.equal(await told(), 'Reply')
  // This button gives the keyboard the same result as a press on the card's header: both report
  // the discussion.
  await discussion.getByRole('button', { name: /trophy/ }).focus()
  await page.keyboard.press('Enter')
  assert.equal(await told(), 'Discussion')

  const dropped = page.getByRole('button', { name: /^Dropped/ }).first()
  await dropped.focus()
  await page.keyboard.press('Space')
  assert.match((await told()) ?? '', /^\S+ of 2$/)
  await close()
})

test('a long team name is shortened, and the team’s action stays whole', async () => {
  const { page, close } = await open('feed')
  // `nth` counts from 0, so this is the second team of the trade.
  const header = page.getByTestId('tradeCard').first().getByTestId('teamHeader').nth(1)
  // Text that overflows its box has a `scrollWidth` above its `clientWidth`; a text that fits has
  // not.
  const isCut = (testId: string) =>
    header.getByTestId(testId).evaluate((text) => text.scrollWidth > text.clientWidth)
  assert.deepEqual([await isCut('teamName'), await isCut('managerAction')], [true, false])
  await close()
})

test('right-to-left names don’t cover the time at the end of the line', async () => {
  const { page, close } = await open('feed')
  const time = page.getByText('about 4 hours ago', { exact: true })
  // The range spans everything in the line before the time, bare text included, so its box ends
  // where the names end on screen, whatever their direction.
  const [endOfNames, startOfTime] = await time.evaluate((node) => {
    const names = document.createRange()
    names.setStartBefore(node.parentNode?.firstChild ?? node)
    names.setEndBefore(node)
    return [names.getBoundingClientRect().right, node.getBoundingClientRect().left]
  })
  assert.ok(endOfNames <= startOfTime + 1, `${endOfNames} is to the right of ${startOfTime}`)
  await close()
})

test('a show plays its stories and those of the next unwatched shows, and watched shows move to the end', async () => {
  const { page, complaints, close } = await open('feed')
  // The pattern has no end anchor, so a tile still matches once its label gains ", watched".
  const shows = page.getByRole('button', { name: /^(Film Room|Sideline|The Two-Minute)/ })
  const next = page.getByRole('button', { name: 'Next story' })
  const heard: (string | null)[] = []
  await shows.nth(1).click()
  // The title is read before each press, so the third press comes after the last expected story
  // and ends the show.
  for (let count = 0; count < 3; count++) {
    heard.push(await page.getByTestId('storyTitle').textContent())
    await next.click()
    await endBurst(page)
  }
  assert.deepEqual(heard, ['How a screen pass works', 'Reading a zone', 'Whom to claim'])
  await next.waitFor({ state: 'hidden' })
  // `evaluateAll` doesn't wait, so the order is read after the player has gone.
  const names = await shows.evaluateAll((tiles) =>
    tiles.map((tile) => tile.getAttribute('aria-label')),
  )
  assert.deepEqual(names, [
    'Sideline',
    'Film Room, watched',
    'The Two-Minute Waiver Wire Report, watched',
  ])
  assert.deepEqual(complaints, [])
  await close()
})

test('a dismissed offer stays away after a restart', async () => {
  const { page, close } = await open('feed')
  const offers = page.getByTestId('promoTile')
  // Counting first keeps the test independent of how many offers the page has, as long as one is
  // left after the dismissal.
  const count = await offers.count()
  await offers.first().getByRole('button', { name: 'Dismiss' }).click()
  assert.equal(await offers.count(), count - 1)
  await page.reload()
  // `count` doesn't wait either, so the reloaded page must show an offer first.
  await offers.first().waitFor()
  assert.equal(await offers.count(), count - 1)
  await close()
})
