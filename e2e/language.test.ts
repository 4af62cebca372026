import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { useLeague } from './support/useLeague'
import { becomes } from './support/waits'

/** Texts on home that stay in English. */
const FIXED = ['Couldn’t load news', 'MOCK DRAFTS', 'SIGN IN', 'Try Again']

const textsInView = async (page: Page) => {
  const text = await page.locator('body').innerText()
  return text.split('\n').filter((line) => /[a-z]{2}/i.test(line) && !FIXED.includes(line))
}

describe('the language', () => {
  const league = useLeague()

  test('changes at once in the settings and on home, and stays after a restart', async () => {
    // News and offers only exist in English.
    await league().fault('/content/*', 'refused')
    await league().configure({ 'features.perks.upsell': 'false' })
    const profile = await newProfile('phone')
    const { page, complaints } = await openApp(profile, league().origin)
    await page.getByRole('button', { name: 'No, thanks' }).click()
    await page.getByText('Couldn’t load news').waitFor()
    const home = await textsInView(page)
    await page.getByRole('button', { name: 'Settings' }).click()
    await page.getByTestId('SETTINGS_SCREEN').waitFor()
    const settings = await textsInView(page)
    await isAccessible(page)
    const english = new Set([...home, ...settings])
    assert.ok(english.size > 12)
    const englishInView = async () => (await textsInView(page)).filter((text) => english.has(text))
    const hasNoEnglish = () => becomes(page, englishInView, [])

    const spanish = page.getByRole('radio', { name: 'Español' })
    await page.getByText('Language').click()
    await spanish.waitFor()
    await page.goBack()
    await spanish.waitFor({ state: 'detached' })
    await page.getByText('Language').dblclick()
    await spanish.click()
    await page.getByText('Idioma').waitFor()
    await spanish.waitFor({ state: 'detached' })
    await takePicture(page, 'phone-settings-spanish')
    await hasNoEnglish()
    await page.goBack()
    await page.getByText('Únete a una liga').waitFor()
    await hasNoEnglish()

    await page.reload()
    await page.getByText('Únete a una liga').waitFor()
    await hasNoEnglish()
    assert.equal(await page.locator('html').getAttribute('lang'), 'es')
    await page.goto(`${league().origin}/home/tournament-standings`)
    await becomes(page, () => page.title(), 'Posiciones del torneo · QOR Razedod')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
