import { DeviceEventEmitter } from 'react-native'

/** Keys of a television's remote control or a game pad. */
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

/** Keys that `onRemoteKey` reports. The device's media controls handle the others. */
const KEYS = ['down', 'fastForward', 'left', 'rewind', 'right', 'select', 'up'] as const

const PRESSED = 0

interface HardwareKey {
  readonly eventKeyAction: number
  readonly eventType: string
}

/** Reports pressed keys, wherever the focus is. */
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

/** Not needed on Android, where `onRemoteKey` reports the keys. */
export const remoteKeys = (_listener: (key: RemoteKey) => void): object => ({})
