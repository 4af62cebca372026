/*
 * Drives the home screen in a browser through Playwright and compares what it shows with the data
 * of the league server behind it. The tests in a describe block share the server that useLeague
 * gives them, so a league deleted by one test is gone for the next. Several tests disturb the
 * server from outside the page, with faults, held requests or a direct deletion, and then watch
 * how the screen copes. Such a disturbance has to be in place before the step that sends the
 * request, so the order of the steps matters.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page, Response } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import type { OpenLeague } from './support/league'
import { fillSignIn, leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { holdRequests, letPass, repeatUntil } from './support/waits'

/** League → text on its card. Each league is at a different point in its season. */
const CARDS = [
  ['Sunday Couch Coaches', /Matchup/],
  ['Lunch Break Legends', /(Playoffs|Consolation).*Matchup/],
  ['Early Bird Cup', /You finished in \d+th place|PLACE|CHAMPION/],
  ['Second Chance Draft Club', /Live Draft: \w{3} \d\d, \d+:\d\d [AP]M/],
] as const

/**
 * Goes up to the parent of the matched element, so that callers can also filter by text that
 * stands beside the league's name, such as the season's state in CARDS.
 */
const card = (page: Page, league: string) =>
  leagueCards(page).filter({ hasText: league }).locator('..')

const stories = (page: Page) => page.getByTestId('VIDEO_CARD')

const UNDRAFTED = 'Second Chance Draft Club'

/**
 * Deletes the league straight from the server's data, so an open page isn't told and goes on
 * showing the card. It works once per server: a second call finds no league of that name and fails
 * at the assertion.
 */
const deleteUndrafted = ({ leagues }: OpenLeague) => {
  const gone = leagues.all.find(({ name }) => name === UNDRAFTED)
  assert.ok(gone)
  leagues.deleteLeague({ leagueId: gone.id, userId: gone.ownerUserId ?? '' })
}

/** In ms. The list needs this time to draw new rows. */
const REST = 100

/**
 * Jumps to the end as it is at this moment. Rows that are drawn later move the end further down,
 * which is why callers repeat this until they see what they wait for.
 */
const scrollToEnd = (page: Page) =>
  page.getByTestId('home').evaluate((home) => {
    home.scrollTop = home.scrollHeight
  })

describe('home', () => {
  const league = useLeague()
  // Without this, a fault set by one test would also hit the next one, even when the first test
  // failed halfway.
  afterEach(() => league().mend())

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: each league’s card shows the state of its season`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      for (const [name, text] of CARDS) {
        // It is enough that the card is in the document, since the next step scrolls it into view.
        await card(page, name).filter({ hasText: text }).waitFor({ state: 'attached' })
        await card(page, name).scrollIntoViewIfNeeded()
        // On a phone, "Early Bird Cup" gives the name "phone-home-early-bird-cup".
        await takePicture(page, `${size}-home-${name.toLowerCase().replaceAll(' ', '-')}`)
      }
      await stories(page).first().scrollIntoViewIfNeeded()
      await takePicture(page, `${size}-home-stories`)
      await isAccessible(page)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('the league cards take up their whole height from the start', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // An init script runs before the page's own scripts, but only on loads that follow, hence the
    // reload below. It observes the document itself because there is no body yet at that point.
    await page.addInitScript(() => {
      const heights: number[] = []
      Object.assign(window, { heights })
      new MutationObserver(() => {
        const height = document.querySelector('[data-testid=carousel]')?.clientHeight
        // Skips a missing or empty carousel and repeated values, so only changes are recorded.
        // Heights of 0, 300, 300 and 340 would leave [300, 340], and the test would fail.
        if (height && height !== heights.at(-1)) heights.push(height)
      }).observe(document, { childList: true, subtree: true })
    })
    await page.reload()
    // The last card, which is the highest.
    await page.getByText('Ready to Draft').waitFor({ state: 'attached' })
    // The expression is a string because the global exists only in the page. One entry means that
    // the height never changed between the first drawing and the arrival of the last card.
    assert.equal(await page.evaluate('heights.length'), 1)
    await profile.close()
  })

  test('the news can be scrolled to the last story', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Pictures aren't needed here, and drawing them keeps the server busy.
    await page.route('**/pictures/**', (route) => route.abort())
    await stories(page).first().waitFor()
    const pages: Response[] = []
    // The first page can load again after the sign-in, so only later pages count.
    page.on('response', (reply) => {
      // Matches an offset such as 20, but not 0, which belongs to the first page.
      if (/vuzazad-app-home\?.*offset=[1-9]/.test(reply.url())) pages.push(reply)
    })
    const scroll = () => scrollToEnd(page)
    await repeatUntil(page, () => pages.length > 0, scroll)
    const [reply] = pages
    assert.ok(reply)
    const { items } = await reply.json()
    const lastStory = page.getByText(items.at(-1).title)
    await repeatUntil(page, () => lastStory.isVisible(), scroll)
    // Scrolls once more after the last story is visible and waits a little, so that a needless
    // further request would have time to be answered and counted below.
    await scroll()
    await letPass(page, REST)
    assert.equal(pages.length, 1)
    await profile.close()
  })

  test('coming back to home shows the same league, and the dots match it', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    const remind = page.getByRole('button', { name: 'Remind Commissioner to Activate' })
    await remind.scrollIntoViewIfNeeded()
    // Leaves home before the carousel has stopped moving.
    await remind.click()
    await page.getByPlaceholder('Write a message').waitFor()
    await isAccessible(page)
    await letPass(page, REST * 2)
    await page.goBack()
    await remind.waitFor()
    // The carousel is as wide as one page, so a scroll position of 780 at a width of 390 is page
    // 2, counted from 0. Rounding absorbs fractions of a pixel.
    const shownPage = await page
      .getByTestId('carousel')
      .first()
      .evaluate((pages) => Math.round(pages.scrollLeft / pages.clientWidth))
    const dots = await page
      .getByTestId('pageDots')
      .locator('> *')
      .evaluateAll((all) => all.map((dot) => getComputedStyle(dot).backgroundColor))
    // Page 0 is also where a carousel that forgot its position would start, so it would prove
    // nothing.
    assert.ok(shownPage > 0)
    // The current dot is the one whose colour occurs once: in grey, grey, blue, grey the first and
    // last index of blue are both 2. If all dots looked alike, the result would be -1 and could
    // not match.
    assert.equal(
      dots.findIndex((color) => dots.indexOf(color) === dots.lastIndexOf(color)),
      shownPage,
    )
    await profile.close()
  })

  test('a film plays over home, and closing it shows home again', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await stories(page).first().click()
    await page.locator('video').waitFor()
    await takePicture(page, 'phone-home-film')
    await page.keyboard.press('Escape')
    await page.locator('video').waitFor({ state: 'detached' })
    await stories(page).first().waitFor()
    await profile.close()
  })

  test('if a service fails, only its section shows an error and can be tried again', async () => {
    const broken = [
      ['/content/v1/mixed/*', 'Couldn’t load news'],
      ['/v2/leaderboard', 'Couldn’t load standings'],
      ['/v2/league/matchups', 'Couldn’t load leagues'],
    ] as const
    // The faults come before the app is opened, so that the first load already meets them.
    for (const [path] of broken) await league().fault(path, 'refused')
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    for (const [, text] of broken.toReversed()) await page.getByText(text).waitFor()
    await takePicture(page, 'phone-home-failed')

    // Mending the server doesn't refresh the page. Each section keeps its error until its own
    // button is pressed, which the loop below does one by one.
    await league().mend()
    for (const [, text] of broken) {
      const section = page.getByRole('alert').filter({ hasText: text })
      await section.getByRole('button', { name: 'Try again' }).click()
      await section.waitFor({ state: 'detached' })
    }
    await stories(page).first().waitFor()
    await profile.close()
  })

  test('a late tournament section doesn’t move the text that the user is reading', async () => {
    // The delay has to be long enough for the heading to be scrolled to and measured before the
    // standings arrive.
    await league().fault('/v2/leaderboard', 'slow', { ms: 1500 })
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    const heading = page.getByText('Mock Draft Lobby', { exact: true })
    await heading.scrollIntoViewIfNeeded()
    const placeOf = async () => (await heading.boundingBox())?.y
    const place = await placeOf()
    // This text marks the arrival of the late section. Only now can a second measurement show
    // whether the heading has moved.
    await page.getByTestId('tournamentCard').getByText('Vale').first().waitFor()
    assert.equal(await placeOf(), place)
    await profile.close()
  })

  test('league cards show the playoffs even if the leagues load while the settings are open', async () => {
    // Keeps the leagues loading for at least a second after the sign-in, while the settings screen
    // is still being closed.
    await league().fault('/v2/league/settings', 'slow', { ms: 1000 })
    const profile = await newProfile('tablet')
    const { page } = await openApp(profile, league().origin)
    await page.getByRole('button', { name: 'Settings' }).click()
    await page.getByTestId('SETTINGS_SIGN_IN_BUTTON').click()
    await fillSignIn(page)
    await page.getByRole('button', { name: 'Close' }).click()
    await card(page, 'Lunch Break Legends')
      .filter({ hasText: /Playoffs|Consolation/ })
      .waitFor()
    await profile.close()
  })

  // The last test, since the league is gone after it.
  test('opening a league that was just deleted shows a message', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    const opened = leagueCards(page).filter({ hasText: UNDRAFTED })
    // The request is caught before the click and released after the deletion, so the league
    // disappears exactly between opening it and getting the answer.
    const answer = await holdRequests(page, '**/v2/league/team/gamecenter*')
    await opened.click()
    deleteUndrafted(league())
    answer()
    await page.getByText(`You’re no longer in ${UNDRAFTED}.`).waitFor()
    await opened.waitFor({ state: 'detached' })
    await profile.close()
  })
})

describe('home before the leagues have loaded', () => {
  // Needs a server of its own, because the block above ends by deleting the same league.
  const league = useLeague()

  test('the card of a league that was deleted since the last visit leads to a message', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    deleteUndrafted(league())
    // The first visit has already loaded the leagues. With the new list held back, the card that
    // is clicked after the reload can only come from what the browser kept.
    const answer = await holdRequests(page, '**/v2/user/leagues*')
    await page.reload()
    await leagueCards(page).filter({ hasText: UNDRAFTED }).click()
    answer()
    await page.getByText(`You’re no longer in ${UNDRAFTED}.`).waitFor()
    await profile.close()
  })
})
