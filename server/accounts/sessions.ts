import { randomUUID } from 'node:crypto'
import type { Account } from './accounts'

type Claims = Readonly<Record<string, unknown>>

/**
 * One sign-in of a user. Tokens and signatures are made from it, and end with it: at a sign-out, at a
 * new password, and with the account.
 */
export interface Session {
  readonly account: Account
  /** The ids of the sessions from which this one was begun, and then its own. */
  readonly ids: readonly string[]
}

export const ownId = ({ ids }: Session) => ids.at(-1) ?? ''

/** `accounts` has the accounts by their user ids. */
export const createSessions = (accounts: ReadonlyMap<string, Account>) => {
  const ended = new Set<string>()

  return {
    /**
     * `from` is an earlier session that opens this one for the user, such as the app's for a page. When
     * it ends, this one does, too.
     */
    begin: (account: Account, from?: Session): Session => ({
      account,
      ids: [...(from?.ids ?? []), randomUUID()],
    }),

    end: (session: Session) => {
      ended.add(ownId(session))
    },

    /** What a token says about its session. */
    claimsOf: ({ account, ids }: Session) => ({
      uid: account.person.gigyaUID,
      passwordNumber: account.passwordNumber,
      sessionIds: ids,
    }),

    /** The session behind a token; undefined if it has ended. */
    behind: ({ passwordNumber, sessionIds, uid }: Claims): Session | undefined => {
      const account = accounts.get(String(uid))
      const ids = Array.isArray(sessionIds) ? sessionIds.map(String) : []
      if (!account || ids.some((id) => ended.has(id))) return undefined
      const session = { account, ids }
      const hasLasted =
        passwordNumber === account.passwordNumber || account.keptSessionIds.includes(ownId(session))
      return hasLasted ? session : undefined
    },

    /** Whether the password has changed since this token was made. */
    hasNewPassword: ({ passwordNumber, uid }: Claims) => {
      const account = accounts.get(String(uid))
      return account !== undefined && account.passwordNumber !== passwordNumber
    },
  }
}
