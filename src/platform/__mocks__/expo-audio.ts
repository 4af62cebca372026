const nothing = () => undefined

// Tests hear no sound, and none ends by itself.
export const setAudioModeAsync = async () => undefined
export const createAudioPlayer = () => ({
  addListener: () => ({ remove: nothing }),
  play: nothing,
  remove: nothing,
})
