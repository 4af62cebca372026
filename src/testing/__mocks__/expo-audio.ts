const nothing = () => undefined

// Sounds are silent and never end.
export const setAudioModeAsync = async () => undefined
export const createAudioPlayer = () => ({
  addListener: () => ({ remove: nothing }),
  play: nothing,
  release: nothing,
  remove: nothing,
})
