import { EVENTS } from '../framework/events'
import type { Playback } from '../framework/Playback'
import type { DockCommand } from '../nowPlaying/NowPlayingStore'

const { MUTE, PAUSE, RESUME, SEEK_BY, UNMUTE } = EVENTS.CONTROLS

type Obey = (playback: Playback, distance: number) => void

/** If saving fails, the choice lasts until the app closes. */
const setMuted = ({ controlsStore }: Playback, isMuted: boolean) => {
  controlsStore.setMuted(isMuted, true).catch(() => undefined)
}

/** What a docked player does for each command. */
export const DOCK_COMMANDS: Readonly<Record<Exclude<DockCommand, 'close'>, Obey>> = {
  [MUTE]: (playback) => setMuted(playback, true),
  [PAUSE]: ({ eventEmitter }) => eventEmitter.emit({ type: PAUSE }),
  [RESUME]: ({ eventEmitter }) => eventEmitter.emit({ type: RESUME }),
  [SEEK_BY]: (playback, distance) => playback.seekBy(distance),
  [UNMUTE]: (playback) => setMuted(playback, false),
}
