/*
 * Talks to the account service: posts JSON operations, stores the session that a sign-in brings,
 * and sends its token with later requests. initSDK must come first, since it sets the address and
 * key that the requests use. Operations go through askAs, which turns a missing, unreadable or
 * refusing answer into an AccountFailure with a code. The session lives in secure storage and is
 * read anew before an operation is sent.
 */
import { isRecord } from '@/util/values'
import { httpRequest, NETWORK_FAILURE } from '../network/http'
import { serverOrigin } from '../network/server'
import { AccountFailure, NO_REPLY } from './AccountFailure'
import { ACCOUNT_CHANGES } from './accountChanges'
import { type AccountSession, accountSession } from './accountSession'
import { signInOnPage } from './accountSignIn'

type Members = Readonly<Record<string, unknown>>

const BROKEN_REPLY = '500001'

const site = { apiKey: '', origin: '' }

const readReply = (text: string): Members => {
  try {
    const reply: unknown = JSON.parse(text)
    if (isRecord(reply)) return reply
  } catch {
    throw new AccountFailure(BROKEN_REPLY, 'The account service gave no readable answer')
  }
  // Stands outside the try, whose catch would otherwise replace it with the error for unreadable
  // JSON.
  throw new AccountFailure(BROKEN_REPLY, 'The account service gave no answer')
}

const askAs = async (
  session: AccountSession | null,
  operation: string,
  members: Members,
): Promise<Members> => {
  // apiKey comes last in the body, so members can't replace it. A null session spreads to nothing
  // and leaves the Authorization header out.
  const reply = await httpRequest(`${site.origin}/accounts/${operation}`, {
    isChange: ACCOUNT_CHANGES.includes(operation),
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(session && { Authorization: `Bearer ${session.token}` }),
    },
    body: JSON.stringify({ ...members, apiKey: site.apiKey }),
  }).catch(() => {
    throw new AccountFailure(NO_REPLY, NETWORK_FAILURE)
  })
  const text = await reply.text()
  // Read before the status is looked at, so a 502 with '<html>' gives 500001. A 403 with errorCode
  // 403042 gives '403042', with the whole answer as the message.
  const answer = readReply(text)
  if (reply.status === 200) return answer
  throw new AccountFailure(String(answer.errorCode ?? BROKEN_REPLY), text)
}

const ask = async (operation: string, members: Members) =>
  askAs(await accountSession.read(), operation, members)

/**
 * keep runs only after a 200 answer, so a failed sign-in leaves an earlier session in place.
 */
const askAndSignIn = async (operation: string, members: Members) =>
  accountSession.keep(await ask(operation, members))

/** Sets the account site's address. Only `serverOrigin()`, which can be local, may lack https. */
export const initSDK = async (apiKey: string, apiDomain: string, _cname: string) => {
  const league = serverOrigin()
  site.apiKey = apiKey
  // host includes the port, so 'league.test:4100' matches only a league server on that port, whose
  // address is then used as it is. Another domain gets https, and origin drops any path after it.
  site.origin = new URL(league).host === apiDomain ? league : new URL(`https://${apiDomain}`).origin
}

export const isSessionValid = async (): Promise<boolean> => {
  const session = await accountSession.read()
  return session !== null && Date.now() < session.expiresAt
}

/** Forgets the session on this device only. */
export const clearSession = () => accountSession.forget()

export const logout = async (): Promise<Members> => {
  const session = await accountSession.read()
  if (!session) return {}
  // Removed first, because the service can answer after the next user has signed in.
  await accountSession.forget()
  // Uses the session read above, as ask would find none in storage by now.
  return askAs(session, 'logout', {})
}

/** Opens the account site's sign-in page. Rejects with 200001 if the user closes it. */
export const sso = async (params: Members) =>
  accountSession.keep(await signInOnPage(site.origin, { gig_apiKey: site.apiKey, ...params }))

export const login = (loginID: string, password: string, params: Members) =>
  askAndSignIn('login', { ...params, loginID, password })

export const register = (email: string, password: string, params: Members) =>
  askAndSignIn('register', { ...params, email, password })

export const finalizeRegistration = (params: Members) =>
  askAndSignIn('finalizeRegistration', params)

export const getAccount = (params: Members) => ask('getAccount', params)

export const verifyLogin = (params: Members) => ask('verifyLogin', params)

export const getConflictingAccount = (params: Members) => ask('getConflictingAccount', params)

export const getAccountAdditionalData = (params: Members) => ask('getAccountAdditionalData', params)

export const setAccount = (params: Members) => ask('setAccount', params)

export const forgotPassword = (params: Members) => ask('forgotPassword', params)
