import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

// The user's own music plays on, where the device knows how.
setAudioModeAsync({ interruptionMode: 'mixWithOthers' }).catch(() => undefined)

/**
 * Plays a sound of the app once; returns how to stop it. One that can't be played is over at once.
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
