/*
 * Answers the app's account calls. For each request, `toAccountCall` checks the app's key and
 * gathers the fields, the token and the shared services into one `AccountCall`, which the handler
 * listed for the path then receives. Handlers find a session by its token, by a signature or by a
 * registration token, or begin a new one. They refuse by throwing an `AccountError`, so a returned
 * record means success.
 */
import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { isRecord } from '@/util/values'
import { bodyOf, createFields, type Fields, readJson } from '../http/fields'
import type { Route } from '../http/routes'
import type { Signer } from '../identity/signer'
import { AccountError } from './AccountError'
import type { Accounts, NewAccount } from './accounts'
import { checkNames, checkNewAccount, checkNewPassword } from './newAccount'
import type { PasswordLinks } from './passwordLinks'
import type { Session } from './sessions'

type Members = Readonly<Record<string, unknown>>

interface AccountCall {
  readonly accounts: Accounts
  readonly passwordLinks: PasswordLinks
  readonly signer: Signer
  readonly fields: Fields
  /** One part of the account, sent as a record or as JSON text. */
  readonly part: (name: string) => Members | undefined
  /** The token of the user's session; empty if there is none. */
  readonly token: string
}

/**
 * The reply to each way of signing in: the account as `describe` gives it, plus a fresh session
 * token with its expiry.
 */
const signedIn = ({ accounts, fields }: AccountCall, session: Session) => ({
  ...accounts.describe(session, fields.maybe('include')),
  sessionInfo: accounts.sessionInfoOf(session),
})

/**
 * The account exists and has a session even when this ends in a refusal. Without
 * `finalizeRegistration`, the `unfinished` error carries a token for that session, valid for 3600
 * seconds, and `finishRegistration` trades it for the normal reply.
 */
const register = (call: AccountCall) => {
  const { accounts, fields, part, signer } = call
  const account: NewAccount = {
    email: fields.maybe('email') ?? '',
    password: fields.maybe('password') ?? '',
    profile: part('profile') ?? {},
    data: part('data') ?? {},
    subscriptions: part('subscriptions') ?? {},
  }
  // This must come before `accounts.register`, which stores what it gets without checking it.
  checkNewAccount(account, accounts)
  const created = accounts.beginSession(accounts.register(account))
  if (fields.flag('finalizeRegistration')) return signedIn(call, created)
  const regToken = signer.makeToken('registration', 3600, accounts.claimsOf(created))
  throw new AccountError('unfinished', { regToken })
}

const finishRegistration = (call: AccountCall) => {
  const claims = call.signer.readToken('registration', call.fields.text('regToken'))
  // The token can be valid although its session has ended meanwhile, so both are checked.
  const session = call.accounts.sessionBehind(claims)
  if (!session) throw new AccountError('noSession')
  return signedIn(call, session)
}

const PARTS = ['data', 'preferences', 'subscriptions'] as const

/**
 * Merges the sent parts into the account. Everything that can be refused is checked before the
 * first change, so a bad request leaves the account as it was.
 */
const changeAccount = async ({ accounts, fields, part, token }: AccountCall) => {
  const session = accounts.sessionOf(token)
  const { account } = session
  const profile = { ...account.profile, ...part('profile') }
  // Reading the parts here, not in the loop below, lets an unreadable one throw before the
  // password changes.
  const parts = PARTS.map((name) => [name, part(name)] as const)
  checkNames(profile)
  const newPassword = fields.maybe('newPassword')
  if (newPassword) {
    // The current password is needed only for a new one; other changes need just the session.
    await accounts.confirm(account, fields.maybe('password') ?? '')
    checkNewPassword(newPassword)
    accounts.changePassword(account, newPassword, session)
  }
  accounts.changeProfile(account, profile)
  // The merge is one level deep: sending `{ display: {} }` as `data` keeps `league` but replaces
  // all of `display`. A part that wasn't sent is undefined, and spreading that adds nothing.
  for (const [name, change] of parts) account[name] = { ...account[name], ...change }
  return { UID: account.person.gigyaUID }
}

/** The session of the request, which may name only its own account. */
const ownSession = ({ accounts, fields, token }: AccountCall) => {
  const session = accounts.sessionOf(token)
  const { gigyaUID } = session.account.person
  // The id may come under either spelling. Without one, the session's own id is used and the check
  // passes.
  const uid = fields.maybe('uid') ?? fields.maybe('UID') ?? gigyaUID
  if (uid !== gigyaUID) throw new AccountError('noSession')
  return session
}

/**
 * Opens a session for a signature, which the app passes to pages of the account site and to
 * televisions.
 */
const openSession = (call: AccountCall) => {
  const { accounts, fields } = call
  const [uid = '', timestamp = '', signature = ''] = [
    fields.maybe('uid'),
    fields.maybe('signatureTimestamp'),
    fields.maybe('uidSignature'),
  ]
  // Succeeds only if the id and the timestamp are the ones inside the signature.
  const from = accounts.signedSession(uid, timestamp, signature)
  // The new session belongs to the same account and is begun with the signing session as its
  // origin.
  if (from) return signedIn(call, accounts.beginSession(from.account, from))
  // Reads the signature again to tell a changed password from any other reason.
  throw accounts.refusalOf('signature', signature)
}

const deleteAccount = async ({ accounts, fields, token }: AccountCall) => {
  const { account } = accounts.sessionOf(token)
  // A session alone isn't enough to delete an account; the password must be right, too, or this
  // throws.
  await accounts.confirm(account, fields.maybe('password') ?? '')
  accounts.remove(account)
  return {}
}

export const ACCOUNT_ROUTES: readonly Route<AccountCall>[] = [
  [
    'POST',
    '/accounts/login',
    async (call) => {
      const { accounts, fields } = call
      const [email, password] = [fields.maybe('loginID') ?? '', fields.maybe('password') ?? '']
      return signedIn(call, accounts.beginSession(await accounts.signIn(email, password)))
    },
  ],
  ['POST', '/accounts/register', register],
  ['POST', '/accounts/finalizeRegistration', finishRegistration],
  [
    'POST',
    '/accounts/getAccount',
    (call) => call.accounts.describe(ownSession(call), call.fields.maybe('include')),
  ],
  ['POST', '/accounts/verifyLogin', (call) => ({ UID: ownSession(call).account.person.gigyaUID })],
  ['POST', '/accounts/setAccount', changeAccount],
  [
    'POST',
    '/accounts/getAccountAdditionalData',
    (call) => {
      const { preferences } = ownSession(call).account
      return { results: [{ preferences, privacy: preferences.privacy ?? {} }] }
    },
  ],
  [
    'POST',
    '/accounts/getConflictingAccount',
    ({ accounts, fields }) => {
      const account = accounts.byEmail(fields.maybe('loginID') ?? '')
      // Without an account for the address, `loginID` is undefined and the reply holds an empty
      // record, not an error.
      const loginID = account?.person.email
      return { conflictingAccount: loginID ? { loginID, loginProviders: ['site'] } : {} }
    },
  ],
  [
    'POST',
    '/accounts/forgotPassword',
    ({ fields, passwordLinks }) => {
      // The reply is the same whatever `send` does, so it doesn't tell whether the address has an
      // account.
      passwordLinks.send(fields.maybe('loginID') ?? '')
      return {}
    },
  ],
  [
    'POST',
    '/accounts/getPasswordLink',
    ({ fields, passwordLinks }) => ({ isUsed: passwordLinks.isUsed(fields.maybe('token') ?? '') }),
  ],
  [
    'POST',
    '/accounts/resetPassword',
    ({ fields, passwordLinks }) => {
      passwordLinks.setPassword(fields.maybe('token') ?? '', fields.maybe('newPassword') ?? '')
      return {}
    },
  ],
  ['POST', '/accounts/openSession', openSession],
  ['POST', '/accounts/deleteAccount', deleteAccount],
  [
    'POST',
    '/accounts/logout',
    ({ accounts, token }) => {
      // A token whose session has already ended is ignored, so signing out twice succeeds.
      accounts.endSession(token)
      return {}
    },
  ],
]

/**
 * Gives undefined for a part that wasn't sent, so that handlers can tell it from an empty one. The
 * text `{"a":1}` and the record itself give the same result.
 */
const partsIn = (body: Members) => (name: string) => {
  const sent = body[name]
  if (sent === undefined) return undefined
  const value = typeof sent === 'string' ? readJson(sent) : sent
  if (isRecord(value)) return value
  throw new AccountError('invalidValue', { errorDetails: `"${name}" must be a record.` })
}

/**
 * Takes the services once, and then makes a call from each request.
 */
export const toAccountCall =
  (services: Pick<AccountCall, 'accounts' | 'passwordLinks' | 'signer'>) =>
  (request: FastifyRequest): AccountCall => {
    const body = bodyOf(request)
    // Checked before anything else is read, so a wrong key gets this error whatever else is wrong.
    if (body.apiKey !== LOCAL_LEAGUE.accountApiKey) throw new AccountError('wrongKey')
    return {
      ...services,
      fields: createFields(body),
      part: partsIn(body),
      token: request.headers.authorization?.replace(/^Bearer /, '') ?? '',
    }
  }
