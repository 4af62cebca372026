import { setting } from '@/config/environment/hosts'
import { AccountFailure, NO_REPLY } from '@/platform/account/AccountFailure'
import type { ReplyRecord } from '@/util/shapeRecord'
import type { AccountModule } from './accountModule'
import { GigyaRestSDK } from './GigyaRestSDK'

const client = GigyaRestSDK.shared

const textIn = (value: unknown) => (typeof value === 'string' ? value : '')

/** Rejects with an `AccountFailure` if the service refuses or doesn't answer. */
const answered = async (asked: Promise<ReplyRecord | null>): Promise<ReplyRecord> => {
  const reply = await asked
  if (!reply) throw new AccountFailure(NO_REPLY, 'The account service gave no answer')
  if (reply.errorCode) throw new AccountFailure(String(reply.errorCode), JSON.stringify(reply))
  return reply
}

const unavailable = async (): Promise<never> => {
  throw new AccountFailure(NO_REPLY, 'Not available on a television')
}

/** Account operations, over REST, when the app itself runs on a television. */
export const televisionModule: AccountModule = {
  initSDK: (apiKey, apiDomain) =>
    client.initSDK({
      apiDomain,
      apiKey,
      apiSecret: setting('GIGYA_API_SECRET'),
      userKey: setting('GIGYA_USER_KEY'),
    }),
  isSessionValid: async () => client.uid !== '',
  clearSession: () => client.logout(),
  logout: async () => {
    await client.logout()
    return {}
  },
  login: (loginID, password) => answered(client.login(loginID, password)),
  register: (user) => answered(client.register(user)),
  finalizeRegistration: ({ regToken }) => {
    client.regToken = textIn(regToken)
    return answered(client.finalizeRegistration())
  },
  getAccount: ({ uid }) => answered(client.getAccount({ uid: textIn(uid) })),
  verifyLogin: ({ UID }) => answered(client.getAccount({ uid: textIn(UID) })),
  setAccount: (account) => answered(client.setAccount(account)),
  getConflictingAccount: async () => ({}),
  sso: unavailable,
  getAccountAdditionalData: unavailable,
  forgotPassword: unavailable,
}
