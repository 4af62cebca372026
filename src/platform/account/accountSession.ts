import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { secureStorage } from '../storage/secureStorage'

export interface AccountSession {
  readonly token: string
  /** In milliseconds since 1970. */
  readonly expiresAt: number
}

const SESSION_KEY = 'qor.account.session'

const isSession = (value: unknown): value is AccountSession =>
  isRecord(value) && typeof value.token === 'string' && typeof value.expiresAt === 'number'

/** The session that the account service opened for this device's user. */
export const accountSession = {
  async read(): Promise<AccountSession | null> {
    const session = parseJson(await secureStorage.getItem(SESSION_KEY))
    return isSession(session) ? session : null
  },

  /** Keeps the session of a sign-in's reply, and gives back the account without it. */
  async keep({ sessionInfo, ...account }: Readonly<Record<string, unknown>>) {
    if (isSession(sessionInfo)) {
      await secureStorage.setItem(SESSION_KEY, JSON.stringify(sessionInfo))
    }
    return account
  },

  forget: (): Promise<void> => secureStorage.removeItem(SESSION_KEY),
}
