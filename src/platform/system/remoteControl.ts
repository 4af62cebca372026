import { DeviceEventEmitter } from 'react-native'

/** What a television's remote control, or a game pad, asks for. */
export type RemoteKey =
  | 'down'
  | 'fastForward'
  | 'left'
  | 'next'
  | 'playPause'
  | 'previous'
  | 'rewind'
  | 'right'
  | 'select'
  | 'up'

/** The device's own media controls hear the other keys. */
const KEYS = ['down', 'fastForward', 'left', 'rewind', 'right', 'select', 'up'] as const

const PRESSED = 0

interface HardwareKey {
  readonly eventKeyAction: number
  readonly eventType: string
}

/** Hears every key, whatever has the focus. */
export const onRemoteKey = (listener: (key: RemoteKey) => void): (() => void) => {
  const subscription = DeviceEventEmitter.addListener(
    'onHWKeyEvent',
    ({ eventKeyAction, eventType }: HardwareKey) => {
      const key = KEYS.find((name) => name === eventType)
      if (key && eventKeyAction === PRESSED) listener(key)
    },
  )
  return () => subscription.remove()
}

/** For the view of a player. Android tells its keys to the app as a whole. */
export const remoteKeys = (_listener: (key: RemoteKey) => void): object => ({})
