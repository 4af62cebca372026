/** No page learns how loud its device is. */
export const deviceVolume = async (): Promise<number | undefined> => undefined

export const onDeviceVolumeChange =
  (_listener: (volume: number) => void): (() => void) =>
  () =>
    undefined
