import { setAudioModeAsync } from 'expo-audio'
import { playSound } from './sounds'

/** A muted phone. Each new mode replaces the whole old one, as on Android. */
const mockPhone = { heard: [] as number[], mixes: false, playsInSilentMode: true }

jest.mock('expo-audio', () => ({
  createAudioPlayer: (sound: number) => ({
    addListener: () => ({ remove: () => undefined }),
    play: () => {
      if (mockPhone.mixes && mockPhone.playsInSilentMode) mockPhone.heard.push(sound)
    },
    remove: () => undefined,
  }),
  setAudioModeAsync: jest.fn(async ({ interruptionMode, playsInSilentMode = false }) => {
    Object.assign(mockPhone, { mixes: interruptionMode === 'mixWithOthers', playsInSilentMode })
  }),
}))

test('a muted phone plays sounds along with the user’s music', async () => {
  expect(setAudioModeAsync).not.toHaveBeenCalled()
  const stop = playSound(1, jest.fn())
  stop()
  playSound(2, jest.fn())
  await new Promise(process.nextTick)
  expect(mockPhone.heard).toEqual([2])
})
