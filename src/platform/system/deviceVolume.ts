import { addVolumeListener, getVolume } from 'react-native-volume-manager'

/** The media volume from 0 to 1; `undefined` if the device doesn't tell. */
export const deviceVolume = (): Promise<number | undefined> =>
  getVolume().then(
    ({ volume }) => volume,
    () => undefined,
  )

/** Reports changes of the media volume. */
export const onDeviceVolumeChange = (listener: (volume: number) => void): (() => void) => {
  // Calls and alarms have separate volumes.
  const subscription = addVolumeListener(({ type = 'music', volume }) => {
    if (type === 'music') listener(volume)
  })
  return () => subscription.remove()
}
