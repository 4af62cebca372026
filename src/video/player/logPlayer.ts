import { LogDomain, LogManager } from '@/config/log/LogManager'
import { EVENTS } from '../framework/events'
import type { Playback } from '../framework/Playback'

const { CONTROLS, PLAYER } = EVENTS

/** `PLAYHEAD` would be logged every second. */
const { PLAYHEAD: _, ...REPORTS } = PLAYER

/** Writes the events of the controls and the engine to the developers' log. */
export const logPlayer = ({ eventEmitter }: Playback): (() => void) => {
  const listeners = Object.values({ ...CONTROLS, ...REPORTS }).map((e) => ({
    callback: ({ data }: { readonly data?: unknown }) =>
      LogManager.log(LogDomain.DEBUG, { data, video: e }),
    e,
  }))
  for (const listener of listeners) eventEmitter.on(listener)
  return () => {
    for (const listener of listeners) eventEmitter.off(listener)
  }
}
