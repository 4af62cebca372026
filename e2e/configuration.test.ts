/*
 * Changes the server's configuration and checks what the app does with it at its next start: open
 * the user's team, show a maintenance page, demand an update or show a sponsor. Flags are set
 * before the app is loaded, since the tests look at its start. The configuration belongs to the
 * shared league server, so it is reset after each test in the first group.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'

const SIZES: readonly SizeName[] = ['phone', 'tablet']

describe('the server’s configuration', () => {
  const league = useLeague()
  afterEach(() => league().resetConfiguration())

  test('can make the app start on the user’s team', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone')

    await league().configure({ 'features.home.team.redirect': 'true' })
    await page.goto(league().origin)
    await page.waitForURL('**/team?leagueId=*')
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()
    await page.getByRole('button', { name: 'Home' }).click()
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  for (const size of SIZES) {
    test(`on a ${size}: during maintenance, a signed-out user sees a page about it, and the app sends no requests to the game`, async () => {
      await league().configure({ 'features.server.maintenance': 'true' })
      const profile = await newProfile(size)
      const asked: string[] = []
      // Listens before the app is opened, so that its very first requests are recorded too.
      profile.on('request', (request) => asked.push(new URL(request.url()).pathname))
      const { page } = await openApp(profile, league().origin)
      await page.frameLocator('iframe').getByRole('heading').waitFor()
      await takePicture(page, `${size}-maintenance`)
      assert.deepEqual(
        asked.filter((path) => /^\/(v2|v3|identity|football)\//.test(path)),
        [],
      )

      // The same page has to recover with a reload, so the app must not hold on to the maintenance
      // state.
      await league().resetConfiguration()
      await page.reload()
      await page.getByTestId('SIGN_IN_TEXT').waitFor()
      await profile.close()
    })

    test(`on a ${size}: an old version of the app leads to the update`, async () => {
      const message = 'Get the new app first.'
      // The least version is set far above the app's own, so the app counts as too old.
      await league().configure({ 'version.min': '99.0.0', 'upgrade.message.forced': message })
      const profile = await newProfile(size)
      const { page } = await openApp(profile, league().origin)
      await page.getByText(message).waitFor()
      await takePicture(page, `${size}-upgrade`)
      await isAccessible(page)
      // The store opens in a page of its own. Waiting for it has to begin before the press, or the
      // event could be missed.
      const [store] = await Promise.all([
        profile.waitForEvent('page'),
        page.getByRole('button', { name: 'Go to update' }).click(),
      ])
      await store.getByRole('heading', { name: 'Get the app' }).waitFor()
      await takePicture(store, `${size}-store`)
      await profile.close()
    })
  }
})

describe('in a country with a sponsor', () => {
  // A separate league server, because the country is given when it is set up.
  const league = useLeague({ country: 'GB' })

  for (const size of SIZES) {
    test(`a ${size} shows the sponsor while the app starts`, async () => {
      const profile = await newProfile(size)
      const { page } = await openApp(profile, league().origin)
      const sponsor = page.getByText('Presented By', { exact: true })
      await sponsor.waitFor()
      await takePicture(page, `${size}-sponsor`)
      await page.getByTestId('SIGN_IN_TEXT').waitFor()
      // The sponsor belongs to the start only, and has to be gone once the sign-in is there.
      await sponsor.waitFor({ state: 'detached' })
      await profile.close()
    })
  }
})
