/*
 * Drives the app in a browser against a local league server to check how a session lasts, ends and
 * comes back: by token renewal, after password changes and resets, and when tokens are refused. A
 * describe block shares one league among its tests, so faults and changed passwords carry over
 * from one test to the next until something undoes them. Another block starts with its own league
 * and the original passwords. Most tests sign in through the page, disturb the server or the
 * network, restart the app, and then expect either league cards or the message about being logged
 * out.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { BrowserContext, Page } from 'playwright-core'
import { MAIN_USER, TRADER } from '../server/leagues/owners'
import { LOCAL_LEAGUE } from '../src/config/environment/localLeague'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { framedPage } from './support/framedPage'
import { fillSignIn, leagueCards, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { letPass, loseAnswer } from './support/waits'

/**
 * The pattern is tied to the end of the address, so other identity requests, such as those of a
 * sign-in, don't count as renewals.
 */
const RENEWAL = /\/identity\/v3\/token\/refresh$/

/**
 * Expects the app to be signed out already, or about to be. It sends the form but doesn't wait for
 * the result, so callers have to wait for league cards themselves.
 */
const signsInAgain = async (page: Page, password = ROBIN.password) => {
  await page.getByText('You have been logged out of your QOR account').waitFor()
  assert.equal(await leagueCards(page).count(), 0)
  await takePicture(page, 'phone-logged-out')
  // More than one button can have this name, and Playwright refuses to click when several match,
  // hence the choice of the last one.
  await page.getByRole('button', { name: 'Sign In', exact: true }).last().click()
  await fillSignIn(page, { ...ROBIN, password })
}

describe('a signed-in user', () => {
  // The app renews tokens a minute before they expire, so these are renewed at once.
  const league = useLeague({ accessTokenSeconds: 60 })
  // The league outlives a single test. If a test failed between its fault and its own mend, the
  // tests after it would meet a broken server.
  afterEach(() => league().mend())

  // A new profile has no session, so the sign-in form has to be used. The wait for a card makes
  // sure that the sign-in has finished before a test reloads or leaves the page.
  const openSignedIn = async (user = ROBIN) => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await signIn(page, user)
    await leagueCards(page).first().waitFor()
    return page
  }

  // The wait for a card has to come first: `count` doesn't wait, so on a page that is still
  // loading both counts would be 0 and prove nothing.
  const staysSignedIn = async (page: Page) => {
    await leagueCards(page).first().waitFor()
    assert.equal(await page.getByTestId('SIGN_IN_TEXT').count(), 0)
    assert.equal(await page.getByTestId('ACCOUNT_PAGE').count(), 0)
  }

  test('gets a new token before the old one expires, without the sign-in page', async () => {
    const page = await openSignedIn()
    // Starts listening before the reload, because a response that arrives before the wait begins
    // would be missed. With tokens of 60 seconds and a margin of 60, the renewal is due as soon as
    // the app starts.
    const renewal = page.waitForResponse(RENEWAL)
    await page.reload()
    assert.equal((await renewal).status(), 200)
    await staysSignedIn(page)
    await page.context().close()
  })

  test('stays signed in if the server can’t be reached when the app restarts', async () => {
    const page = await openSignedIn()
    // Only the app's requests fail. The page itself comes from other paths, so the reload still
    // works and the app can show its message.
    for (const path of ['/identity/*', '/accounts/*', '/v2/*'])
      await league().fault(path, 'dropped')
    await page.reload()
    await page.getByText('Something went wrong').first().waitFor()
    await takePicture(page, 'phone-restart-without-league')

    // Mended before the button is pressed, so the second try gets through. The session must have
    // survived the failed start, as nobody signs in again here.
    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).first().click()
    await staysSignedIn(page)
    await page.context().close()
  })

  // Changes the password by talking to the server directly, as another device would, so the open
  // page hears nothing of it. The login comes first because `setAccount` needs the session token
  // from its answer.
  const changePassword = async (password: string, newPassword: string, { email } = ROBIN) => {
    const ask = async (operation: string, body: object, session = '') => {
      const reply = await fetch(`${league().origin}/accounts/${operation}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${session}` },
        body: JSON.stringify({ apiKey: LOCAL_LEAGUE.accountApiKey, ...body }),
      })
      // A failure stops the test here, instead of showing up later as a sign-in that mysteriously
      // doesn't work.
      assert.equal(reply.status, 200)
      return reply.json()
    }
    const { sessionInfo } = await ask('login', { loginID: email, password })
    await ask('setAccount', { password, newPassword }, sessionInfo.token)
  }

  test('leaves nothing of their league’s address to the next user', async () => {
    // Takes only the email from the other owner and keeps Robin's password, which works for both
    // accounts.
    const jules = { ...ROBIN, email: TRADER.email }
    const robins = league().leagues.leaguesOf(MAIN_USER.userId)
    // Looks for a league that Robin isn't in. In a shared league, Robin could rightly open the
    // address, and the test couldn't tell whose visit it was.
    const own = league()
      .leagues.leaguesOf(TRADER.userId)
      .find((one) => !robins.includes(one))
    assert.ok(own)
    const page = await openSignedIn(jules)
    // Leaves the app before the password changes, so the app first finds out when it starts at the
    // league's address.
    await page.goto('about:blank')
    await changePassword(jules.password, 'kickoff-time', jules)
    await page.goto(`${league().origin}/team?leagueId=${own.id}`)
    // Robin signs in here, not Jules, while the app was started at the address of Jules's league.
    // Cards must follow, and Robin's own team must open from them.
    await signsInAgain(page)
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    await page.context().close()
  })

  test('has to sign in again after changing the password on another device', async () => {
    const page = await openSignedIn()
    // Stops home's requests, which would sign the user out before the next start.
    await page.goto('about:blank')
    await changePassword(ROBIN.password, 'kickoff-time')
    await page.goto(league().origin)
    // The leagues were visible before, so the app has to explain why they are gone.
    await signsInAgain(page, 'kickoff-time')
    await staysSignedIn(page)

    // This time the app stays open on home during the change, so it finds out while running and
    // not at a start.
    await changePassword('kickoff-time', 'fourth-and-goal')
    // One of home's requests may already have signed the user out and removed the cards.
    const cards = leagueCards(page)
    // A normal click would wait for a card and time out if they are gone. `evaluateAll` also runs
    // on an empty list: `first` is then undefined, and nothing is clicked.
    await cards.evaluateAll(([first]) => first instanceof HTMLElement && first.click())
    await signsInAgain(page, 'fourth-and-goal')
    await staysSignedIn(page)
    await page.context().close()
  })
})

describe('a forgotten password', () => {
  const league = useLeague()

  test('is replaced by a link that the sign-in page sends, even if answers get lost', async () => {
    const profile = await newProfile('phone')
    // The steps below press each button just once, so the pages have to get over a lost answer
    // without the user's help.
    for (const operation of ['forgotPassword', 'resetPassword', 'login']) {
      await loseAnswer(profile, `**/accounts/${operation}`)
    }
    const { page } = await openApp(profile, league().origin)
    await page.getByTestId('SIGN_IN_TEXT').click()
    const form = await framedPage(page)
    await form.getByLabel('Email').first().fill(ROBIN.email)
    await form.getByRole('button', { name: 'Forgot password?' }).click()
    await form.getByRole('button', { name: 'Send link' }).click()
    await form.getByText('Check your email').waitFor()
    await takePicture(page, 'phone-forgotten-password')

    const letter = await profile.newPage()
    await letter.goto(`${league().origin}/league-site/mail`)
    const links = letter.getByRole('link', { name: 'Set a new password' })
    await links.first().waitFor()
    // A request that is repeated after a lost answer must not send a second letter.
    assert.equal(await links.count(), 1)
    await links.click()
    await links.click()
    await letter.getByLabel('New password').fill('hail-mary')
    await isAccessible(letter)
    await letter.getByRole('button', { name: 'Set password' }).click()
    await letter.getByText('Password changed').waitFor()
    await takePicture(letter, 'phone-new-password')
    // A link that has been used must say so when it is opened again, and not offer the form once
    // more.
    await letter.reload()
    await letter.getByText('This link has set your new password').waitFor()

    // The app's page has kept its form open while the letter was read in another tab, so the user
    // goes on from there.
    await form.getByRole('button', { name: 'Back to sign-in' }).click()
    await fillSignIn(page, { ...ROBIN, password: 'hail-mary' })
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('is asked for with one email, even if all answers get lost and the page is reloaded', async () => {
    const profile = await newProfile('phone')
    const page = await profile.newPage()
    await page.goto(`${league().origin}/accounts/sign-in?gig_apiKey=${LOCAL_LEAGUE.accountApiKey}`)
    const ask = async () => {
      await page.getByLabel('Email').first().fill(TRADER.email)
      await page.getByRole('button', { name: 'Forgot password?' }).click()
      await page.getByRole('button', { name: 'Send link' }).click()
    }
    const forgotPassword = '**/accounts/forgotPassword'
    // The server handles the request and sends its email, but the page sees only a failed
    // connection. The route stays until it is removed, so repeated attempts fail in the same way.
    await profile.route(forgotPassword, async (route) => {
      await route.fetch()
      await route.abort()
    })
    await ask()
    await page.getByText('We can’t reach QOR Razedod').waitFor()
    await profile.unroute(forgotPassword)
    // The reload discards what the page held in memory, so the second request comes from a fresh
    // page and must still not lead to another email.
    await page.reload()
    await ask()
    await page.getByText('Check your email').waitFor()
    await page.goto(`${league().origin}/league-site/mail`)
    // The address is part of the name because the league's mail page is shared with the test
    // before, which had a letter sent to Robin.
    const name = `Set a new password · to ${TRADER.email}`
    assert.equal(await page.getByRole('link', { name }).count(), 1)
    await profile.close()
  })
})

describe('a password that is changed in the app', () => {
  const league = useLeague()

  // Takes the password because it changes along the way: the first test leaves 'kickoff-time'
  // behind, and the second signs in with it. The tests therefore depend on their order.
  const openSignedIn = async (password: string) => {
    const { page } = await openApp(await newProfile('phone'), league().origin)
    await signIn(page, { ...ROBIN, password })
    await leagueCards(page).first().waitFor()
    return page
  }

  // Needs the form to be open already. It is separate from `change` so that a test can fill in the
  // form again without going through the settings. It doesn't wait for the result.
  const fillPasswords = async (page: Page, password: string, newPassword: string) => {
    const form = await framedPage(page)
    await form.getByLabel('Current password').fill(password)
    await form.getByLabel('New password').fill(newPassword)
    await form.getByRole('button', { name: 'Change password' }).click()
  }

  /** Opens the account page from the settings, and changes the password there. */
  const change = async (page: Page, password: string, newPassword: string) => {
    await page.goto(`${league().origin}/settings/`)
    await page.getByText(ROBIN.email).first().click()
    // This button opens the form. The one that `fillPasswords` presses has the same name but sends
    // it.
    await (await framedPage(page)).getByRole('button', { name: 'Change password' }).click()
    await fillPasswords(page, password, newPassword)
  }

  /** The app asks for the new password once the user leaves the page. */
  const endsWell = async (page: Page, password: string) => {
    const form = await framedPage(page)
    await form.getByText('Password changed. Sign in').waitFor()
    await form.getByRole('button', { name: 'Close' }).click()
    await signsInAgain(page, password)
    await leagueCards(page).first().waitFor()
  }

  test('signs out other devices at once, and this one without any refusal', async () => {
    const page = await openSignedIn(ROBIN.password)
    const other = await openSignedIn(ROBIN.password)
    // Only this page is watched, as the other device is expected to lose its session. The list is
    // compared at the very end, so it also covers signing out and signing in again.
    const refused: string[] = []
    page.on('response', (response) => {
      if ([401, 403].includes(response.status())) refused.push(response.url())
    })
    await change(page, ROBIN.password, 'kickoff-time')
    // The other device may reload only after the change is confirmed; before that, its session
    // would still be good.
    await (await framedPage(page)).getByText('Password changed. Sign in').waitFor()
    await other.reload()
    await signsInAgain(other, 'kickoff-time')
    await endsWell(page, 'kickoff-time')
    assert.deepEqual(refused, [])
    await Promise.all([page, other].map((one) => one.context().close()))
  })

  test('isn’t refused without an explanation if the answers to the change got lost', async () => {
    const page = await openSignedIn('kickoff-time')
    // Hides only successful answers: the password has changed, but the page can't know. Refusals
    // pass through, so the page can explain them.
    await page.route('**/accounts/setAccount', async (route) => {
      const response = await route.fetch()
      return response.ok() ? route.abort() : route.fulfill({ response })
    })
    const form = page.frameLocator('iframe')
    const isLost = () => form.getByText('We can’t reach QOR Razedod').waitFor()
    await change(page, 'kickoff-time', 'fourth-and-goal')
    await isLost()
    // The same change again: the server now has 'fourth-and-goal', so 'kickoff-time' is no longer
    // the current password. The page must explain this instead of just calling it wrong.
    await change(page, 'kickoff-time', 'fourth-and-goal')
    await form.getByText('Your password has already changed').waitFor()

    await fillPasswords(page, 'fourth-and-goal', 'hail-mary')
    await isLost()
    // The user leaves the page while the app is still signing out.
    await league().fault('/accounts/logout', 'slow', { ms: 2500, times: 1 })
    const frame = page.frames().find((one) => one.url().includes('/sso/proxy'))
    // Reloads only the frame. The app around it keeps running, with its slow sign-out still under
    // way.
    await frame?.evaluate(() => location.reload())
    await endsWell(page, 'hail-mary')
    await page.context().close()
  })
})

describe('a token that the server refuses', () => {
  const league = useLeague()

  const openSignedIn = async (profile: BrowserContext) => {
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    // Stops home's requests, which would renew the token before the next start.
    await page.goto('about:blank')
    return page
  }

  /** Makes the server refuse all earlier tokens, and collects the new ones. */
  const revokeTokens = async (profile: BrowserContext, { canRenew }: { canRenew: boolean }) => {
    const good = new Set<string>()
    // Requests without a token pass, and so do those with a token handed out since the routes were
    // added. The set holds whole header values, 'Bearer ' included, so they can be compared as
    // they are.
    await profile.route(/\/(v\d|football)\//, async (route) => {
      const { authorization } = route.request().headers()
      if (!authorization || good.has(authorization)) return route.continue()
      return route.fulfill({ status: 401, json: { errors: [] } })
    })
    // Identity addresses contain `/v3/` and so match the route above as well. Playwright tries the
    // newest route first, which is why this one has to be added second.
    await profile.route('**/identity/v3/**', async (route) => {
      // Only renewals are refused. A new sign-in still gets through, and its token counts as good.
      if (!canRenew && RENEWAL.test(route.request().url())) return route.fulfill({ status: 401 })
      const response = await route.fetch()
      // Noted before the answer is passed on, or the app could use the new token while it is still
      // being refused.
      good.add(`Bearer ${(await response.json()).accessToken}`)
      await route.fulfill({ response })
    })
    return good
  }

  test('is renewed once for all requests, unnoticed by the user', async () => {
    const profile = await newProfile('phone')
    const page = await openSignedIn(profile)
    const renewed = await revokeTokens(profile, { canRenew: true })
    await page.goto(league().origin)
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    // Several requests can be refused with the old token at the same time. If they renewed it
    // separately, the set would hold more than one new token.
    assert.equal(renewed.size, 1)
    await profile.close()
  })

  test('signs the user out if it can’t be renewed, and they can sign in again', async () => {
    const profile = await newProfile('phone')
    const page = await openSignedIn(profile)
    await revokeTokens(profile, { canRenew: false })
    await page.goto(league().origin)
    await signsInAgain(page)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })
})

describe('a device whose clock is five minutes slow', () => {
  // The app renews tokens a minute before they expire, so these are used for two seconds.
  const league = useLeague({ accessTokenSeconds: 62 })

  test('renews its token in time', async () => {
    const profile = await newProfile('phone')
    // 300,000 ms are five minutes. The clock is set before the app opens, so the app never sees
    // the right time.
    await profile.clock.install({ time: Date.now() - 300_000 })
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    // Renewal is due after 62 - 60 = 2 seconds, and this waits for 2.5. Going by the device's
    // clock alone, the token would seem to last about five minutes longer, and the reload wouldn't
    // renew it.
    await letPass(page, 2500)
    const renewal = page.waitForResponse(RENEWAL)
    await page.reload()
    assert.equal((await renewal).status(), 200)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })
})
