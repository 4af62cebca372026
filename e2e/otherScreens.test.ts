import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { isAccessible } from './support/accessibility'
import { newProfile, openApp, takePicture } from './support/browser'
import { leagueCards, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'

/** Screens that no other test opens: the address of each, and a text or a button on it. */
const SCREENS = {
  'tournament-rules': ['/home/tournament-information?siteId=45', 'The grand prize'],
  'tournament-standings': ['/home/tournament-standings?siteId=45', 'Pts For'],
  'notification-question': ['/push-notifications-opt-in', 'Stay One Step Ahead'],
  advertisement: ['/ad-interstitial?adUnitId=/home', 'Close'],
} as const

describe('other screens', () => {
  const league = useLeague()

  test('open by their addresses and are accessible', async () => {
    const profile = await newProfile('phone')
    const { page, complaints } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    for (const [name, [address, text]] of Object.entries(SCREENS)) {
      await page.goto(league().origin + address)
      const button = page.getByRole('button', { name: text })
      await page.getByText(text).or(button).first().waitFor()
      await takePicture(page, `phone-${name}`)
      await isAccessible(page)
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
