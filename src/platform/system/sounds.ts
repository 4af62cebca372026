import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

// Keeps the user's music playing, if the device supports it.
setAudioModeAsync({ interruptionMode: 'mixWithOthers' }).catch(() => undefined)

/**
 * Plays a sound once. Returns a function that stops it. If the sound can't be played, `onEnd` is
 * called at once.
 */
export const playSound = (sound: number, onEnd: () => void): (() => void) => {
  const player = createAudioPlayer(sound)
  const listening = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (didJustFinish || error) onEnd()
  })
  player.play()
  return () => {
    listening.remove()
    player.remove()
  }
}
