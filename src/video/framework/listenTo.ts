import type { EventType, PlayerEvent } from './eventData'
import type { Playback } from './Playback'

type Hear<Type extends EventType> = (playback: Playback, data: PlayerEvent<Type>['data']) => void

/**
 * A row in a table of event listeners. Calling it with a player starts listening and returns a
 * function that stops.
 */
export const listenTo =
  <Type extends EventType>(e: Type, hear: Hear<Type>) =>
  (playback: Playback) => {
    const callback = (event: PlayerEvent<Type>) => hear(playback, event.data)
    playback.eventEmitter.on({ callback, e })
    return () => playback.eventEmitter.off({ callback, e })
  }
