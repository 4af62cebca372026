import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Phone } from './Phone'

const ROBIN = { loginID: 'robin@league.test', password: 'touchdown' }

/** Signs in as Robin. Sends the app the message that the sign-in page would send. */
export const signIn = async (phone: Phone, league: string) => {
  await phone.press('SIGN_IN_TEXT')
  const reply = await fetch(`${league}/accounts/login`, {
    body: JSON.stringify({ ...ROBIN, apiKey: LOCAL_LEAGUE.accountApiKey }),
    headers: { 'Content-Type': 'application/json' },
    method: 'POST',
  })
  const data = JSON.stringify({ reply: await reply.json(), type: 'account-signed-in' })
  await phone.post('ACCOUNT_PAGE', { data, url: `${league}/accounts/sign-in` })
}
