import { AccountFailure } from '@/platform/account/AccountFailure'
import { isTelevision } from '@/platform/system/device'
import { pause } from '@/util/coordination'
import { type ReplyRecord, valueAt } from '@/util/shapeRecord'
import { ACCOUNT_PARTS } from './accountConstants'
import {
  type FieldErrors,
  parseChangePasswordError,
  parseCreateAccountError,
  parseForgotPasswordError,
  parseLoginError,
  parseUpdateUserError,
} from './accountErrors'
import { sdkModule } from './accountModule'
import type { NewUser } from './newAccount'

type Params = Readonly<Record<string, unknown>>

/** A failed account operation, with messages for a form and its fields. */
export class AccountOperationError extends Error {
  constructor(
    readonly errors: FieldErrors,
    readonly _originalError: AccountFailure,
  ) {
    super(`The account service answered with code ${_originalError.code}`)
  }
}

const CONSENT_PAUSE = 6000

let accounts = sdkModule

let begin: (start: Promise<unknown>) => void
let isInitialized = new Promise<unknown>((resolve) => {
  begin = resolve
})

const ask = async (
  operation: () => Promise<ReplyRecord>,
  parseError: (error: AccountFailure) => FieldErrors,
) => {
  await isInitialized
  try {
    return await operation()
  } catch (error) {
    if (error instanceof AccountFailure) throw new AccountOperationError(parseError(error), error)
    throw error
  }
}

const isConsentShown = (reply: ReplyRecord) => {
  const [first] = Array.isArray(reply.results) ? reply.results : []
  const isGranted = (kind: string, document: string) =>
    valueAt(first, kind, document, 'isConsentGranted') === true
  return (
    isGranted('preferences', 'qortermsofservice2023') ||
    isGranted('privacy', 'qorprivacypolicy2023')
  )
}

const ENCODED = ['data', 'profile', 'preferences', 'subscriptions']

const encodeParts = (record: Params) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      ENCODED.includes(name) ? JSON.stringify(value) : value,
    ]),
  )

const waitFor = (start: Promise<unknown>) => {
  begin(start)
  isInitialized = start
  return start
}

// The REST module loads on demand, since only televisions need it.
const chooseModule = async () => {
  if (!isTelevision) return
  accounts = (await import('./televisionAccountModule')).televisionModule
}

const start = async (apiKey: string, apiDomain: string, cname: string) => {
  await chooseModule()
  await accounts.initSDK(apiKey, apiDomain, cname)
}

/** The account service. Its methods wait until it has started. */
export const Gigya = {
  /** Chooses `sdkModule` or, on a television, the service's REST methods. */
  setGigyaModule: chooseModule,

  /** Starts the service. Can be called again after a failure. */
  init: (apiKey: string, apiDomain: string, cname: string) =>
    waitFor(start(apiKey, apiDomain, cname)),

  /** Unblocks the methods if the service needs no start. */
  initDefault: () => waitFor(chooseModule()),

  isSessionValid: async () => {
    await isInitialized
    return accounts.isSessionValid()
  },

  login: (loginId: string, password: string, params: Params, include = ACCOUNT_PARTS) =>
    ask(async () => {
      await accounts.clearSession()
      return accounts.login(loginId, password, { ...params, include })
    }, parseLoginError),

  /** Opens the service's own sign-in page. */
  sso: (params: Params = {}) =>
    ask(async () => {
      await accounts.clearSession()
      return accounts.sso(params)
    }, parseLoginError),

  getConflictingAccount: async (params: Params) => {
    const reply = await ask(() => accounts.getConflictingAccount(params), parseLoginError)
    return {
      loginId: valueAt(reply, 'conflictingAccount', 'loginID'),
      loginProviders: valueAt(reply, 'conflictingAccount', 'loginProviders'),
    }
  },

  logout: async () => {
    await isInitialized
    return accounts.logout()
  },

  register: (user: NewUser, include?: string) =>
    ask(() => accounts.register(user, include), parseCreateAccountError),

  finalizeRegistration: (regToken: string, include?: string) =>
    ask(
      () => accounts.finalizeRegistration({ regToken, ...(include && { include }) }),
      parseUpdateUserError,
    ),

  getAccount: (params: Params = {}) => ask(() => accounts.getAccount(params), parseUpdateUserError),

  /** Rejects if the account's session has ended, or if the service can't be reached. */
  verifyLogin: (params: Params = {}) =>
    ask(() => accounts.verifyLogin(params), parseUpdateUserError),

  /** Loads the account's consents. New ones appear after some seconds, so it tries again. */
  getAccountAdditionalData: async (params: Params = {}, tries = 2) => {
    let reply: ReplyRecord | null = null
    for (let attempt = 0; attempt < tries; attempt += 1) {
      if (attempt > 0) await pause(CONSENT_PAUSE)
      reply = await ask(() => accounts.getAccountAdditionalData(params), parseUpdateUserError)
      if (isConsentShown(reply)) break
    }
    return reply
  },

  /** During an unfinished registration, all error codes but 403007 resolve with null. */
  setAccount: async ({ UID, uid = UID, ...record }: Params, encode = true) => {
    try {
      return await ask(
        () => accounts.setAccount({ ...(encode ? encodeParts(record) : record), uid }),
        parseUpdateUserError,
      )
    } catch (error) {
      const isDropped =
        record.regToken &&
        error instanceof AccountOperationError &&
        Number(error._originalError.code) !== 403007
      if (isDropped) return null
      throw error
    }
  },

  changePassword: (params: Params) =>
    ask(() => accounts.setAccount(params), parseChangePasswordError),

  forgotPassword: (params: Params) =>
    ask(() => accounts.forgotPassword(params), parseForgotPasswordError),
}
