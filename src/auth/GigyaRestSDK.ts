import { AccountFailure, NO_REPLY } from '@/platform/account/AccountFailure'
import { httpRequest } from '@/platform/network/http'
import type { ReplyRecord } from '@/util/shapeRecord'
import { doesExist, isRecord } from '@/util/values'
import { ACCOUNT_PARTS, INCLUDE, newAccountSubscriptions } from './accountConstants'
import { type NewUser, profileText } from './newAccount'

type Fields = Readonly<Record<string, unknown>>
type Reply = ReplyRecord | null

interface Request {
  /** Part of the account service, such as "accounts". */
  readonly service?: string
  readonly query?: Fields
  readonly body?: Fields
  readonly contentType?: string
}

interface Site {
  readonly apiDomain?: string
  readonly apiKey?: string
  readonly apiSecret?: string
  readonly userKey?: string
}

interface UIDSignature {
  readonly uid?: string
  readonly uidSignature?: string
  readonly signatureTimestamp?: number | string
}

const PLAIN_FORM = 'application/x-www-form-urlencoded'
const FORM = `${PLAIN_FORM};charset=UTF-8`

export const formatBody = (fields: Fields): string =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&')

/** Unlike a body, a query leaves out missing values, and booleans are 1 and 0. */
const formatQuery = (fields: Fields) =>
  formatBody(
    Object.fromEntries(
      Object.entries(fields)
        .filter(([, value]) => doesExist(value))
        .map(([name, value]) => [name, typeof value === 'boolean' ? Number(value) : value]),
    ),
  )

// Methods of `accountSdk` without a REST counterpart.
const unanswered = async () => undefined

/**
 * The account service's REST methods, for televisions, where its SDK doesn't run. A refusal
 * resolves with the reply and its `errorCode`, an unreadable reply with null.
 */
export class GigyaRestSDK {
  static readonly shared = new GigyaRestSDK()

  apiDomain = ''
  apiKey = ''
  apiSecret = ''
  userKey = ''
  /** Id of the signed-in user. */
  uid = ''
  /** Token of the unfinished registration, for `finalizeRegistration`. */
  regToken = ''

  async initSDK({ apiDomain = '', apiKey = '', apiSecret = '', userKey = '' }: Site) {
    Object.assign(this, { apiDomain, apiKey, apiSecret, userKey })
  }

  async login(loginID: string, password: string): Promise<Reply> {
    const body = { ...this.keys(), include: ACCOUNT_PARTS, loginID, password }
    return this.signedIn(await this.post('accounts.login', { body }))
  }

  async getAccount({ uid }: { readonly uid?: string } = {}): Promise<Reply> {
    const UID = this.uid || uid
    if (!UID) return null
    const body = { UID, include: `${ACCOUNT_PARTS},${INCLUDE.PREFERENCES}` }
    return this.post('accounts.getAccountInfo', { query: this.keys(), body })
  }

  async setAccount(account: Fields): Promise<Reply> {
    const UID = this.uid || account.uid
    if (!UID) return null
    const { apiKey, secret, userKey } = this.keys()
    const data =
      typeof account.data === 'string' ? account.data : JSON.stringify(account.data ?? {})
    const query = { ...account, apiKey, data, secret, UID, userKey }
    return this.post('accounts.setAccountInfo', { query })
  }

  initRegistration(): Promise<Reply> {
    const request = { body: this.keys(), contentType: PLAIN_FORM }
    return this.post('accounts.initRegistration', request)
  }

  async register(user: NewUser): Promise<Reply> {
    const registration = await this.initRegistration()
    if (!registration) throw new AccountFailure(NO_REPLY, 'No registration could be opened')
    if (!registration.regToken) return registration
    const body = {
      ...this.keys(),
      regToken: registration.regToken,
      email: user.email,
      password: user.password,
      profile: profileText(user),
      finalizeRegistration: true,
      subscriptions: JSON.stringify(newAccountSubscriptions(user.optIn)),
    }
    return this.post('accounts.register', { body, contentType: PLAIN_FORM })
  }

  async finalizeRegistration(): Promise<Reply> {
    const request = { query: { regToken: this.regToken }, contentType: 'application/json' }
    return this.signedIn(await this.post('accounts.finalizeRegistration', request))
  }

  async exchangeUIDSignature(signature: UIDSignature): Promise<Reply> {
    const { uid: UID, uidSignature: UIDSignature, signatureTimestamp } = signature
    if (!UID || !UIDSignature || !signatureTimestamp) return null
    const { apiKey, secret, userKey } = this.keys()
    const body = { apiKey, secret, signatureTimestamp, UID, UIDSignature, userKey }
    return this.post('accounts.exchangeUIDSignature', { query: this.keys(), body })
  }

  store(type: string, oid: string, UID: string, data: string): Promise<Reply> {
    const body = { data, type, oid, UID }
    return this.post('ds.store', { service: 'ds', query: this.keys(), body })
  }

  async logout() {
    this.uid = ''
  }

  isSessionValid = unanswered
  clearSession = unanswered
  getConflictingAccount = unanswered
  forgotPassword = unanswered

  private keys() {
    return { apiKey: this.apiKey, secret: this.apiSecret, userKey: this.userKey }
  }

  private signedIn(reply: Reply) {
    if (typeof reply?.UID === 'string' && reply.UID) this.uid = reply.UID
    return reply
  }

  private async post(method: string, request: Request): Promise<Reply> {
    const { service = 'accounts', query = {}, body, contentType = FORM } = request
    const parameters = [`apiKey=${this.apiKey}`, formatQuery(query)].filter(Boolean).join('&')
    try {
      const reply = await httpRequest(
        `https://${service}.${this.apiDomain}/${method}?${parameters}`,
        {
          method: 'POST',
          headers: { 'Content-Type': contentType },
          body: body && formatBody(body),
        },
      )
      const answer = await reply.json()
      return isRecord(answer) ? answer : null
    } catch {
      return null
    }
  }
}
