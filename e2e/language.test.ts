/*
 * Checks that a new language reaches each text and not just the screen where it was chosen. The
 * first test collects the lines that home and the settings show in English, switches to Spanish
 * and then expects none of them to be left, also after a reload. The second test does the switch
 * from inside an open league and looks at the kickoff times in its tabs. Both read the screen
 * through textsInView, so they need no list of translations.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'
import { becomes, goOnBy } from './support/waits'
import { allowLocation } from './support/watching'

/** Texts on home that stay in English. */
const FIXED = ['Couldn’t load news', 'MOCK DRAFTS', 'SIGN IN', 'Try Again']

/**
 * Keeps only lines with two letters in a row, because figures such as "12-3" look the same in both
 * languages. An entry in FIXED is left out only if it is the whole line.
 */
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
    // Makes sure that enough text was collected. With an empty set, the checks below would pass
    // without testing anything.
    assert.ok(english.size > 12)
    // A line that is spelled alike in both languages would count as English left over, so such a
    // line belongs in FIXED.
    const englishInView = async () => (await textsInView(page)).filter((text) => english.has(text))
    const hasNoEnglish = () => becomes(page, englishInView, [])

    const spanish = page.getByRole('radio', { name: 'Español' })
    await page.getByText('Language').click()
    await spanish.waitFor()
    // Going back closes only the list of languages; the settings stay open beneath it.
    await page.goBack()
    await spanish.waitFor({ state: 'detached' })
    // Two quick clicks must open the list only once. A second list would make the option ambiguous
    // for the next click, or leave one behind after the choice.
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
    // Opens an inner page directly by its address, to see that its title is translated without
    // passing through home.
    await page.goto(`${league().origin}/home/tournament-standings`)
    await becomes(page, () => page.title(), 'Posiciones del torneo · QOR Razedod')
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})

describe('the language of an open league', () => {
  // All games of the week are still to come.
  const league = useLeague({ seasonStart: { day: 'Tuesday', time: '20:00', week: 1 } })

  test('changes in every tab that shows kickoffs', async () => {
    const { page, complaints, profile } = await openSignedIn(league().origin, 'phone')
    await allowLocation(profile)
    await page.getByRole('button', { name: 'No, thanks' }).click()
    await leagueCards(page).first().click()
    // Several visible buttons can have the same name, so this takes the last one in the document.
    const button = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last()

    /** Waits until each tab shows kickoffs, all of them in this language. */
    const hasKickoffs = async (own: RegExp, others: RegExp) => {
      for (const tab of ['TEAM_ROSTER_TAB', 'MATCHUP_TAB', 'ADD_PLAYERS_TAB']) {
        await page.getByTestId(tab).click()
        const readLanguages = async () => {
          const texts = await textsInView(page)
          // Gives a pair: whether any line is in the wanted language, and whether any is in the
          // other one. A tab that has changed only in part gives [true, true], so the wait goes on
          // until it is [true, false].
          return [own, others].map((days) => texts.some((text) => days.test(text)))
        }
        await becomes(page, readLanguages, [true, false])
      }
    }
    // The league's clock differs from the browser's, so games can be on any day.
    const english = /^(Mon|Tue|Wed|Thu|Fri|Sat|Sun) \d/
    const spanish = /^(lun|mar|mié|jue|vie|sáb|dom) \d/

    await hasKickoffs(english, spanish)
    // The settings are opened two screens above the league. Going back twice returns to tabs that
    // were already drawn in English, without a reload, and they have to change as well.
    await goOnBy(button('Watch Live Games'))
    await goOnBy(button('Settings'))
    await page.getByText('Language').click()
    await page.getByRole('radio', { name: 'Español' }).click()
    await page.getByText('Idioma').waitFor()
    await page.goBack()
    await page.getByTestId('SETTINGS_SCREEN').waitFor({ state: 'detached' })
    await page.goBack()
    await hasKickoffs(spanish, english)
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
