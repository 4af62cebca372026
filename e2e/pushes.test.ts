/*
 * Checks messages inside the app and tapped notifications, each on a new phone profile after a
 * sign-in. One test writes a message to the server and follows its button to a new tab, and the
 * other passes a notification's link in the app's address.
 */
import { before, describe, test } from 'node:test'
import { newProfile, openApp } from './support/browser'
import { leagueCards, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'

describe('the push service', () => {
  const league = useLeague()
  before(async () => {
    // Without consent management, all users count as having agreed.
    await league().configure({ 'features.onetrust.consent': 'false' })
  })

  test('shows a message on the screen that triggers it, and its button opens a page', async () => {
    const message = {
      id: 'lineup',
      title: 'Two of your starters rest this week',
      text: 'There is still time to change your lineup.',
      button: 'How it works',
      url: `${league().origin}/league-site/help`,
      triggers: { currentScreen: 'team' },
    }
    // Written before the app opens, so that the message is there when the team screen triggers it.
    await league().writeInAppMessage(message)
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().click()
    await page.getByText(message.title).waitFor()
    // The wait for the new tab has to begin before the click, or a tab that opens quickly would be
    // missed.
    const [help] = await Promise.all([
      profile.waitForEvent('page'),
      page.getByText(message.button).click(),
    ])
    await help.waitForURL(message.url)
    await page.getByText(message.title).waitFor({ state: 'detached' })
    await profile.close()
  })

  test('opens the screen of a tapped notification', async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    const [first] = league().leagues.all
    const notification = new URLSearchParams({
      title: 'You have an offer',
      url: `/leagues/${first?.id}/trades/1`,
    })
    // Encodes the notification a second time, which keeps its own "&" and "=" inside the single
    // link parameter.
    const link = new URLSearchParams({ link: `qorff://push/?${notification}` })
    await page.goto(`${league().origin}/?${link}`)
    await page.waitForURL('**/team/trades?leagueId=*')
    await profile.close()
  })
})
