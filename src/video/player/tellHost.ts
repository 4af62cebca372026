import type { PlayerEvent } from '../framework/eventData'
import type { EVENTS } from '../framework/events'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import type { HostCallbacks } from './hostCallbacks'
import { nameOf } from './playlist'

export type StateChange = PlayerEvent<typeof EVENTS.FRAMEWORK.STATE_CHANGE>['data']

interface Host extends Pick<HostCallbacks, 'onStateChange' | 'onVideoChange'> {
  readonly loop?: boolean | undefined
}

/**
 * Tells the component that shows the player when another video plays and, if `loop` is false, when
 * the playlist has ended.
 */
export const tellHost = (
  { prevState, state }: StateChange,
  { loop = true, onStateChange, onVideoChange }: Host,
): void => {
  const { currentVideo, currentVideoIndex = -1, playlist = [] } = state
  if (state.endOfPlaylist && !prevState.endOfPlaylist && !loop) {
    onVideoChange?.({ currentVideoIndex: -1, playlist })
  }
  if (nameOf(currentVideo) === nameOf(prevState.currentVideo)) return
  const entry = playlist[currentVideoIndex]
  const isFirst = !prevState.currentVideo
  if (!isFirst) {
    onStateChange?.(entry ? { currentVideo: entry, currentVideoIndex, playlist } : { currentVideo })
  }
  if (!isFirst || playlist.length === 1) onVideoChange?.({ currentVideoIndex, playlist })
}

/** Fields of the player's state that other parts of the app can read in the store. */
const TOLD = [
  'adShowing',
  'currentTime',
  'duration',
  'live',
  'loading',
  'muted',
  'playing',
] as const

export const tellStore = (
  { prevState, state }: StateChange,
  store: NowPlayingStoreInstance,
): void => {
  const changed = TOLD.filter((field) => state[field] !== prevState[field])
  if (!changed.length) return
  store.updateVideoState(Object.fromEntries(changed.map((field) => [field, state[field]])))
}
