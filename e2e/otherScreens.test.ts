/*
 * Signs in once on a phone-sized page, then visits the listed addresses one after another, and
 * takes a picture and checks accessibility as soon as the expected text or button is there. The
 * complaints are compared once, after the last visit.
 */
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { isAccessible } from './support/accessibility'
import { takePicture } from './support/browser'
import { openSignedIn } from './support/signIn'
import { useLeague } from './support/useLeague'

/** Screens without a browser test of their own: their addresses, and a text or button on each. */
const SCREENS = {
  'tournament-rules': ['/home/tournament-information?siteId=45', 'The grand prize'],
  'tournament-standings': ['/home/tournament-standings?siteId=45', 'Pts For'],
  'notification-question': ['/push-notifications-opt-in', 'Stay One Step Ahead'],
  advertisement: ['/ad-interstitial?adUnitId=/home', 'Close'],
} as const

describe('other screens', () => {
  const league = useLeague()

  test('open by their addresses and are accessible', async () => {
    const { complaints, page, profile } = await openSignedIn(league().origin, 'phone')
    for (const [name, [address, text]] of Object.entries(SCREENS)) {
      await page.goto(league().origin + address)
      const button = page.getByRole('button', { name: text })
      // The same words can match several elements, and a button can match both locators. Without
      // first(), waitFor would fail on more than one match.
      await page.getByText(text).or(button).first().waitFor()
      await takePicture(page, `phone-${name}`)
      await isAccessible(page)
    }
    assert.deepEqual(complaints, [])
    await profile.close()
  })
})
