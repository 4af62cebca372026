import assert from 'node:assert/strict'
import { afterEach, describe, test } from 'node:test'
import type { Page } from 'playwright-core'
import { LOCAL_LEAGUE } from '../src/config/environment/localLeague'
import { newProfile, openApp, takePicture } from './support/browser'
import { leagueCards, ROBIN, signIn } from './support/signIn'
import { useLeague } from './support/useLeague'

const RENEWAL = /\/identity\/v3\/token\/refresh$/

describe('a signed-in user', () => {
  // The app renews a token a minute before its end: each of these is due at once.
  const league = useLeague({ accessTokenSeconds: 60 })
  afterEach(() => league().mend())

  const openSignedIn = async () => {
    const profile = await newProfile('phone')
    const { page } = await openApp(profile, league().origin)
    await signIn(page)
    await leagueCards(page).first().waitFor()
    return page
  }

  const staysSignedIn = async (page: Page) => {
    await leagueCards(page).first().waitFor()
    assert.equal(await page.getByTestId('SIGN_IN_TEXT').count(), 0)
    assert.equal(await page.getByTestId('ACCOUNT_PAGE').count(), 0)
  }

  test('gets a new token when his has expired, and no sign-in page', async () => {
    const page = await openSignedIn()
    const renewal = page.waitForResponse(RENEWAL)
    await page.reload()
    assert.equal((await renewal).status(), 200)
    await staysSignedIn(page)
    await page.context().close()
  })

  test('stays signed in when the league was away at a restart', async () => {
    const page = await openSignedIn()
    for (const path of ['/identity/*', '/accounts/*', '/v2/*'])
      await league().fault(path, 'dropped')
    await page.reload()
    await page.getByText('Something went wrong').first().waitFor()
    await takePicture(page, 'phone-restart-without-league')

    await league().mend()
    await page.getByRole('button', { name: 'Try again' }).first().click()
    await staysSignedIn(page)
    await page.context().close()
  })

  const changePassword = async (newPassword: string) => {
    const ask = async (operation: string, body: object, session = '') => {
      const reply = await fetch(`${league().origin}/accounts/${operation}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${session}` },
        body: JSON.stringify({ apiKey: LOCAL_LEAGUE.accountApiKey, ...body }),
      })
      assert.equal(reply.status, 200)
      return reply.json()
    }
    const { email: loginID, password } = ROBIN
    const { sessionInfo } = await ask('login', { loginID, password })
    await ask('setAccount', { password, newPassword }, sessionInfo.token)
  }

  test('has to sign in again after he changed his password elsewhere', async () => {
    const page = await openSignedIn()
    await changePassword('kickoff-time')
    await page.reload()
    await page.getByTestId('SIGN_IN_TEXT').waitFor()
    assert.equal(await leagueCards(page).count(), 0)
    await takePicture(page, 'phone-signed-out-by-service')

    await signIn(page, { ...ROBIN, password: 'kickoff-time' })
    await staysSignedIn(page)
    await page.context().close()
  })
})
