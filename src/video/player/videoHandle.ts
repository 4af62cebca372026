import type { EventEmitter } from '../framework/EventEmitter'
import type { PlayerShell } from './PlayerShell'

/** Lets the component that shows a player control it. Times are in seconds. */
export interface VideoHandle {
  /** The player's events; missing before the player exists, and after an error. */
  readonly eventEmitter: EventEmitter | undefined
  /** Whether the video is live. */
  readonly liveConfig: boolean
  readonly close: () => void
  readonly mute: () => void
  readonly pause: () => void
  readonly replay: (forceReload?: boolean) => void
  readonly resume: () => void
  readonly seek: (time: number) => void
  readonly seekBy: (distance: number) => void
  readonly setPlaybackRate: (rate: number) => void
  readonly skip: (forward: boolean) => void
  readonly unmute: () => void
}

export const createVideoHandle = (shell: PlayerShell): VideoHandle => ({
  get eventEmitter() {
    return shell.playback?.eventEmitter
  },
  get liveConfig() {
    return shell.isLive()
  },
  close: () => shell.close(),
  mute: () => shell.host.mute(),
  pause: () => shell.host.pause(),
  replay: (forceReload) => shell.replay(forceReload),
  resume: () => shell.host.resume(),
  seek: (time) => shell.playback?.seek(time),
  seekBy: (distance) => shell.playback?.seekBy(distance),
  setPlaybackRate: (rate) => shell.playback?.setPlaybackRate(rate),
  skip: (forward) => shell.playback?.skip(forward),
  unmute: () => shell.host.unmute(),
})
