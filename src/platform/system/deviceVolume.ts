import { addVolumeListener, getVolume } from 'react-native-volume-manager'

/** How loud films are, from 0 to 1; nothing where the device keeps it to itself. */
export const deviceVolume = (): Promise<number | undefined> =>
  getVolume().then(
    ({ volume }) => volume,
    () => undefined,
  )

/** Hears the keys at the device's side. */
export const onDeviceVolumeChange = (listener: (volume: number) => void): (() => void) => {
  // Calls and alarms have volumes of their own.
  const subscription = addVolumeListener(({ type = 'music', volume }) => {
    if (type === 'music') listener(volume)
  })
  return () => subscription.remove()
}
