/*
 * Checks which reports reach the server's list of measurements, depending on the user's answer in
 * the consent banner. The tests use the app for a while and then read the list, which is emptied
 * before each test so that older reports don't count. One test is about the banner itself, whose
 * button lies where the tab bar moves afterwards.
 */
import assert from 'node:assert/strict'
import { beforeEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, type SizeName, takePicture } from './support/browser'
import { openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { arrives, becomes, letPass } from './support/waits'

/**
 * Reports grouped by their kind, such as analytics and attribution.
 */
type Measured = Readonly<Record<string, readonly { readonly event?: string }[]>>

const banner = (page: Page) => page.getByTestId('CONSENT_BANNER')

describe('measuring', () => {
  const league = useLeague()
  beforeEach(() => fetch(`${league().origin}/measurements`, { method: 'DELETE' }))

  const measured = async (): Promise<Measured> =>
    (await fetch(`${league().origin}/measurements`)).json()

  const openHome = async (size: SizeName = 'phone') => {
    const profile = await newProfile(size)
    const { page } = await openApp(profile, league().origin)
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    return { page, profile }
  }

  /** Opens two screens that analytics would count, and waits as long as a report would take. */
  const useApp = async (page: Page) => {
    await page.getByRole('button', { name: 'Settings' }).click()
    await page.getByTestId('SETTINGS_SCREEN').waitFor()
    await page.goBack()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await letPass(page, 500)
  }

  test('doesn’t happen before the user’s answer or after a refusal, which is remembered', async () => {
    const { page, profile } = await openHome()
    await banner(page).waitFor()
    await takePicture(page, 'phone-consent')
    await useApp(page)
    await page.getByRole('button', { name: 'No, thanks' }).click()
    await useApp(page)
    await page.reload()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    assert.equal(await banner(page).count(), 0)
    await useApp(page)
    // One check at the end covers all three rounds: before the answer, after the refusal and after
    // the reload. The reports of every kind are joined, so a single one of any kind fails the
    // test.
    assert.deepEqual(Object.values(await measured()).flat(), [])
    await profile.close()
  })

  test('a double tap on its answer doesn’t press the tab bar, which moves there', async () => {
    const { page, profile } = await openSignedIn(league().origin, 'phone', '/league')
    const answer = page.getByRole('button', { name: 'No, thanks' })
    await arrives(answer)
    // The place is measured once, before the taps, since the button is gone after the first. The
    // second tap then hits whatever lies there. A button at 20 with a width of 100 is tapped at
    // 70.
    const box = await answer.boundingBox()
    assert.ok(box)
    const tap = () => page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
    // Both taps are sent without waiting for the effect of the first, as in a double tap.
    await Promise.all([tap(), tap()])
    await banner(page).waitFor({ state: 'detached' })
    await letPass(page, 500)
    assert.equal(new URL(page.url()).pathname, '/league')
    await profile.close()
  })

  test('only includes what the user has agreed to', async () => {
    const { page, profile } = await openHome('tablet')
    await page.getByRole('button', { name: 'Choose' }).click()
    await takePicture(page, 'tablet-consent-choices')
    await isAccessible(page)
    await page.getByRole('switch', { name: 'Analytics' }).click()
    await page.getByRole('button', { name: 'Save' }).click()
    await banner(page).waitFor({ state: 'detached' })
    await page.reload()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    await useApp(page)
    // Gives undefined while there is no analytics group, so the check is repeated until a view has
    // been reported.
    const isMeasured = async () =>
      (await measured()).analytics?.some(({ event }) => event === 'view')
    await becomes(page, isMeasured, true)
    // Attribution was left off, so its list must exist and be empty even though analytics has
    // reports.
    assert.deepEqual((await measured()).attribution, [])
    await profile.close()
  })
})
