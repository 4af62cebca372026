import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

let mode: Promise<void> | undefined

/**
 * Lets sounds play on a muted phone, and together with the user's music. This waits for the first
 * sound, because it can switch a phone call to the loudspeaker.
 */
const setMode = () => {
  // On Android `playsInSilentMode` is off by default, although its documentation says otherwise.
  const wanted = { interruptionMode: 'mixWithOthers', playsInSilentMode: true } as const
  mode ??= setAudioModeAsync(wanted).catch(() => undefined)
  return mode
}

/**
 * Plays a sound once. Returns a function that stops it. If the sound can't be played, `onEnd` is
 * called at once.
 */
export const playSound = (sound: number, onEnd: () => void): (() => void) => {
  const player = createAudioPlayer(sound)
  let isWanted = true
  const listening = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    if (didJustFinish || error) onEnd()
  })
  setMode().then(() => {
    if (isWanted) player.play()
  })
  return () => {
    isWanted = false
    listening.remove()
    // On Android, `remove` only takes the player off a list. It fails after `release`.
    player.remove()
    player.release()
  }
}
