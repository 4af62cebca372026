/*
 * Breaks the server, the network, single replies, the app's code or the browser's storage, and
 * checks in a real browser that the app says so and works again afterwards. Faults are set on the
 * league server and last until it is mended, unless a number of times limits them; routes do the
 * same on the browser's side. A fault therefore has to be in place before the step that sends the
 * request, and gone before the retry that should succeed. Each test opens its own profile and
 * closes it at the end.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page, Route } from 'playwright-core'
import { newProfile, openApp, takePicture } from './support/browser'
import { fillSignIn, leagueCards, openSignedIn, signIn, trySignIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { goOnBy, holdRequests } from './support/waits'

/**
 * Hidden matches are left out, because a screen the user has left can stay in the document.
 * Without first(), two matches would make the wait fail, as Playwright expects a single element.
 * The wait is itself the check: it throws when the text doesn't appear in time.
 */
const sees = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor()
/**
 * Waits until home's leagues have loaded. The playoff results are their last part. Going offline
 * before that covers the whole app with an error view.
 */
const homeIsWhole = (page: Page) =>
  page.getByText(/^(Playoffs|Consolation)$/).waitFor({ state: 'attached' })
/** Waits until the team has loaded, since an interrupted load would show an error view. */
const teamIsWhole = (page: Page) => page.getByTestId('baseMyTeamPlayerCard').first().waitFor()
/**
 * Returns to home after ten seconds, since it doesn't load the leagues again before that. Home
 * notices that the user has left it only once the page is idle.
 */
const returnHomeLater = async (page: Page) => {
  // This has to come before the clock is installed, which replaces requestIdleCallback along with
  // the timers.
  await page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)))
  await page.clock.install()
  await page.clock.fastForward(11_000)
  await page.goBack()
}
/**
 * The name matches regardless of case, so this finds "Try Again" too. When several sections have
 * failed, it presses the first button in the document.
 */
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).first().click()

describe('when something fails', () => {
  const league = useLeague()
  // Runs after a test that failed halfway as well, so its faults don't reach the next test.
  afterEach(() => league().mend())

  test('while the server is down, home shows a message beside its cards, and then recovers', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await homeIsWhole(page)
    await leagueCards(page).first().click()
    await teamIsWhole(page)

    // The team has loaded by now, so what fails is home's next attempt to load the leagues.
    await league().close()
    await returnHomeLater(page)
    await sees(page, 'Couldn’t load leagues')
    await leagueCards(page).first().waitFor()
    await takePicture(page, 'phone-league-stopped')
    await tryAgain(page)
    await sees(page, 'Couldn’t load leagues')

    await league().reopen()
    await tryAgain(page)
    await page.getByText('Couldn’t load leagues').waitFor({ state: 'detached' })
    await profile.close()
  })

  test('without a network, home says so, and recovers when the network is back', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await homeIsWhole(page)
    await leagueCards(page).first().click()
    await teamIsWhole(page)

    await profile.setOffline(true)
    await returnHomeLater(page)
    await sees(page, "You're offline")
    await takePicture(page, 'phone-offline')

    // No button is pressed after this, so the app has to notice the network by itself.
    await profile.setOffline(false)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('a list that couldn’t load offline loads by itself when the network is back', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await homeIsWhole(page)
    await leagueCards(page).first().click()
    await teamIsWhole(page)
    await profile.setOffline(true)
    // The test opens the feed only once the network is gone, so its first load is the one that
    // fails.
    await page.getByTestId('FEED_TAB').click()
    await sees(page, 'Couldn’t load the feed')
    await profile.setOffline(false)
    await page.getByText('Couldn’t load the feed').waitFor({ state: 'detached' })
    await profile.close()
  })

  test('a start without a network continues by itself when the network is back', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Cuts the network in the middle of a start. The page and its code have to load first, so the
    // cut waits until the app asks for the game state.
    const lose = async (route: Route) => {
      await profile.setOffline(true)
      await route.abort()
    }
    // Limited to one request, or the repeated start would be cut off again.
    await page.route('**/v2/game/state*', lose, { times: 1 })
    await page.reload()
    await sees(page, "You're offline")

    await profile.setOffline(false)
    await homeIsWhole(page)
    await profile.close()
  })

  test('after a failed start, the next one waits for the server before it shows home', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await league().fault('/v2/game/state', 'refused')
    await page.reload()
    await sees(page, 'Something went wrong')
    await league().mend()
    // The server is mended by now, but the retry hangs at this request until answer() is called.
    // That keeps the app between its failed start and home for as long as the checks below need.
    const answer = await holdRequests(page, '**/v1/config*')
    await tryAgain(page)
    await page.getByText('Connecting…').waitFor()
    // count() doesn't wait, so it tells what is there while the request is still held. It includes
    // hidden cards.
    assert.equal(await leagueCards(page).count(), 0)
    answer()
    await homeIsWhole(page)
    await profile.close()
  })

  test('if the leagues didn’t load, "Try Again" on a team’s screen loads them and opens the team', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // The rest of the start still succeeds, so home opens with its cards, and a team can be chosen
    // whose screen then lacks the leagues.
    await league().fault('/v2/user/leagues', 'refused')
    await page.reload()
    await sees(page, 'Couldn’t load leagues')
    await leagueCards(page).first().click()
    await sees(page, 'Something went wrong')
    await league().mend()
    await tryAgain(page)
    await page.getByText('STARTERS').waitFor()
    await profile.close()
  })

  // The kind also goes into the picture's name, so two entries of the same kind would share one
  // name.
  const START_UP_FAILURES = [
    { name: 'a refused start', path: '/v2/game/state', kind: 'refused' },
    { name: 'a broken reply', path: '/football/v2/*', kind: 'broken' },
    { name: 'a dropped connection', path: '/v2/game/*', kind: 'dropped' },
  ] as const

  for (const { name, path, kind } of START_UP_FAILURES) {
    test(`${name} shows a message, and "Try Again" starts again`, async () => {
      // Set before the app is opened, since its first requests must meet the fault. The new
      // profile isn't signed in, so a start that succeeds ends at the sign-in text.
      await league().fault(path, kind)
      const profile = await newProfile('phone')
      const { page } = await openApp(profile, league().origin)
      await sees(page, 'Something went wrong')
      await takePicture(page, `phone-start-${kind}`)

      await league().mend()
      await tryAgain(page)
      await page.getByTestId('SIGN_IN_TEXT').waitFor()
      await profile.close()
    })
  }

  test('if the app’s code can’t load, the page says so, and "Try Again" loads it', async () => {
    const profile = await newProfile('phone')
    // Set on the profile, since the page doesn't exist before openApp() returns it. Without the
    // app's code, the message and its button have to come from the page itself.
    await profile.route('**/index-*.js', (route) => route.abort())
    const { page } = await openApp(profile, league().origin)
    await page.getByRole('alert').filter({ hasText: 'couldn’t be loaded' }).waitFor()
    await takePicture(page, 'phone-without-code')

    await profile.unrouteAll()
    await tryAgain(page)
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await profile.close()
  })

  test('if the app’s code takes more than half a minute, the page shows an error until the code arrives', async () => {
    const profile = await newProfile('phone')
    // Installed before the page exists, so that the timer behind the message follows the test's
    // clock from the beginning.
    await profile.clock.install()
    const answer = await holdRequests(profile, '**/index-*.js')
    const page = await profile.newPage()
    // The usual wait for the load event could hang here, because the script is being held.
    await page.goto(league().origin, { waitUntil: 'commit' })
    await page.locator('#root').waitFor({ state: 'attached' })
    await page.clock.fastForward(30_000)
    const message = page.getByText('couldn’t be loaded')
    await message.waitFor()
    answer()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    assert.equal(await message.count(), 0)
    await profile.close()
  })

  test('going back from a league that doesn’t open leads home', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await homeIsWhole(page)
    await league().fault('/v2/league/team/gamecenter', 'dropped')
    // The second league, since the first one's team may have loaded already.
    await leagueCards(page).nth(1).click()
    await sees(page, 'Something went wrong')
    await page.goBack()
    await page.waitForURL('**/home')
    await league().mend()
    await tryAgain(page)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('if a service is down, only its own section shows an error', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await league().fault('/v2/user/leagues', 'refused')
    await page.reload()
    await sees(page, 'Couldn’t load leagues')
    await league().mend()
    await tryAgain(page)
    await leagueCards(page).first().click()

    await league().fault('/content/v1/mixed/*', 'refused')
    await page.getByTestId('FEED_TAB').click()
    await page.getByRole('tab', { name: 'Razedod News' }).click()
    await sees(page, 'Couldn’t load news')
    // The news still fails at this point, and the tab beside it has to work all the same.
    await page.getByRole('tab', { name: 'League Feed' }).click()
    await page.getByRole('button', { name: 'Post new discussion' }).waitFor()
    await profile.close()
  })

  test('the app waits for a slow server, but not for ever', async () => {
    const profile = await newProfile('phone')
    await profile.clock.install()
    // Opens a page whose start hangs, and moves the clock to 25 of the app's 30 seconds. Returns
    // the page while it is still loading, with the function that lets the held request go.
    const openSlowly = async () => {
      const answer = await holdRequests(profile, '**/v2/game/state*')
      // Listens before the page opens, since the request may be sent before openApp() returns. The
      // clock has to wait for it too: time that passes before the request wouldn't count towards
      // the app's half minute.
      const asked = profile.waitForEvent('request', (request) =>
        request.url().includes('/v2/game/state'),
      )
      const { page } = await openApp(profile, league().origin)
      await asked
      // The app gives up after half a minute.
      await page.clock.fastForward(25_000)
      await page.getByRole('progressbar', { name: 'Loading' }).waitFor()
      return { answer, page }
    }

    const { answer, page: patient } = await openSlowly()
    answer()
    await patient.getByTestId('SIGN_IN_TEXT').waitFor()

    // This start gets no answer: 25 seconds and then 5 more reach the limit of 30, and the message
    // appears.
    const { page: hopeless } = await openSlowly()
    await takePicture(hopeless, 'phone-slow-start')
    await hopeless.clock.fastForward(5000)
    await sees(hopeless, 'Something went wrong')
    await profile.close()
  })

  test('a slow sign-in shows a progress bar until home has its leagues', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    // Both the sign-in and the loading of the leagues take 1.5 seconds longer, so a bar that
    // covered just one of them would end too early.
    await league().fault('/identity/v3/token', 'slow', { ms: 1500, times: 1 })
    await league().fault('/v2/user/leagues', 'slow', { ms: 1500, times: 1 })
    await trySignIn(page)
    const work = page.getByRole('progressbar', { name: 'Signing you in…' })
    await work.waitFor()
    await takePicture(page, 'phone-signing-in')
    await work.waitFor({ state: 'detached' })
    // isVisible() doesn't wait, so a gap between the end of the bar and the first card makes this
    // fail.
    assert.ok(await leagueCards(page).first().isVisible())
    await profile.close()
  })

  test('a failed sign-in shows a message, and the next one works', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await league().fault('/identity/v3/token', 'dropped')
    await trySignIn(page)
    const message = page.getByRole('alertdialog').filter({ hasText: 'Check your connection' })
    await message.waitFor()
    await takePicture(page, 'phone-sign-in-failed')
    await message.getByRole('button', { name: 'OK' }).click()
    await league().mend()
    await signIn(page)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('if the server answers with an error instead of the sign-in page, the user can close the message and try again', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await league().fault('/accounts/sign-in', 'refused')
    await page.getByTestId('SIGN_IN_TEXT').click()
    await sees(page, 'Something went wrong. Close this page and try again.')
    await takePicture(page, 'phone-without-sign-in-page')
    await league().mend()
    await page.getByRole('button', { name: 'Close' }).click()
    await goOnBy(page.getByTestId('SIGN_IN_TEXT'))
    await fillSignIn(page)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  // Scripts that run in the page before the app's own code. The first empties the storage and
  // makes writing throw, while reading still works. The second throws as soon as localStorage is
  // touched. The third keeps the keys but replaces each value with text that isn't valid JSON.
  const STORAGE_FAULTS = {
    full: 'localStorage.clear(); Storage.prototype.setItem = () => { throw new Error("Full") }',
    forbidden:
      'Object.defineProperty(window, "localStorage", { get() { throw new DOMException("No") } })',
    damaged: 'for (const key of Object.keys(localStorage)) localStorage[key] = "{half"',
  }
  for (const [name, content] of Object.entries(STORAGE_FAULTS)) {
    test(`a browser whose storage is ${name} still runs the app`, async () => {
      // Signing in first leaves the profile with a past that the fault can then take away or
      // damage.
      const { page: earlier, profile } = await openSignedIn(league().origin, 'phone')
      await earlier.close()

      await profile.addInitScript({ content })
      const { page, complaints } = await openApp(profile, league().origin)
      const signInText = page.getByTestId('SIGN_IN_TEXT')
      // Either outcome will do: the user may still be signed in or may have to sign in again. The
      // wait is needed because isVisible() in the next step answers at once.
      await signInText.or(leagueCards(page)).first().waitFor()
      if (await signInText.isVisible()) await signIn(page)
      await leagueCards(page).first().click()
      await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('a screen that crashes says so, and the rest of the app still works', async () => {
    const profile = await newProfile('phone')
    // Makes the screen's code call a function that doesn't exist yet.
    await profile.route('**/ScreenOfRoute-*.js', async (route) => {
      const reply = await route.fetch()
      const code = await reply.text()
      // The screen's test id becomes the result of a function call. While the function is missing,
      // drawing the screen throws; once it returns 'MENDED', that is the test id to look for.
      const broken = code.replace('"SETTINGS_SCREEN"', 'window.nameOfSettings()')
      // If the text isn't in the file, nothing would crash, so the test stops here instead of
      // failing later for an unclear reason.
      assert.notEqual(broken, code)
      await route.fulfill({ response: reply, body: broken })
    })
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    await page.getByRole('button', { name: 'Settings' }).click()
    await sees(page, 'Something went wrong')
    await takePicture(page, 'phone-broken-screen')

    // The changed code is already loaded and looks up the function when it draws, so defining it
    // is enough for the retry, without a reload.
    await page.evaluate("window.nameOfSettings = () => 'MENDED'")
    await tryAgain(page)
    await page.getByTestId('MENDED').waitFor()
    await page.goBack()
    await leagueCards(page).first().click()
    await page.waitForURL('**/team?leagueId=*')
    await profile.close()
  })
})
