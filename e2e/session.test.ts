/*
 * Signs several users in and out on one browser and checks what passes from one to the next. What
 * a user should see is often read on a new device through leaguesOf and compared with the shared
 * browser, so leftovers of an earlier user show up as a difference. Other tests open two tabs in
 * one profile, which share their storage, and check when a tab reloads and which choices survive.
 * The last ones cover an administrator who acts as another user.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { ADMINISTRATOR, MAIN_USER, TRADER } from '../server/leagues/owners'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { leagueCards, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes } from './support/waits'

/**
 * Takes everything but the e-mail from Robin, so the administrator signs in with the same
 * password.
 */
const OFFICE = { ...ROBIN, email: ADMINISTRATOR.email }

const closeSettings = (page: Page) =>
  page.getByTestId('SETTINGS_NAVIGATOR_CLOSE_BUTTON').getByRole('button').last().click()

const signOut = async (page: Page) => {
  // Starts from a screen with the settings icon, so callers return to home first.
  await page.getByTestId('NAVIGATOR_SETTINGS_ICON').getByRole('button').click()
  await page.getByTestId('SETTINGS_LOG_OUT_BUTTON').getByRole('button').click()
  // The second click of a double click must not press anything below the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log Out' }).dblclick()
  // Waits until the sign-out is done before closing the settings. Otherwise the next step could
  // still meet the old session.
  await page.getByTestId('SETTINGS_SIGN_IN_BUTTON').waitFor()
  await closeSettings(page)
}

/** Identifies the leagues by their team pictures, since other data loads later. */
const leaguesInView = async (page: Page) => {
  // evaluateAll doesn't wait for elements, so without this wait an unfinished screen would give an
  // empty list.
  await leagueCards(page).first().waitFor()
  const teams = leagueCards(page).getByLabel(/ Avatar$/)
  return teams.evaluateAll((pictures) => pictures.map((picture) => picture.ariaLabel))
}

/** Everything that the browser stores for the app, as one text. */
const storedText = async (page: Page) => {
  // Covers cookies, local storage and IndexedDB. Playwright leaves session storage out of this
  // state, so it is read in the page and added.
  const kept = await page.context().storageState({ indexedDB: true })
  const session = await page.evaluate(() => ({ ...sessionStorage }))
  return JSON.stringify([kept, session])
}

/** Waits for home as a signed-in user without a league sees it. */
const seesWelcome = async (page: Page) => {
  // These two waits pass at once if the elements aren't there, so the button at the end is what
  // proves that home has loaded.
  await page.getByTestId('SIGN_IN_TEXT').waitFor({ state: 'detached' })
  await page.getByRole('progressbar', { name: 'Signing you in…' }).waitFor({ state: 'detached' })
  await page.getByRole('button', { name: 'Join a free league' }).waitFor()
}

describe('one device, several users', () => {
  const league = useLeague()

  const openSignedIn = async (user = ROBIN) => {
    const { page } = await openApp(await newProfile('phone'), league().origin)
    await signIn(page, user)
    return page
  }

  /** The user's leagues on a new device. */
  const leaguesOf = async (user: typeof ROBIN) => {
    // Uses a separate browser profile, so nothing stored by the test's own page can influence the
    // result.
    const page = await openSignedIn(user)
    const leagues = await leaguesInView(page)
    await page.context().close()
    return leagues
  }

  /** A user with a league that Robin isn't in. */
  const nextUser = () => {
    // Leagues are compared as objects, not by id. Anybody whose leagues are all Robin's, too, is
    // passed over, since their list could not reveal a mix-up.
    const robins = league().leagues.leaguesOf(MAIN_USER.userId)
    const person = league().leagues.people.find(({ userId }) =>
      league()
        .leagues.leaguesOf(userId)
        .some((his) => !robins.includes(his)),
    )
    // Fails here if the server's data has no such person, before any browser opens.
    assert.ok(person)
    return person
  }

  test('after a sign-out, the browser keeps neither e-mail, id nor team names, and the next user sees their own leagues', async () => {
    // Collects just the teams that Robin owns, out of all the teams in his leagues.
    const own = league()
      .leagues.leaguesOf(MAIN_USER.userId)
      .flatMap(({ teams }) => teams.filter(({ ownerUserId }) => ownerUserId === MAIN_USER.userId))
    const traces = [MAIN_USER.email, MAIN_USER.gigyaUID, ...own.map(({ name }) => name)]
    const next = { ...ROBIN, email: nextUser().email }

    const page = await openSignedIn()
    await leagueCards(page).first().waitFor()
    // Proves that the search can find a trace at all. Without this, an empty result after the
    // sign-out could simply mean that storedText looks in the wrong place.
    assert.ok((await storedText(page)).includes(MAIN_USER.email))
    await signOut(page)
    const left = await storedText(page)
    assert.deepEqual(
      traces.filter((trace) => left.includes(trace)),
      [],
    )

    await signIn(page, next)
    const his = await leaguesOf(next)
    assert.deepEqual(await leaguesInView(page), his)
    // The first look may come from memory. After the reload, the list has to be right again from
    // storage and the server.
    await page.reload()
    assert.deepEqual(await leaguesInView(page), his)
    await page.context().close()
  })

  test('Velora knows all players for the next user, too', async () => {
    const page = await openSignedIn()
    await leagueCards(page).first().waitFor()
    await signOut(page)
    await signIn(page, { ...ROBIN, email: TRADER.email })
    await leagueCards(page).first().click()
    await page.getByTestId('ADD_PLAYERS_TAB').click()
    // Polls the count, because the players arrive some time after the tab has opened.
    await becomes(page, () => page.getByTestId('claimixPlayer').count(), 2)
    await page.context().close()
  })

  test('after a sign-out, the back button leads home and not into a league', async () => {
    const page = await openSignedIn()
    await leagueCards(page).first().click()
    await page.getByTestId('FEED_TAB').click()
    await page.waitForURL('**/feed?leagueId=*')
    // After a reload, the app knows only the addresses of the earlier screens.
    await page.reload()
    // Until the tab has loaded, the header is another one, which would take the press with it.
    await page.getByTestId('leagueFeed').waitFor()
    await page.getByRole('button', { name: 'Navigate Home' }).click()
    await signOut(page)
    // The step back would reach the league's feed if the sign-out had left it in the history.
    await page.goBack()
    await page.waitForURL('**/home')
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await page.context().close()
  })

  test('a second tab reloads only after a sign-in or a sign-out', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    const { page: other } = await openApp(profile, league().origin)
    let starts = 0
    // Added once the tab has opened, so its first load doesn't count: starts is 1 after the
    // sign-in and 2 after the sign-out.
    other.on('domcontentloaded', () => starts++)
    await other.getByTestId('SIGN_IN_TEXT').waitFor()

    await page.bringToFront()
    await signIn(page)
    // Nobody touches the second tab, so its league cards can only come from its own reaction to
    // the sign-in.
    await leagueCards(other).first().waitFor()
    await leagueCards(page).first().click()
    await page.getByTestId('FEED_TAB').waitFor()
    // Opening a league also changes the first tab's stored state, and must not count as a reason
    // to reload.
    assert.equal(starts, 1)
    await page.goBack()

    await signOut(page)
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    // The reload happens in the other tab at its own time, so the counter is polled instead of
    // read once.
    await becomes(page, async () => starts, 2)
    await other.getByTestId('SIGN_IN_TEXT').waitFor()
    await profile.close()
  })

  test('a language chosen in one tab and a league opened in another are both kept', async () => {
    const profile = await newProfile('phone')
    const { page: other } = await openApp(profile, league().origin)
    await signIn(other)
    await leagueCards(other).first().waitFor()
    // Opened after the sign-in, so both tabs belong to the same user and hold the same stored
    // state when they start.
    const { page } = await openApp(profile, league().origin, '/settings/')
    await page.getByText('Language').click()
    await page.getByRole('radio', { name: 'Español' }).click()
    await page.getByText('Idioma').waitFor()

    // Makes the other tab store its league after the language was chosen. If it wrote back its
    // older copy of everything, Spanish would be lost at the reload.
    await leagueCards(other).first().click()
    await other.getByTestId('TEAM_ROSTER_TAB').waitFor()
    await page.reload()
    await page.getByText('Idioma').waitFor()
    // Looks for a league id made of digits in the stored text. The poll allows for a state that is
    // written with a delay.
    await other.waitForFunction(() => /"leagueId":"\d+"/.test(localStorage.getItem('root') ?? ''))
    await profile.close()
  })

  const openImpersonation = async (page: Page) => {
    // Loads the address directly, which starts the app anew, so the session has to come from
    // storage.
    await page.goto(`${league().origin}/settings/impersonate-user`)
    await page.getByText('Impersonate User').first().waitFor()
  }

  test('an administrator can impersonate Robin until signing out', async () => {
    const page = await openSignedIn(OFFICE)
    await seesWelcome(page)
    await openImpersonation(page)
    const submit = page.getByTestId('IMPERSONATE_USER')
    const userId = page.getByLabel('User ID text field')
    // An id without a user has to give a message and leave the form usable for the next attempt.
    await userId.fill('99')
    await submit.click()
    await page.getByText('User may not exist').waitFor()
    await takePicture(page, 'phone-impersonate-nobody')

    await userId.fill(MAIN_USER.userId)
    await submit.click()
    await page.getByText(`Impersonating ${MAIN_USER.email}`).waitFor()
    await takePicture(page, 'phone-impersonating')
    await isAccessible(page)
    await closeSettings(page)
    // Robin's leagues are read on his own device, then expected here both before and after a
    // reload.
    const robins = await leaguesOf(ROBIN)
    assert.deepEqual(await leaguesInView(page), robins)
    await page.reload()
    assert.deepEqual(await leaguesInView(page), robins)

    await signOut(page)
    await signIn(page, OFFICE)
    await seesWelcome(page)
    // count doesn't wait, so a zero means something only after seesWelcome has found the loaded
    // home screen.
    assert.equal(await leagueCards(page).count(), 0)
    await page.context().close()
  })

  test('other users can’t impersonate anybody', async () => {
    const page = await openSignedIn()
    await leagueCards(page).first().waitFor()
    await openImpersonation(page)
    await page.getByText('You do not have admin privileges.').waitFor()
    // The refusal is already on the screen at this point, so a form that is merely late can't pass
    // as absent.
    assert.equal(await page.getByTestId('IMPERSONATE_USER').count(), 0)
    await page.context().close()
  })
})
