import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { decimal } from '@/util/conversions'
import { recordAt, recordsOf } from '@/util/shapeRecord'
import { toDisplayCurrentTime } from '../framework/displayTime'
import type { PlayerState } from '../framework/playerState'
import { type HistoryEntry, UserHistory } from '../services/UserHistory'
import type { VideoItem } from '../videoItem'
import { unsentHistory } from './unsentHistory'

/** In seconds. The current time is saved at each multiple of this. */
export const HISTORY_STEP = 15

const EARLIEST = 60
const SHORTEST = 15 * 60
/** Without known credits, a video counts as finished after this share of its length. */
const FINISHED = 0.95

/** A video continues where the user left it only between these shares of its length. */
const BARELY_BEGUN = 0.05
const AS_GOOD_AS_OVER = 0.95

/** The video's id in the history. */
const idOf = ({ id, mcpID, mcpPlaybackId }: VideoItem) => mcpPlaybackId || mcpID || id || ''

const isGame = (subType: string) => subType === 'All-22' || subType.toLowerCase().includes('game')

type Watched = Pick<PlayerState, 'currentTime' | 'currentVideo' | 'duration'>

/**
 * The history entry of a video; `undefined` in its first minute, for videos under 15 minutes, and
 * without a user or `subType`.
 */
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

/** Times are saved without ads, since the stream can have other ads next time. */
const withoutAds = ({ duration = 0, ...watched }: PlayerState): Watched => ({
  ...watched,
  currentTime: toDisplayCurrentTime(watched),
  duration: toDisplayCurrentTime({ ...watched, currentTime: duration }),
})

/**
 * Where the user left each video since the app started, by user and video. Unlike the history, it
 * includes the first minute.
 */
const leftTimes = new Map<string, number>()

const keyOf = (video: VideoItem, uid: string | undefined) => JSON.stringify([uid, idOf(video)])

/** Sends the signed-in user's first unsent entry. Resolves with false if there is none. */
const sendNextEntry = async (): Promise<boolean> => {
  const authToken = await QORAPIConfig.getAuthToken()
  // Entries of other users wait until these sign in again.
  const entry = unsentHistory.get().find(({ uid }) => uid === authToken.uid)
  if (!entry) return false
  const { errorCode } = recordAt(await UserHistory.setHistoryEntry({ ...entry, authToken }))
  // After a sign-out, the entry waits until the user signs in again.
  if (errorCode === 401 || Number(errorCode) >= 500) throw new Error('The entry isn’t saved yet')
  unsentHistory.remove(entry)
  return true
}

let isSending = false
let nextTry: ReturnType<typeof setTimeout> | undefined

/** Sends what the history service hasn't received yet, and tries again until it has. */
const sendHistory = async (): Promise<void> => {
  if (isSending || !unsentHistory.get().length) return
  isSending = true
  clearTimeout(nextTry)
  try {
    while (await sendNextEntry());
  } catch {
    nextTry = setTimeout(sendHistory, HISTORY_STEP * 1000)
  } finally {
    isSending = false
  }
}

/** Saves how far the user has watched. `uid` is their account id, if they are signed in. */
export const keepHistory = (state: PlayerState, uid: string | undefined): void => {
  if (!state.currentVideo?.subType) return
  const watched = withoutAds(state)
  if (watched.currentTime > 0) {
    leftTimes.set(keyOf(state.currentVideo, uid), watched.currentTime)
  }
  const entry = getHistoryEntry(watched, uid)
  if (!entry) return
  unsentHistory.add(entry)
  sendHistory()
}

const askForTime = async (video: VideoItem, authToken: AuthToken, uid: string) => {
  const history = await UserHistory.getHistory({ authToken, uid })
  const [, entry] = recordsOf(history).find(([, { id }]) => id === idOf(video)) ?? []
  return decimal(entry?.time) ?? 0
}

/** Where the user left a long video, in seconds; `undefined` close to its start or end. */
export const findLeftTime = async (video: VideoItem): Promise<number | undefined> => {
  const duration = video.durationSecs || video.duration || 0
  if (!video.subType || duration < SHORTEST) return undefined
  try {
    const authToken = await QORAPIConfig.getAuthToken()
    const { uid } = authToken
    if (!uid) return undefined
    const unsent = unsentHistory
      .get()
      .find((entry) => entry.uid === uid && entry.id === idOf(video))
    const known = leftTimes.get(keyOf(video, uid)) ?? unsent?.time
    const time = known ?? (await askForTime(video, authToken, uid))
    const share = time / duration
    return share >= BARELY_BEGUN && share <= AS_GOOD_AS_OVER ? time : undefined
  } catch {
    // If this fails, the video starts at the beginning.
    return undefined
  }
}

// This file loads soon after each start of the app, which may find what the last run couldn't send.
sendHistory()
// Each sign-in registers the user's tokens.
QORAPIConfig.onUpdated(sendHistory)
