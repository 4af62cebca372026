import type { FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { isRecord } from '@/util/values'
import { bodyOf, createFields, type Fields, readJson } from '../http/fields'
import type { Route } from '../http/routes'
import type { Signer } from '../identity/signer'
import { AccountError } from './AccountError'
import type { Account, Accounts, NewAccount } from './accounts'
import { checkNames, checkNewAccount, checkNewPassword } from './newAccount'
import type { PasswordLinks } from './passwordLinks'

type Members = Readonly<Record<string, unknown>>

interface AccountCall {
  readonly accounts: Accounts
  readonly passwordLinks: PasswordLinks
  readonly signer: Signer
  readonly fields: Fields
  /** One part of the account, sent as a record or as JSON text. */
  readonly part: (name: string) => Members | undefined
  readonly session: string
}

const signedIn = ({ accounts, fields }: AccountCall, account: Account) => ({
  ...accounts.describe(account, fields.maybe('include')),
  sessionInfo: accounts.openSession(account),
})

const register = (call: AccountCall) => {
  const { accounts, fields, part, signer } = call
  const account: NewAccount = {
    email: fields.maybe('email') ?? '',
    password: fields.maybe('password') ?? '',
    profile: part('profile') ?? {},
    data: part('data') ?? {},
    subscriptions: part('subscriptions') ?? {},
  }
  checkNewAccount(account, accounts)
  const created = accounts.register(account)
  if (fields.flag('finalizeRegistration')) return signedIn(call, created)
  const regToken = signer.makeToken('registration', 3600, { uid: created.person.gigyaUID })
  throw new AccountError('unfinished', { regToken })
}

const finishRegistration = (call: AccountCall) => {
  const { uid } = call.signer.readToken('registration', call.fields.text('regToken'))
  const account = call.accounts.byId(String(uid))
  if (!account) throw new AccountError('noSession')
  return signedIn(call, account)
}

const PARTS = ['data', 'preferences', 'subscriptions'] as const

const changeAccount = async ({ accounts, fields, part, session }: AccountCall) => {
  const account = accounts.accountOf(session)
  const profile = { ...account.profile, ...part('profile') }
  const parts = PARTS.map((name) => [name, part(name)] as const)
  checkNames(profile)
  const newPassword = fields.maybe('newPassword')
  if (newPassword) {
    await accounts.signIn(account.person.email, fields.maybe('password') ?? '')
    checkNewPassword(newPassword)
    accounts.changePassword(account, newPassword)
  }
  accounts.changeProfile(account, profile)
  for (const [name, change] of parts) account[name] = { ...account[name], ...change }
  return { UID: account.person.gigyaUID }
}

const ownAccount = ({ accounts, fields, session }: AccountCall) => {
  const account = accounts.accountOf(session)
  const uid = fields.maybe('uid') ?? fields.maybe('UID') ?? account.person.gigyaUID
  if (uid !== account.person.gigyaUID) throw new AccountError('noSession')
  return account
}

/**
 * Opens a session for a signature, which the app passes to pages of the account site and to
 * televisions.
 */
const openSession = (call: AccountCall) => {
  const { accounts, fields } = call
  const uid = fields.maybe('uid') ?? ''
  const timestamp = fields.maybe('signatureTimestamp') ?? ''
  const isProven = accounts.isSignature(uid, timestamp, fields.maybe('uidSignature') ?? '')
  const account = isProven ? accounts.byId(uid) : undefined
  if (account) return signedIn(call, account)
  throw new AccountError('noSession')
}

const deleteAccount = async ({ accounts, fields, session }: AccountCall) => {
  const { person } = accounts.accountOf(session)
  accounts.remove(await accounts.signIn(person.email, fields.maybe('password') ?? ''))
  return {}
}

export const ACCOUNT_ROUTES: readonly Route<AccountCall>[] = [
  [
    'POST',
    '/accounts/login',
    async (call) => {
      const { accounts, fields } = call
      const [email, password] = [fields.maybe('loginID') ?? '', fields.maybe('password') ?? '']
      return signedIn(call, await accounts.signIn(email, password))
    },
  ],
  ['POST', '/accounts/register', register],
  ['POST', '/accounts/finalizeRegistration', finishRegistration],
  [
    'POST',
    '/accounts/getAccount',
    (call) => call.accounts.describe(ownAccount(call), call.fields.maybe('include')),
  ],
  ['POST', '/accounts/verifyLogin', (call) => ({ UID: ownAccount(call).person.gigyaUID })],
  ['POST', '/accounts/setAccount', changeAccount],
  [
    'POST',
    '/accounts/getAccountAdditionalData',
    (call) => {
      const { preferences } = ownAccount(call)
      return { results: [{ preferences, privacy: preferences.privacy ?? {} }] }
    },
  ],
  [
    'POST',
    '/accounts/getConflictingAccount',
    ({ accounts, fields }) => {
      const account = accounts.byEmail(fields.maybe('loginID') ?? '')
      const loginID = account?.person.email
      return { conflictingAccount: loginID ? { loginID, loginProviders: ['site'] } : {} }
    },
  ],
  [
    'POST',
    '/accounts/forgotPassword',
    ({ fields, passwordLinks }) => {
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
    ({ accounts, session }) => {
      accounts.endSession(session)
      return {}
    },
  ],
]

const partsIn = (body: Members) => (name: string) => {
  const sent = body[name]
  if (sent === undefined) return undefined
  const value = typeof sent === 'string' ? readJson(sent) : sent
  if (isRecord(value)) return value
  throw new AccountError('invalidValue', { errorDetails: `"${name}" must be a record.` })
}

export const toAccountCall =
  (services: Pick<AccountCall, 'accounts' | 'passwordLinks' | 'signer'>) =>
  (request: FastifyRequest): AccountCall => {
    const body = bodyOf(request)
    if (body.apiKey !== LOCAL_LEAGUE.accountApiKey) throw new AccountError('wrongKey')
    return {
      ...services,
      fields: createFields(body),
      part: partsIn(body),
      session: request.headers.authorization?.replace(/^Bearer /, '') ?? '',
    }
  }
