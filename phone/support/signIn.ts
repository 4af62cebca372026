/*
 * Signs in without running a web page: the credentials go straight to the league, and its reply
 * reaches the app as a message from the sign-in page.
 */
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Phone } from './Phone'

const ROBIN = { loginID: 'robin@league.test', password: 'touchdown' }

/** What the sign-in page sends the app when Robin signs in. */
export const signInMessage = async (league: string) => {
  const reply = await fetch(`${league}/accounts/login`, {
    body: JSON.stringify({ ...ROBIN, apiKey: LOCAL_LEAGUE.accountApiKey }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  })
  // `data` is a JSON string already, and `post` encodes the message around it again.
  const data = JSON.stringify({ reply: await reply.json(), type: 'account-signed-in' })
  return { data, url: `${league}/accounts/sign-in` }
}

/** Signs in as Robin. */
export const signIn = async (phone: Phone, league: string) => {
  await phone.press('SIGN_IN_TEXT')
  await phone.post('ACCOUNT_PAGE', await signInMessage(league))
}
