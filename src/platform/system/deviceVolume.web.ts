/** Browsers don't tell the device's volume. */
export const deviceVolume = async (): Promise<number | undefined> => undefined

export const onDeviceVolumeChange =
  (_listener: (volume: number) => void): (() => void) =>
  () =>
    undefined
