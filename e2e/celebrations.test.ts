/*
 * Turns celebrations on by a server flag, opens a league on a phone and checks that one appears,
 * is accessible and can be closed.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { leagueCards, openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'

describe('a celebration', () => {
  const league = useLeague()

  test('appears when a league is opened, and can be closed', async () => {
    // With this flag, celebrations also appear during games.
    await league().configure({ 'features.celebrations.test': 'true' })
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    await leagueCards(page).first().click()
    const celebration = page.getByTestId('CELEBRATION')
    // Which celebration appears isn't fixed, so the pattern accepts a phrase from any of several.
    await celebration.getByText(/week \d+|playoffs|bench|Shake it off/).waitFor()
    await takePicture(page, 'phone-celebration')
    await isAccessible(page)
    await celebration.getByRole('button').last().click()
    await celebration.waitFor({ state: 'detached' })
    // Playwright clicks only what nothing else covers, so this also proves that no invisible layer
    // stays behind.
    await page.getByTestId('TEAM_ROSTER_TAB').click()
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
