import { directionOf } from './arrowKeys'
import type { RemoteKey } from './remoteControl'

export type { RemoteKey }

/** Key code → key. Some televisions don't send names of keys. */
const CODES = new Map<number, RemoteKey>([
  [13, 'select'],
  [19, 'playPause'],
  [37, 'left'],
  [38, 'up'],
  [39, 'right'],
  [40, 'down'],
  [412, 'rewind'],
  [413, 'playPause'],
  [415, 'playPause'],
  [417, 'fastForward'],
  [418, 'next'],
  [419, 'previous'],
  [10232, 'previous'],
  [10233, 'next'],
  [10252, 'playPause'],
])

/** Not needed in browsers, where the focused view gets the keys. */
export const onRemoteKey =
  (_listener: (key: RemoteKey) => void): (() => void) =>
  () =>
    undefined

export const remoteKeys = (listener: (key: RemoteKey) => void): object => ({
  onKeyDown: ({ nativeEvent }: { readonly nativeEvent: KeyboardEvent }) => {
    const key = directionOf(nativeEvent.key) ?? CODES.get(nativeEvent.keyCode)
    if (key) listener(key)
  },
})
