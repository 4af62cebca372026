import { QORAPIConfig } from '@/auth/QORAPIConfig'
import type { PlayerState } from '../framework/playerState'
import { UserHistory } from '../services/UserHistory'

/** How far a user has come in a long video. */
export interface HistoryEntry {
  readonly finished: boolean
  readonly id: string
  /** In seconds. */
  readonly time: number
  readonly type: string
  readonly uid: string
}

/** Every so many seconds of a video, its place is kept. */
export const HISTORY_STEP = 15

const EARLIEST = 60
const SHORTEST = 15 * 60
/** A video without known credits is over when this share of it has been seen. */
const FINISHED = 0.95

const isGame = (subType: string) => subType === 'All-22' || subType.toLowerCase().includes('game')

type Watched = Pick<PlayerState, 'currentTime' | 'currentVideo' | 'duration'>

/** What is kept of a video that is being watched; nothing of a short one or of its first minute. */
export const getHistoryEntry = (
  { currentTime, currentVideo, duration = 0 }: Watched,
  uid: string | undefined,
): HistoryEntry | undefined => {
  const { id, mcpID, mcpPlaybackId, outroStart, subType } = currentVideo ?? {}
  if (!uid || !subType || currentTime <= EARLIEST || duration < SHORTEST) return undefined
  return {
    finished: outroStart ? currentTime >= outroStart : currentTime / duration >= FINISHED,
    id: mcpPlaybackId || mcpID || id || '',
    time: Math.round(currentTime),
    type: isGame(subType) ? 'replays' : subType,
    uid,
  }
}

/** Keeps how far the user has come, for him to find it again. */
export const keepHistory = async (watched: PlayerState): Promise<void> => {
  if (!watched.currentVideo?.subType) return
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    const entry = getHistoryEntry(watched, authToken.uid)
    if (entry) await UserHistory.setHistoryEntry({ ...entry, authToken })
  } catch {
    // The next one comes within seconds.
  }
}
