import type { AuthToken } from '@/auth/authToken'
import { askGateway } from './askGateway'

const HISTORY = '/utilities/v1/history'

/** How far a user has watched a long video. */
export interface HistoryEntry {
  readonly finished: boolean
  readonly id: string
  /** In seconds. */
  readonly time: number
  readonly type: string
  readonly uid: string
}

interface Wanted extends Pick<HistoryEntry, 'uid'> {
  readonly authToken: AuthToken
  /** Also returns videos watched to the end. */
  readonly includeFinished?: boolean | undefined
  readonly limit?: number | undefined
}

/** Stores how far users have watched long videos. */
class UserHistoryService {
  /** Resolves with the service's answer, even a refusal. */
  async setHistoryEntry({
    authToken,
    finished,
    id,
    time,
    type,
    uid,
  }: HistoryEntry & { readonly authToken: AuthToken }): Promise<unknown> {
    return askGateway(authToken, HISTORY, { finished, id, time, type, uid })
  }

  /** The entries, newest first, or the service's refusal. */
  async getHistory({ authToken, includeFinished, limit, uid }: Wanted): Promise<unknown> {
    const query = String(
      new URLSearchParams({
        ...(limit !== undefined && { limit: String(limit) }),
        ...(includeFinished !== undefined && { includeFinished: String(includeFinished) }),
      }),
    )
    const user = encodeURIComponent(uid.replace(/\s/g, ''))
    return askGateway(authToken, `${HISTORY}/${user}${query && `?${query}`}`)
  }
}

export const UserHistory = new UserHistoryService()
