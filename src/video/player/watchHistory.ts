import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { decimal } from '@/util/conversions'
import { recordsOf } from '@/util/shapeRecord'
import { toDisplayCurrentTime } from '../framework/displayTime'
import type { PlayerState } from '../framework/playerState'
import { type HistoryEntry, UserHistory } from '../services/UserHistory'
import type { VideoItem } from '../videoItem'

/** Every so many seconds of a video, its place is kept. */
export const HISTORY_STEP = 15

const EARLIEST = 60
const SHORTEST = 15 * 60
/** A video without known credits is over when this share of it has been seen. */
const FINISHED = 0.95

/** A video goes on where it was left when that lies between these shares of it. */
const BARELY_BEGUN = 0.05
const AS_GOOD_AS_OVER = 0.95

/** By this id a video stands in the history. */
const idOf = ({ id, mcpID, mcpPlaybackId }: VideoItem) => mcpPlaybackId || mcpID || id || ''

const isGame = (subType: string) => subType === 'All-22' || subType.toLowerCase().includes('game')

type Watched = Pick<PlayerState, 'currentTime' | 'currentVideo' | 'duration'>

/** What is kept of a video that is being watched; nothing of a short one or of its first minute. */
export const getHistoryEntry = (
  { currentTime, currentVideo, duration = 0 }: Watched,
  uid: string | undefined,
): HistoryEntry | undefined => {
  const { outroStart, subType } = currentVideo ?? {}
  if (!uid || !currentVideo || !subType) return undefined
  if (currentTime <= EARLIEST || duration < SHORTEST) return undefined
  return {
    finished: outroStart ? currentTime >= outroStart : currentTime / duration >= FINISHED,
    id: idOf(currentVideo),
    time: Math.round(currentTime),
    type: isGame(subType) ? 'replays' : subType,
    uid,
  }
}

/** The next time a stream may come with other ads, or with none. */
const withoutAds = ({ duration = 0, ...watched }: PlayerState): Watched => ({
  ...watched,
  currentTime: toDisplayCurrentTime(watched),
  duration: toDisplayCurrentTime({ ...watched, currentTime: duration }),
})

/** Where videos were left since the app began, by user and video; also in their first minute. */
const leftTimes = new Map<string, number>()

const keyOf = (video: VideoItem, uid: string | undefined) => JSON.stringify([uid, idOf(video)])

/** Keeps how far the user has come, for him to find it again. */
export const keepHistory = async (state: PlayerState): Promise<void> => {
  if (!state.currentVideo?.subType) return
  const watched = withoutAds(state)
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    if (watched.currentTime > 0) {
      leftTimes.set(keyOf(state.currentVideo, authToken.uid), watched.currentTime)
    }
    const entry = getHistoryEntry(watched, authToken.uid)
    if (entry) await UserHistory.setHistoryEntry({ ...entry, authToken })
  } catch {
    // The next one comes within seconds.
  }
}

const askForTime = async (video: VideoItem, authToken: AuthToken, uid: string) => {
  const history = await UserHistory.getHistory({ authToken, uid })
  const [, entry] = recordsOf(history).find(([, { id }]) => id === idOf(video)) ?? []
  return decimal(entry?.time) ?? 0
}

/** Where the user has left a long video, in seconds; nothing for one that he has barely begun. */
export const findLeftTime = async (video: VideoItem): Promise<number | undefined> => {
  const duration = video.durationSecs || video.duration || 0
  if (!video.subType || duration < SHORTEST) return undefined
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    const { uid } = authToken
    if (!uid) return undefined
    const time = leftTimes.get(keyOf(video, uid)) ?? (await askForTime(video, authToken, uid))
    const share = time / duration
    return share >= BARELY_BEGUN && share <= AS_GOOD_AS_OVER ? time : undefined
  } catch {
    // It begins at its beginning.
    return undefined
  }
}
