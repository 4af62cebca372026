/*
 * Signs viewers in with a TV provider along three routes: on a page framed inside the app, on a
 * separate browser page, and by a page that leads back into the app. Each test opens its own
 * profile, walks through the screens while taking pictures, and checks that `complaints` is still
 * empty before it closes the profile. The tests share one league, so its faults and configuration
 * are put back after each of them.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { button, openFilm, untilPlaying } from './support/films'
import { framedPage } from './support/framedPage'
import { openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { goOnBy } from './support/waits'

/** Moves the app to the background or back. */
const setHidden = (page: Page, isHidden: boolean) =>
  page.evaluate((hidden) => {
    const value = hidden ? 'hidden' : 'visible'
    // `visibilityState` is a read-only getter on the document's prototype, so assigning to it
    // would change nothing. An own property hides that getter, and `configurable` lets the second
    // call, which brings the app back, define it again.
    Object.defineProperty(document, 'visibilityState', { configurable: true, value })
    // Defining the property fires no event, so listeners are told by hand, once the new value is
    // there to be read.
    document.dispatchEvent(new Event('visibilitychange'))
  }, isHidden)

describe('customers of a TV provider', () => {
  const league = useLeague()
  // This also runs when a test fails half-way, so the configuration set in the last test can't
  // leak into another one.
  afterEach(async () => {
    await league().mend()
    await league().resetConfiguration()
  })

  for (const size of ['phone', 'tablet'] as const) {
    test(`on a ${size}, a film for customers plays after the sign-in`, async () => {
      const profile = await newProfile(size)
      const { complaints, page } = await openApp(profile, league().origin)
      await openFilm(page, 'Inside the locker room')
      await page.getByText('Sign in with your TV provider to watch this.').waitFor()
      await takePicture(page, `${size}-customers-film`)
      await isAccessible(page)
      await goOnBy(button(page, 'Sign in with provider'))
      await goOnBy(button(page, 'Ostrel Cable'))
      const pages = await framedPage(page)
      await pages.getByLabel('Customer name').fill('Robin')
      await pages.getByLabel('Password').fill(ROBIN.password)
      await pages.getByRole('button', { exact: true, name: 'Sign in' }).click()
      await untilPlaying(page)
      await takePicture(page, `${size}-customers-film-plays`)
      await page.goBack()
      await page.getByTestId('VIDEO_DOCK_SCREEN').waitFor()
      assert.deepEqual(complaints, [])
      await profile.close()
    })
  }

  test('users sign in with a provider in the browser, and can sign out', async () => {
    const { complaints, page, profile } = await openSignedIn(
      league().origin,
      'tablet',
      '/settings/',
    )
    await button(page, 'No, thanks').click()
    await goOnBy(button(page, 'Connect'))
    await button(page, 'Kestrin Satellite').waitFor()
    await takePicture(page, 'tablet-providers')
    await isAccessible(page)
    // Waiting starts before the click, because the new page may open while the click is still
    // under way. It is awaited only after the click, as nothing would open before it.
    const opening = profile.waitForEvent('page')
    await goOnBy(button(page, 'Kestrin Satellite'))
    const browser = await opening
    await takePicture(page, 'tablet-provider-browser')
    await browser.getByLabel('Customer name').fill('Robin')
    await browser.getByLabel('Password').fill(ROBIN.password)
    // The app's page stays open beside the provider's, so it has to be told that it is in the
    // background. It becomes visible again only after the provider's page has closed, and the
    // provider's name is looked for after that.
    await setHidden(page, true)
    await button(browser, 'Sign in').click()
    await browser.getByText('Go back to the app to watch.').waitFor()
    await takePicture(browser, 'tablet-provider-page')
    await browser.close()
    await setHidden(page, false)
    const settings = page.getByTestId('SETTINGS_SCREEN')
    await settings.getByText('Kestrin Satellite').waitFor()
    await takePicture(page, 'tablet-provider-signed-in')
    // The first such button is for the user's account.
    await goOnBy(button(settings, 'Log out').last())
    await takePicture(page, 'tablet-provider-sign-out')
    // The search is limited to the dialog, since the settings behind it have log-out buttons too.
    await goOnBy(button(page.getByRole('dialog'), 'Log Out'))
    await button(settings, 'Connect').waitFor()
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  test('users can also sign in with a provider whose page links back into the app', async () => {
    await league().configure({ 'features.synacor.mvpd': 'true' })
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone', '/settings/')
    await button(page, 'No, thanks').click()
    await goOnBy(button(page, 'Connect'))
    await goOnBy(button(page, 'See all providers'))
    await goOnBy(button(page, 'Marivon'))
    const settings = page.getByTestId('SETTINGS_SCREEN')
    // No second page is awaited or closed here: the provider has to turn up in the settings of the
    // same page.
    await settings.getByText('Marivon').waitFor()
    await takePicture(page, 'phone-provider-by-link')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
