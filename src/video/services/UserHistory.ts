import type { AuthToken } from '@/auth/authToken'
import type { HistoryEntry } from '../player/watchHistory'
import { askGateway } from './askGateway'

/** Keeps how far a user has come in long videos. */
class UserHistoryService {
  async setHistoryEntry({
    authToken,
    finished,
    id,
    time,
    type,
    uid,
  }: HistoryEntry & { readonly authToken: AuthToken }): Promise<void> {
    await askGateway(authToken, '/utilities/v1/history', { finished, id, time, type, uid })
  }
}

export const UserHistory = new UserHistoryService()
