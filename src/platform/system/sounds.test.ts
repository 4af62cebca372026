/*
 * Runs `playSound` against a mocked phone that records which sounds are playing. A sound only
 * counts if the audio mode was set before `play`.
 */
import { setAudioModeAsync } from 'expo-audio'
import { playSound } from './sounds'

/** A muted phone. Each new mode replaces the whole old one, as on Android. */
const mockPhone = { mixes: false, playing: new Set<number>(), playsInSilentMode: true }

// Jest moves this call above the imports, and lets it use outer variables only if their names
// start with `mock`.
jest.mock('expo-audio', () => ({
  createAudioPlayer: (sound: number) => {
    let isReleased = false
    return {
      addListener: () => ({ remove: () => undefined }),
      play: () => {
        if (mockPhone.mixes && mockPhone.playsInSilentMode) mockPhone.playing.add(sound)
      },
      release: () => {
        isReleased = true
        mockPhone.playing.delete(sound)
      },
      // As on Android, this doesn't stop the sound.
      remove: () => {
        // Makes the test fail if a sound is released before it is removed.
        if (isReleased) throw new Error('The player was already released')
      },
    }
  },
  setAudioModeAsync: jest.fn(async ({ interruptionMode, playsInSilentMode = false }) => {
    Object.assign(mockPhone, { mixes: interruptionMode === 'mixWithOthers', playsInSilentMode })
  }),
}))

test('a muted phone plays sounds along with the user’s music, until they are stopped', async () => {
  expect(setAudioModeAsync).not.toHaveBeenCalled()
  const stopFirst = playSound(1, jest.fn())
  // Stops the sound while the mode is still being set, so it must never start.
  stopFirst()
  const stopSecond = playSound(2, jest.fn())
  // Lets the waiting promise callbacks run, which start the second sound.
  await new Promise(process.nextTick)
  expect([...mockPhone.playing]).toEqual([2])
  stopSecond()
  expect([...mockPhone.playing]).toEqual([])
})
