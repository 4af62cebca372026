import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { newProfile, openApp, takePicture } from './support/browser'
import { leagueCards, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'

const sees = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor()
/** Home asks for the leagues again only when its last load is some seconds old. */
const returnHomeLater = async (page: Page) => {
  await page.clock.fastForward(11_000)
  await page.goBack()
}
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' }).first().click()

describe('when something fails', () => {
  const league = useLeague()
  afterEach(() => league().mend())

  test('the league stops and comes back: the app says so, and goes on', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await page.clock.install()
    await signIn(page)
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()

    await league().close()
    await returnHomeLater(page)
    await sees(page, 'Something went wrong')
    await takePicture(page, 'phone-league-stopped')
    await tryAgain(page)
    await sees(page, 'Something went wrong')

    await league().reopen()
    await tryAgain(page)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  test('the device goes offline and online again', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await page.clock.install()
    await signIn(page)
    await leagueCards(page).first().click()
    await page.getByTestId('TEAM_ROSTER_TAB').waitFor()

    await profile.setOffline(true)
    await returnHomeLater(page)
    await sees(page, "You're offline")
    await takePicture(page, 'phone-offline')

    await profile.setOffline(false)
    await leagueCards(page).first().waitFor()
    await profile.close()
  })

  const START_UP_FAILURES = [
    { name: 'a refused start', path: '/v2/game/state', kind: 'refused' },
    { name: 'a broken reply', path: '/football/v2/*', kind: 'broken' },
    { name: 'a dropped connection', path: '/v2/game/*', kind: 'dropped' },
  ] as const

  for (const { name, path, kind } of START_UP_FAILURES) {
    test(`${name} ends in a message, and "Try Again" starts anew`, async () => {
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

  test('a slow league is waited for, but not for ever', async () => {
    const profile = await newProfile('phone')
    await profile.clock.install()
    const openSlowly = async (ms: number) => {
      await league().fault('/v2/game/state', 'slow', { ms, times: 1 })
      const asked = profile.waitForEvent('request', (request) =>
        request.url().includes('/v2/game/state'),
      )
      const { page } = await openApp(profile, league().origin)
      await asked
      // The app counts half a minute; the league and this test have no such patience.
      await page.clock.fastForward(25_000)
      await page.getByRole('progressbar', { name: 'Loading' }).waitFor()
      return page
    }

    const patient = await openSlowly(3000)
    await takePicture(patient, 'phone-slow-start')
    await patient.getByTestId('SIGN_IN_TEXT').waitFor()

    const hopeless = await openSlowly(60_000)
    await hopeless.clock.fastForward(5000)
    await sees(hopeless, 'Something went wrong')
    await profile.close()
  })

  test('a screen that can’t be drawn says so, and costs nothing else', async () => {
    const profile = await newProfile('phone')
    // Its code asks the page for something that isn't there yet.
    await profile.route('**/ScreenOfRoute-*.js', async (route) => {
      const reply = await route.fetch()
      const code = await reply.text()
      const broken = code.replace('"SETTINGS_SCREEN"', 'window.nameOfSettings()')
      assert.notEqual(broken, code)
      await route.fulfill({ response: reply, body: broken })
    })
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    await page.getByRole('button', { name: 'Settings' }).click()
    await sees(page, 'Something went wrong')
    await takePicture(page, 'phone-broken-screen')

    await page.evaluate("window.nameOfSettings = () => 'MENDED'")
    await tryAgain(page)
    await page.getByTestId('MENDED').waitFor()
    await page.goBack()
    await leagueCards(page).first().click()
    await page.waitForURL('**/team')
    await profile.close()
  })
})
