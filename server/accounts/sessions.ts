import { randomUUID } from 'node:crypto'
import type { Account } from './accounts'
import type { Endings } from './endings'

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
export const createSessions = (accounts: ReadonlyMap<string, Account>, endings: Endings) => {
  const timesEnded = (id: unknown) => endings.of(String(id)).times

  /** Whether the user's sessions have all ended since this token was made, except for kept ones. */
  const isOutdated = ({ timesEnded: times, uid }: Claims) => times !== timesEnded(uid)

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
      endings.add(ownId(session))
    },

    /** Ends all sessions of an account, except for `kept` and those that it came from. */
    endAll: ({ person }: Account, kept?: Session) => {
      endings.add(person.gigyaUID, kept?.ids)
    },

    /** What a token says about its session. */
    claimsOf: ({ account, ids }: Session) => ({
      uid: account.person.gigyaUID,
      timesEnded: timesEnded(account.person.gigyaUID),
      sessionIds: ids,
    }),

    /** The session behind a token; undefined if it has ended. */
    behind: (claims: Claims): Session | undefined => {
      const { sessionIds, uid } = claims
      const account = accounts.get(String(uid))
      const ids = Array.isArray(sessionIds) ? sessionIds.map(String) : []
      if (!account || ids.some((id) => timesEnded(id) > 0)) return undefined
      const session = { account, ids }
      const hasLasted =
        !isOutdated(claims) || endings.of(String(uid)).keptIds.includes(ownId(session))
      return hasLasted ? session : undefined
    },

    isOutdated,

    /**
     * Whether the user can sign in with a newer password than when this token was made. After a
     * restart of the league, they can't: the new password is lost.
     */
    hasNewPassword: (claims: Claims) =>
      accounts.get(String(claims.uid))?.formerPassword !== undefined && isOutdated(claims),
  }
}
