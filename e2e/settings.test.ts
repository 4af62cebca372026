/*
 * Walks through the settings and checks that choices are kept where they belong. PLACES is both
 * the expected list of rows and the way to recognize what each row opens, either by a text of the
 * app or by a heading in a framed web page. The notification test uses two browser profiles as two
 * devices: a team's alerts are read from the server's data, while the general switch may differ
 * between the devices. Server faults are mended after each test, so none reaches the next one.
 */
import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { allowNotifications, type SizeName, takePicture } from './support/browser'
import { ownTeam } from './support/ownTeam'
import { openSignedIn, ROBIN } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy, showsToast } from './support/waits'

/**
 * Returns a function of the page, so PLACES can describe a screen before any page exists. The
 * exact match keeps longer texts that contain the words from counting.
 */
const words = (text: string) => (page: Page) => page.getByText(text, { exact: true })
/**
 * Web pages are shown in a frame, which lookups on the page itself don't enter.
 */
const webPage = (name: string) => (page: Page) =>
  page.frameLocator('iframe').getByRole('heading', { exact: true, name })

/** Row → what it opens. */
const PLACES = new Map([
  [ROBIN.email, webPage('Your account')],
  ['Push Notifications', words('GENERAL NOTIFICATIONS')],
  ['Language', words('Español')],
  ['FAQ & Customer Service', webPage('Help')],
  ['Terms and Conditions', webPage('Terms and conditions')],
  ['About Nielsen Measurement', webPage('About measurement')],
  ['About QOR Razedod', words('App Version')],
  ['Privacy Policy', webPage('Privacy')],
  ['Privacy Settings', words('You decide what’s on. You can change this anytime.')],
  ['Privacy Choices', webPage('Privacy choices')],
  ['Delete Account', webPage('Delete account')],
])

const settings = (page: Page) => page.getByTestId('SETTINGS_SCREEN')

const UPDATES = 'QOR Razedod Updates'
const INJURIES = 'A starter is injured or out'
const NEWS = 'News about your players'
const CLAIMS = 'Your waiver results are in'

const toggle = (page: Page, name: string) => page.getByRole('switch', { name })

describe('the settings', () => {
  const league = useLeague()
  afterEach(() => league().mend())

  // The consent is the name of the button to press, so each test decides how the question is
  // answered before it touches the settings.
  const openSettings = async (size: SizeName, consent: string) => {
    const { complaints, page, profile } = await openSignedIn(league().origin, size, '/settings/')
    await page.getByRole('button', { name: consent }).click()
    await settings(page).getByText(ROBIN.email).waitFor()
    return { complaints, page, profile }
  }

  test('each row opens its page, and there are no developer tools', async () => {
    const { complaints, page, profile } = await openSettings('phone', 'No, thanks')
    await isAccessible(page)
    await takePicture(page, 'phone-settings')
    const rows = settings(page).getByTestId('listItemWithOnPress')
    // A row can show a value below its name, and the first line alone is the name.
    const names = (await rows.allInnerTexts()).map((text) => text.split('\n')[0] ?? '')
    // A Map keeps the order of its entries, so this fails on a missing, additional or moved row.
    assert.deepEqual(names, [...PLACES.keys()])
    for (const [name, place] of PLACES) {
      await goOnBy(rows.filter({ hasText: name }))
      await place(page).first().waitFor()
      // Makes a file name from the row: "FAQ & Customer Service" becomes "faq-customer-service",
      // as a run of other characters turns into one hyphen.
      await takePicture(page, `phone-settings-${name.replace(/\W+/g, '-').toLowerCase()}`)
      await page.goBack()
      // Without this wait, the next row could be looked for while the old page still covers the
      // settings.
      await place(page).first().waitFor({ state: 'hidden' })
    }

    // A reload loses the signed address of the account page, and leads back to the settings.
    await goOnBy(rows.filter({ hasText: ROBIN.email }))
    await webPage('Your account')(page).waitFor()
    await page.reload()
    // Turns the captions on. The switch then has another name, which the loop below uses to
    // recognize the settings and to see that the choice outlasts a page load.
    await page.getByRole('switch', { name: 'Closed captions toggle off' }).click()
    for (const address of ['feature-flags', 'abTests']) {
      await page.goto(`${league().origin}/settings/${address}`)
      await page.getByRole('switch', { name: 'Closed captions toggle on' }).waitFor()
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })

  const openNotifications = async (size: SizeName) => {
    const opened = await openSettings(size, 'Yes to all')
    // The permission is granted before the page loads again, so the notification screen starts
    // with it.
    await allowNotifications(opened.profile)
    await opened.page.goto(`${league().origin}/settings/push-notifications`)
    await toggle(opened.page, UPDATES).waitFor()
    return opened
  }

  test('a team’s alerts are the same on all devices; general notifications are set on each device', async () => {
    const { league: own, team } = ownTeam(league(), ROBIN.email, 'Sunday Couch Coaches')
    const teamRow = (page: Page) => page.getByRole('button', { name: own.name })
    // Sorts by number, since as texts "10" would come before "9". toSorted makes a copy and leaves
    // the server's own array in its order.
    const chosen = async () => team.alertIds?.toSorted((one, other) => Number(one) - Number(other))

    const { complaints, page, profile } = await openNotifications('phone')
    await toggle(page, UPDATES).click()
    await isAccessible(page)
    await takePicture(page, 'phone-notifications')
    await teamRow(page).click()
    // NEWS is pressed twice and ends as it began, off. INJURIES goes from on to off and CLAIMS
    // from off to on.
    for (const name of [NEWS, INJURIES, NEWS, CLAIMS]) await toggle(page, name).click()
    const wanted = ['2', '5', '6', '9', '10', '14']
    await becomes(page, chosen, wanted)
    await isAccessible(page)
    await takePicture(page, 'phone-team-alerts')

    await league().fault('/v2/league/team/editalerts', 'broken')
    await showsToast(page, 'Your choice couldn’t be saved.', toggle(page, NEWS).click())
    const shown = (at: Page) =>
      Promise.all([NEWS, INJURIES, CLAIMS].map((name) => toggle(at, name).isChecked()))
    // The switch for NEWS has to fall back to off after the failed save, so that the screen agrees
    // with the server again.
    await becomes(page, () => shown(page), [false, false, true])
    assert.deepEqual(await chosen(), wanted)
    // Mended before the reload, so the following steps run against a working server.
    await league().mend()
    await page.goBack()
    await page.reload()
    await becomes(page, () => toggle(page, UPDATES).isChecked(), false)

    const other = await openNotifications('tablet')
    // The first device has this switch off. It is still on here, so the choice didn't travel
    // through the account.
    assert.equal(await toggle(other.page, UPDATES).isChecked(), true)
    await teamRow(other.page).click()
    await toggle(other.page, NEWS).waitFor()
    await takePicture(other.page, 'tablet-team-alerts')
    // The same three values as on the first device, this time loaded from the server.
    await becomes(other.page, () => shown(other.page), [false, false, true])
    assert.deepEqual([...complaints, ...other.complaints], [])
    await Promise.all([profile.close(), other.profile.close()])
  })
})
