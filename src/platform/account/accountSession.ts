import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { secureStorage } from '../storage/secureStorage'

export interface AccountSession {
  readonly token: string
  /** In ms since 1970. */
  readonly expiresAt: number
}

const SESSION_KEY = 'qor.account.session'

const isSession = (value: unknown): value is AccountSession =>
  isRecord(value) && typeof value.token === 'string' && typeof value.expiresAt === 'number'

/** The user's session with the account service. */
export const accountSession = {
  async read(): Promise<AccountSession | null> {
    const session = parseJson(await secureStorage.getItem(SESSION_KEY))
    return isSession(session) ? session : null
  },

  /** Stores the session from the reply to a sign-in, and returns the account without it. */
  async keep({ sessionInfo, ...account }: Readonly<Record<string, unknown>>) {
    if (isSession(sessionInfo)) {
      await secureStorage.setItem(SESSION_KEY, JSON.stringify(sessionInfo))
    }
    return account
  },

  forget: (): Promise<void> => secureStorage.removeItem(SESSION_KEY),
}
