/*
 * Covers the ways into the app: signing in, reloading, addresses that point to a league, and a
 * server that is slow or fails. Slow answers are made with holdRequests, which returns a function
 * that lets the held requests go, so a test can look at the screen before and after the reply.
 * Failures are made with fault and end with mend. Nothing here mends automatically after a test,
 * so each one has to do it before it needs the server again.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { MAIN_USER } from '../server/leagues/owners'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, SIZES, type SizeName, takePicture } from './support/browser'
import { framedPage } from './support/framedPage'
import { leagueCards, openSignedIn, ROBIN, signIn, trySignIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { holdRequests } from './support/waits'

/**
 * Object.keys is typed as string[], so the cast restores the names that newProfile accepts.
 */
const sizes = Object.keys(SIZES) as SizeName[]

describe('starting the app', () => {
  const league = useLeague()

  for (const size of sizes) {
    test(`on a ${size}: the user signs in and sees their leagues`, async () => {
      const profile = await newProfile(size)
      const { page, complaints } = await openApp(profile, league().origin)
      await page.getByTestId('SIGN_IN_TEXT').waitFor()
      await takePicture(page, `${size}-signed-out`)
      await isAccessible(page)

      await signIn(page)
      await leagueCards(page).first().waitFor()
      await takePicture(page, `${size}-leagues`)
      await isAccessible(page)
      const robin = league().leagues.people.find(({ email }) => email === ROBIN.email)
      assert.ok(robin)
      // Takes the names from the server's data, so a league that is missing on the screen fails by
      // its name.
      for (const { name } of league().leagues.leaguesOf(robin.userId)) {
        await page.getByText(name, { exact: true }).first().waitFor()
      }
      // Interactive elements inside others confuse screen readers and keyboards, so a button
      // within a button isn't accepted in either spelling.
      assert.equal(await page.locator('[role=button] [role=button], button button').count(), 0)
      assert.match(await page.title(), /QOR Razedod/)
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  // A ratio between two densities takes the higher one: 1.5 expects the pictures for 2.
  for (const [pixelRatio, density] of [
    [1, 'plain'],
    [1.5, '@2x'],
    [3, '@3x'],
  ] as const) {
    test(`at pixel ratio ${pixelRatio}, the page loads only pictures of its density`, async () => {
      const profile = await newProfile('phone', undefined, pixelRatio)
      const densities = new Set<string>()
      profile.on('response', (response) => {
        const picture = /\/images\/.*?(@\dx)?\.png$/.exec(response.url())
        // A picture that fails adds its address instead of a density, so the comparison below
        // fails and names it.
        if (picture) densities.add(response.ok() ? (picture[1] ?? 'plain') : response.url())
      })
      // Waits from before the app opens, since the logo may arrive while it is opening. It also
      // makes sure that at least one picture was seen.
      const logo = profile.waitForEvent('response', (response) =>
        response.url().includes('vuzazad-logo-header'),
      )
      const { page } = await openApp(profile, league().origin)
      await Promise.all([logo, page.getByTestId('SIGN_IN_TEXT').waitFor()])
      assert.deepEqual([...densities], [density])
      await profile.close()
    })
  }

  test('after a reload, the user is still signed in and sees the same screen', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    const address = page.url()
    await page.reload()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    assert.equal(page.url(), address)

    await page.goBack()
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('a league that the user opens during a slow reload replaces the one in the address', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Opens the second league here and the first one later, so that the two addresses differ.
    await leagueCards(page).nth(1).click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    const left = page.url()
    // Holds paths such as /v2/ or /football/, but not the app's own files, so the app starts and
    // then waits for data.
    const answer = await holdRequests(page, /\/(v[123]|identity|football)\//)
    await page.reload()
    await page.getByText('Connecting…').waitFor()
    assert.equal(page.url(), left)
    await page.goBack()
    await leagueCards(page).first().click()
    await page.waitForURL('**/team?leagueId=*')
    const opened = page.url()
    // The late reply comes after the user's choice. The address must still be that of the newly
    // opened league when the roster appears.
    answer()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    assert.notEqual(opened, left)
    assert.equal(page.url(), opened)
    await profile.close()
  })

  test('if the user’s leagues can’t load, an address keeps its league, which opens only for its members', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    const { all, leaguesOf } = league().leagues
    const own = leaguesOf(MAIN_USER.userId)
    // Picks a drafted league that isn't among Robin's own, so the refusal can't come from a league
    // without teams. The leagues are compared as objects.
    const foreign = all.find((one) => one.isDrafted && !own.includes(one))
    const openAfterFailure = async (leagueId = '') => {
      const address = `${league().origin}/team?leagueId=${leagueId}`
      // The fault has to be in place before the page loads, and is mended before "Try again", so
      // that the second attempt succeeds.
      await league().fault('/v2/user/leagues', 'refused')
      await page.goto(address)
      await page.getByText('Something went wrong').filter({ visible: true }).waitFor()
      assert.equal(page.url(), address)
      await league().mend()
      await page.getByRole('button', { name: 'Try again' }).click()
      return address
    }
    // The first league was open before, so the second one shows that the address decides and not
    // the last visit.
    const address = await openAfterFailure(own[1]?.id)
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    assert.equal(page.url(), address)

    await openAfterFailure(foreign?.id)
    await page.getByText('You don’t have a team in this league.').waitFor()
    // A foreign league leads home, whereas an own league above keeps its address.
    await page.waitForURL('**/home')
    await profile.close()
  })

  test('the notification settings work if the user’s leagues can’t load, and list them afterwards', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')
    // Only this one request fails, so the general part of the screen has to appear beside the
    // message.
    await league().fault('/v2/user/leagues', 'refused')
    await page.goto(`${league().origin}/settings/push-notifications`)
    await page.getByText('Couldn’t load notifications').waitFor()
    await page.getByText('GENERAL NOTIFICATIONS').waitFor()
    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByText('LEAGUE NOTIFICATIONS').waitFor()
    await profile.close()
  })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}: the leagues of the last visit appear before the server answers, and don’t move`, async () => {
      const { complaints, page, profile } = await openSignedIn(league().origin, size)
      const below = page.getByText('Mock Draft Lobby', { exact: true })
      await below.waitFor()
      // Holds the requests before the reload, so the cards that appear can only come from what the
      // browser stored. The caller gets the function that releases the reply.
      const hold = async () => {
        const release = await holdRequests(page, /\/(v[123]|identity|football)\//)
        await page.reload()
        await leagueCards(page).first().waitFor()
        return release
      }
      // Describes each visible card and button as name, left and top, such as "My League 16 120".
      // Whole pixels keep tiny differences in layout from counting, and parts outside the window
      // are left out.
      const places = () =>
        page
          .getByTestId('home')
          .locator('[data-testid=leagueCard]:visible, [role=button]:visible')
          .evaluateAll((parts) =>
            parts
              // After the comma, a league card's label has the rank, which arrives with the reply.
              .map((part) => [part.ariaLabel?.split(',')[0], part.getBoundingClientRect()] as const)
              .filter(([, { left, top }]) => left < innerWidth && top < innerHeight)
              .map(([name, { left, top }]) => `${name} ${Math.round(left)} ${Math.round(top)}`),
          )

      const answer = await hold()
      const before = await places()
      await takePicture(page, `${size}-last-leagues`)
      answer()
      await below.waitFor()
      const after = await places()
      // Guards the comparison below, which would pass for an empty list, too.
      assert.ok(before.length > 3)
      // The reply may add parts to the screen, but each one seen before has to be at the same
      // place.
      assert.deepEqual(
        before.filter((place) => !after.includes(place)),
        [],
      )

      // Until the answer arrives, an opened league shows "Connecting…".
      const answerLate = await hold()
      await leagueCards(page).first().click()
      await page.waitForURL('**/team?leagueId=*')
      await page.getByText('Connecting…').waitFor()
      // Leaves and opens the league again while the reply is still held, so the release has to
      // serve the second visit.
      await page.getByRole('button', { name: 'Navigate Home' }).click()
      await leagueCards(page).first().click()
      await page.waitForURL('**/team?leagueId=*')
      answerLate()
      await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  const WAYS_OUT = {
    'the back button': (page: Page) => page.goBack(),
    // The key press goes to whatever has the focus, which is why the test first waits for the
    // focus in the e-mail field.
    Escape: (page: Page) => page.keyboard.press('Escape'),
  }
  for (const [name, leave] of Object.entries(WAYS_OUT)) {
    test(`${name} closes the sign-in page and leaves home open`, async () => {
      const profile = await newProfile('phone')
      const { page } = await openApp(profile, league().origin)
      await page.getByTestId('SIGN_IN_TEXT').click()
      // The focus shows that the framed page has loaded and is ready for keys. Leaving earlier
      // would test a page that is still opening.
      await (await framedPage(page)).locator('#email:focus').waitFor()
      await leave(page)
      await page.getByTestId('ACCOUNT_PAGE').waitFor({ state: 'detached' })
      await page.getByText('Join a League').waitFor()
      await profile.close()
    })
  }

  test('the sign-in page can be used while its pictures load', async () => {
    const profile = await newProfile('phone')
    // Set on the whole profile before any page exists, so the picture is held from its first
    // request on.
    const answer = await holdRequests(profile, '**/static/site/emblem.svg')
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    answer()
    await profile.close()
  })

  test('a refused or failed sign-in shows a message and keeps the typed text', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    // Uses trySignIn because this attempt has to fail, and nothing may wait for a signed-in home.
    await trySignIn(page, { ...ROBIN, password: 'fumble' })
    const form = await framedPage(page)
    await form
      .getByRole('alert')
      .filter({ hasText: /password/i })
      .waitFor()
    assert.equal(await form.getByLabel('Email').first().inputValue(), ROBIN.email)
    await takePicture(page, 'phone-wrong-password')
    await isAccessible(page)

    // From here on the password is right, but the login request itself fails, which has to give
    // another message.
    await league().fault('/accounts/login', 'refused')
    // Types without choosing a field, so the password field must have the focus and its old text
    // must be replaced. The comparison below would show any rest of the wrong password.
    await page.keyboard.type(ROBIN.password)
    await page.keyboard.press('Enter')
    await form.getByText('Please try again').waitFor()
    assert.equal(await form.getByLabel('Password').first().inputValue(), ROBIN.password)
    await league().mend()

    // Closing the form after the failures has to lead back to the signed-out home screen.
    await form.getByRole('button', { name: 'Close' }).click()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await profile.close()
  })
})
