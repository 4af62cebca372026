// The device is at half volume.
export const getVolume = async () => ({ type: 'music', volume: 0.5 })

export const addVolumeListener = () => ({ remove: () => undefined })
