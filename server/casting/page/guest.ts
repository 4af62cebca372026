import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

const ask = async (operation: string, body: object, session = '') => {
  const reply = await fetch(`/accounts/${operation}`, {
    body: JSON.stringify({ apiKey: LOCAL_LEAGUE.accountApiKey, ...body }),
    headers: {
      'Content-Type': 'application/json',
      ...(session && { Authorization: `Bearer ${session}` }),
    },
    method: 'POST',
  })
  return reply.ok ? recordAt(await reply.json()) : {}
}

let session = ''

/**
 * Signs in the user whose app has connected. Resolves with their first name, or with "" if the
 * sign-in is refused.
 */
export const signInUser = async (signIn: Readonly<Record<string, unknown>>): Promise<string> => {
  const account = await ask('openSession', signIn)
  session = textOrEmpty(recordAt(account, 'sessionInfo').token)
  return textOrEmpty(recordAt(account, 'profile').firstName)
}

/** Signs the user out when their app disconnects. */
export const signOutUser = async (): Promise<void> => {
  const ended = session
  session = ''
  if (ended) await ask('logout', {}, ended)
}
