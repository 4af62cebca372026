import type { AuthToken } from '@/auth/authToken'
import { Video } from './content/apis/VideoApi'

export interface VideoQuery {
  readonly clipType?: string | undefined
  /** The player's id in the real league's data, not in the game. */
  readonly personId?: string | undefined
  readonly season?: number | undefined
  readonly seasonType?: 'PRE' | 'REG' | 'POST' | undefined
  readonly week?: number | string | undefined
  readonly limit?: number | undefined
  readonly offset?: number | undefined
}

/** Loads a page of players' videos. */
export const readPlayerVideos = async (query: VideoQuery, authToken: AuthToken | undefined) => {
  if (authToken) return Video({ authToken }).videosGet(query)
  throw new Error('Invalid client token')
}
