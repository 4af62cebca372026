/*
 * Tests a league's feed and its discussions as one user, partly by acting in the page and partly
 * by posting straight into the server in another owner's name. Messages that should exist from the
 * start are posted before the page opens. Other tests refuse, slow down or lose a request and
 * check that no text is lost, sent twice or shown in the wrong league. Where two taps should count
 * separately, the tests let TAP_WINDOW pass between them.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { type SizeName, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, letPass, repeatUntil } from './support/waits'

const discussions = (page: Page) => page.getByTestId('discussionCard')
/**
 * Exact, since "Post" would otherwise match "Post new discussion" too.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** In ms. Taps within this time open only one screen. */
const TAP_WINDOW = 500

const openFeed = async (league: OpenLeague, size: SizeName) => {
  const { complaints, page, profile } = await openSignedIn(league.origin, size, '/feed')
  // Closes an offer that would be in the way of later steps. The click waits for it, so opening
  // the feed fails if the offer doesn't appear.
  await button(page, 'No, thanks').click()
  return { complaints, page, profile }
}

/**
 * Needs an open field and replaces any text in it. It returns after the click on "Post", so
 * callers have to wait for the message themselves.
 */
const write = async (page: Page, text: string) => {
  await page.getByLabel('modal text field').fill(text)
  await button(page, 'Post').click()
}

/** The numbers of the drawn messages, from top to bottom, and whether each is in view. */
const messagesOn = async (page: Page, size: SizeName) => {
  // Measures the cards in a single call, so that no scrolling or new message moves them between
  // two measurements.
  const cards = await discussions(page).evaluateAll((all) =>
    all.map((card) => {
      const { bottom, top } = card.getBoundingClientRect()
      // Part of a card is enough: with its top at -40 and its bottom at 60, it is in view.
      return { isInView: bottom > 0 && top < innerHeight, text: card.textContent ?? '' }
    }),
  )
  return cards
    .map(({ isInView, text }) => {
      // "Message 12 for a phone" gives 12 on a phone. Other texts, including messages for the
      // other size, don't match, so their number becomes NaN and the filter below drops them.
      const [, number] = new RegExp(`Message (\\d+) for a ${size}`).exec(text) ?? []
      return { isInView, number: Number(number) }
    })
    .filter(({ number }) => Number.isInteger(number))
}

describe('the league’s feed', () => {
  const league = useLeague()
  afterEach(() => league().mend())

  // Looks up a league of the signed-in user and the owner of another team in it. What say() posts
  // goes directly to the server as that owner, so the page has to fetch it like a message from
  // somebody else.
  const robinsLeague = () => {
    const { leagues } = league()
    const robin = leagues.people.find(({ email }) => email === ROBIN.email)
    const [first] = leagues.leaguesOf(robin?.userId ?? '')
    const other = first?.teams.find(({ ownerUserId }) => ownerUserId !== robin?.userId)
    assert.ok(first && other)
    // Without a parentId the key is left out altogether, and the message starts a discussion. The
    // id of the result can be the parent of later replies.
    const say = (body: string, parentId?: string) =>
      leagues.postMessage({
        leagueId: first.id,
        userId: other.ownerUserId,
        body,
        ...(parentId && { parentId }),
      })
    return { name: first.name, say }
  }

  // The size is part of the texts, so that one run doesn't mistake the other's messages for its
  // own.
  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: a message and its reply appear at once and stay after a reload`, async () => {
      const { complaints, page, profile } = await openFeed(league(), size)
      await discussions(page).first().waitFor()
      await takePicture(page, `${size}-feed`)
      await isAccessible(page)
      await button(page, 'Post new discussion').click()
      await takePicture(page, `${size}-feed-writing`)
      await write(page, `Who starts on a ${size}?`)
      const own = discussions(page).filter({ hasText: `Who starts on a ${size}?` })
      const writer = own.getByRole('group', { name: 'Robin Vale' })
      await writer.getByRole('button', { name: 'Reply' }).click()
      await write(page, 'My kicker does.')
      await own.getByText('My kicker does.').waitFor()

      await own.getByText(`Who starts on a ${size}?`).click()
      await page.getByText('1 Reply').last().waitFor()
      await page.getByPlaceholder('Reply').click()
      await write(page, 'So does my defense.')
      await page.getByText('2 Replies').last().waitFor()
      await takePicture(page, `${size}-discussion`)
      await isAccessible(page)

      await page.reload()
      await page.getByText('So does my defense.').last().waitFor()
      await page.goBack()
      await own.getByText('So does my defense.').waitFor()
      // A card can be tapped as a whole and has buttons of its own, so this checks that no button
      // lies inside another.
      assert.equal(await page.locator('[role=button] [role=button], button button').count(), 0)
      assert.deepEqual(complaints, [])
      await profile.close()
    })

    test(`on a ${size}: the feed can be scrolled to its end while new messages arrive`, async () => {
      const { say } = robinsLeague()
      let newest = 0
      const sayMore = () => say(`Message ${++newest} for a ${size}`)
      while (newest < 50) sayMore()
      const { page, profile } = await openFeed(league(), size)
      const list = page.getByTestId('leagueFeed')
      await discussions(page).first().waitFor()

      const seen = new Set<number>()
      const readOn = async () => {
        const messages = await messagesOn(page, size)
        for (const { number } of messages) seen.add(number)
        // Rows outside the view may be missing.
        const numbers = messages.filter(({ isInView }) => isInView).map(({ number }) => number)
        // The messages in view have to count down without a gap or a repeat: if the first is 37,
        // the next must be 36 and 35. With none in view, both lists are empty and the check
        // passes.
        const [first = 0] = numbers
        assert.deepEqual(
          numbers,
          numbers.map((_, index) => first - index),
        )
        // Another message arrives at each step and can shift the rows while they are being read.
        // Stopping at 100 keeps the feed's end within reach.
        if (newest < 100) sayMore()
        await list.evaluate((view) => view.scrollBy(0, view.clientHeight))
      }
      await repeatUntil(page, () => seen.has(1), readOn)
      // New messages may have appeared at the top.
      assert.equal([...seen].filter((number) => number <= 50).length, 50)
      await profile.close()
    })
  }

  test('a long discussion can be scrolled to its end, and each reply of the user scrolls into view', async () => {
    const { say } = robinsLeague()
    const parentId = say('How did we do?').id
    for (let number = 1; number <= 45; number++) say(`Answer ${number}.`, parentId)
    const { page, profile } = await openFeed(league(), 'phone')
    await discussions(page).getByText('How did we do?').click()
    const answer = (number: number) => page.getByText(`Answer ${number}.`, { exact: true }).last()
    await answer(1).waitFor()
    await repeatUntil(
      page,
      () => answer(45).isVisible(),
      async () => {
        // The wheel scrolls what lies under the pointer, so the pointer has to be over the
        // discussion first.
        await page.mouse.move(200, 400)
        await page.mouse.wheel(0, 800)
      },
    )
    for (const reply of ['Well, I think.', 'Or not so well.']) {
      // Scrolls far up, away from the end, so that the app has to bring the new reply into view.
      await page.mouse.wheel(0, -9999)
      await page.getByPlaceholder('Reply').click()
      await write(page, reply)
      await page.getByText(reply).last().waitFor()
      // The field takes no text until the reply is sent, which empties it.
      await becomes(page, () => page.getByLabel('modal text field').inputValue(), '')
      const isInView = async () => {
        // The position is that of the reply's upper edge. A reply that isn't drawn has no box, so
        // y becomes 0 and counts as out of view.
        const { y = 0 } = (await page.getByText(reply).last().boundingBox()) ?? {}
        return y > 0 && y < 915
      }
      await becomes(page, isInView, true)
    }
    await takePicture(page, 'phone-long-discussion')
    await profile.close()
  })

  test('a double tap that closes the field for a new post opens no discussion below', async () => {
    robinsLeague().say('Is this seat taken?')
    const { page, profile } = await openFeed(league(), 'phone')
    const card = discussions(page).filter({ hasText: 'Is this seat taken?' })
    // Measured before the field opens, because the taps go to a point on the screen and not to an
    // element.
    const box = await card.boundingBox()
    assert.ok(box)
    const tap = () => page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
    await button(page, 'Post new discussion').click()
    await page.getByLabel('modal text field').waitFor()
    // Keeps the click that opened the field from counting together with the taps that follow.
    await letPass(page, TAP_WINDOW)
    await Promise.all([tap(), tap()])
    await page.getByLabel('modal text field').waitFor({ state: 'detached' })
    // Gives a discussion that opened by mistake the time to show up in the address.
    await letPass(page, TAP_WINDOW)
    assert.equal(new URL(page.url()).pathname, '/feed')
    // The same tap now opens the discussion, which proves that the point does hit the card.
    await tap()
    await page.waitForURL('**/feed/feed-discussion*')
    await profile.close()
  })

  test('a post that is being sent doesn’t disturb what the user does next', async () => {
    robinsLeague().say('Who brings the snacks?')
    const { page, profile } = await openFeed(league(), 'phone')
    // A second open field would make the steps below fail, since filling expects a single match.
    await button(page, 'Post new discussion').dblclick()
    // Only the first post takes two seconds longer. It is still on its way while the reply is
    // being written, and its arrival must not empty the new field.
    await league().fault('/v2/league/postmessage', 'slow', { ms: 2000, times: 1 })
    await write(page, 'This takes its time.')
    await letPass(page, TAP_WINDOW)
    await button(page, 'Close').click({ position: { x: 200, y: 50 } })
    const question = discussions(page).filter({ hasText: 'Who brings the snacks?' })
    await question.getByRole('button', { name: 'Reply' }).click()
    const field = page.getByLabel('modal text field')
    await field.fill('I do.')
    await discussions(page).getByText('This takes its time.').waitFor()
    assert.equal(await field.inputValue(), 'I do.')
    await button(page, 'Post').click()
    await question.getByText('I do.').waitFor()
    await profile.close()
  })

  test('going back from a discussion keeps the feed’s scroll position', async () => {
    const { say } = robinsLeague()
    // The newest comes first, so 40 thoughts lie above number 10, and the feed has to be scrolled
    // to reach it.
    for (let number = 1; number <= 50; number++) say(`Thought ${number}.`)
    const { page, profile } = await openFeed(league(), 'phone')
    const list = page.getByTestId('leagueFeed')
    const thought = discussions(page).getByText('Thought 10.')
    await repeatUntil(
      page,
      () => thought.isVisible(),
      () => list.evaluate((view) => view.scrollBy(0, view.clientHeight)),
    )
    await thought.scrollIntoViewIfNeeded()
    await letPass(page, TAP_WINDOW)
    await thought.click()
    await page.getByPlaceholder('Reply').waitFor()
    // Starts listening before going back, since the answer could otherwise arrive unnoticed. The
    // position is checked after the reload, which could move the list.
    const reload = page.waitForResponse('**/league/feed?**')
    await page.goBack()
    await reload
    await thought.waitFor()
    await letPass(page, 1000)
    const { y = 0 } = (await thought.boundingBox()) ?? {}
    assert.ok(y > 0 && y < 915, `its top is at ${y}`)
    await profile.close()
  })

  test('a feed or discussion that can’t load says so and can be tried again', async () => {
    robinsLeague().say('Who watches the late game?')
    await league().fault('/v2/league/feed', 'refused')
    const { page, profile } = await openFeed(league(), 'phone')
    await page.getByText('Couldn’t load the feed').waitFor()
    await takePicture(page, 'phone-feed-failed')
    await league().mend()
    await button(page, 'Try again').click()
    const message = discussions(page).getByText('Who watches the late game?')
    await message.waitFor()

    // A discussion sends a request of its own, so it can fail although the feed has loaded.
    await league().fault('/v2/league/messages', 'refused')
    await message.click()
    const failure = page.getByText('Error loading discussion')
    await failure.waitFor()
    // The data from the feed stays visible.
    await page.getByText('0 Replies').waitFor()
    await takePicture(page, 'phone-discussion-failed')
    await league().mend()
    await button(page, 'Try again').click()
    await failure.waitFor({ state: 'detached' })
    await profile.close()
  })

  test('the notice about a starting draft doesn’t cover the tabs', async () => {
    const { page, profile } = await openFeed(league(), 'phone')
    await page.route('**/v2/**', async (route) => {
      const response = await route.fetch()
      // The quotation marks are part of the search, so "draft" replaces whole values and leaves
      // longer texts with that word alone.
      const body = (await response.text()).replaceAll('"postdraft"', '"draft"')
      await route.fulfill({ body, response })
    })
    await page.reload()
    await button(page, 'Enter draft').waitFor()
    await takePicture(page, 'phone-feed-drafting')
    // Playwright clicks only if the tab itself would receive the click, so a notice lying over it
    // makes this step fail.
    await page.getByRole('tab', { name: 'Razedod News' }).click()
    await page.getByTestId('vuzazadNews').waitFor()
    await isAccessible(page)
    await profile.close()
  })

  test('a message that can’t be sent stays in the field', async () => {
    const { page, profile } = await openFeed(league(), 'phone')
    await league().fault('/v2/league/postmessage', 'refused')
    await button(page, 'Post new discussion').click()
    await write(page, 'Is anybody there?')
    await page.getByText('Error posting message').waitFor()
    await league().mend()
    // The text isn't typed again, so this works only if the field has kept it.
    await button(page, 'Post').click()
    await discussions(page).first().getByText('Is anybody there?').waitFor()
    await profile.close()
  })

  test('a post that was under way during a reload appears once, even if the user sends it again', async () => {
    const { page, profile } = await openFeed(league(), 'phone')
    const address = '**/v2/league/postmessage*'
    // Resolves once the server has answered, because it takes on the promise of fetch(). A reload
    // before that could come too early for the post to exist.
    const arrived = new Promise((resolve) => {
      // The league acts, but the page never gets the answer.
      page.route(address, (route) => resolve(route.fetch()))
    })
    await button(page, 'Post new discussion').click()
    await write(page, 'Did this arrive?')
    await arrived
    await page.reload()
    // Otherwise the second sending would get no answer either.
    await page.unroute(address)
    await discussions(page).first().getByText('Did this arrive?').waitFor()
    await button(page, 'Post new discussion').click()
    const answer = page.waitForResponse(address)
    // Nothing is typed before this, so the text has to have outlasted the reload.
    await button(page, 'Post').click()
    await answer
    // Counts on the server and across all leagues, since a page could hide a duplicate.
    const posts = league().leagues.all.flatMap(({ feed }) => feed)
    assert.equal(posts.filter(({ body }) => body === 'Did this arrive?').length, 1)
    await profile.close()
  })

  test('a message that is posted offline arrives when the device is back online', async () => {
    const { page, profile } = await openFeed(league(), 'phone')
    await button(page, 'Post new discussion').click()
    await profile.setOffline(true)
    // Waits until the sending has really failed before the network returns, so the message can
    // arrive only if the app sends it again.
    const lost = page.waitForEvent('requestfailed', (request) =>
      request.url().includes('/league/postmessage'),
    )
    await write(page, 'Greetings from the tunnel.')
    await lost
    await profile.setOffline(false)
    await discussions(page).first().getByText('Greetings from the tunnel.').waitFor()
    await profile.close()
  })

  test('a selected league’s feed is shown, even if another feed was still loading', async () => {
    robinsLeague().say('Only we know this.')
    await league().fault('/v2/league/feed', 'slow', { ms: 1500, times: 1 })
    const { page, profile } = await openFeed(league(), 'phone')
    await page.getByTestId('leagueSwitcher').first().click()
    await page.getByText('Robin Goodfellows').last().click()
    await discussions(page).first().waitFor()
    // Longer than the delay of 1.5 seconds, so the late answer for the first league has had its
    // chance to replace the list.
    await letPass(page, 2000)
    assert.equal(await page.getByText('Only we know this.').count(), 0)

    await discussions(page).first().click()
    await page.getByPlaceholder('Reply').waitFor()
    await page.goBack()
    await profile.close()
  })
})
