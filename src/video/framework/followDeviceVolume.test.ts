/*
 * Tests how a player's muting follows the device's volume, with the device simulated: `turnTo`
 * reports a new volume, and `moveApp` moves the app to the front or the background. The player's
 * `muted` state then shows the reaction.
 */
import { onForegroundChange } from '@/platform/system/appState'
import { deviceVolume, onDeviceVolumeChange } from '@/platform/system/deviceVolume'
import { openFakePlayer } from '@/testing/video/fakePlayer'

jest.mock('@/platform/system/appState', () => ({
  ...jest.requireActual('@/platform/system/appState'),
  onForegroundChange: jest.fn(() => () => undefined),
}))
jest.mock('@/platform/system/deviceVolume', () => ({
  deviceVolume: jest.fn(async () => 0.5),
  onDeviceVolumeChange: jest.fn(() => () => undefined),
}))

/**
 * The host's mocks write `muted` to the state, where the tests read it. The two callbacks come
 * from the latest registrations, so they can be fetched only after the player has opened.
 */
const open = async () => {
  const player = await openFakePlayer()
  const { host, playback } = player
  host.mute.mockImplementation(() => playback.change({ muted: true }))
  host.unmute.mockImplementation(() => playback.change({ muted: false }))
  const [turnTo = () => undefined] = jest.mocked(onDeviceVolumeChange).mock.lastCall ?? []
  const [moveApp = () => undefined] = jest.mocked(onForegroundChange).mock.lastCall ?? []
  return { ...player, moveApp, turnTo }
}

test('volume 0 on the device mutes the player, and the volume keys unmute it', async () => {
  const { playback, turnTo } = await open()
  turnTo(0)
  expect(playback.state.muted).toBe(true)
  // The user hasn't chosen this, so it isn't saved for the next video.
  expect((await playback.controlsStore.getControlsState()).muted).toBeFalsy()
  turnTo(0.1)
  expect(playback.state.muted).toBe(false)
})

test('only a player muted by volume 0 is unmuted when the user leaves the app', async () => {
  const { moveApp, playback, turnTo } = await open()
  turnTo(0)
  moveApp(false)
  expect(playback.state.muted).toBe(false)
  jest.mocked(deviceVolume).mockResolvedValueOnce(0)
  moveApp(true)
  // Lets the promise of `deviceVolume` settle, as the volume is read asynchronously when the app
  // returns.
  await new Promise(setImmediate)
  expect(playback.state.muted).toBe(true)

  // The user unmutes the player and mutes it again.
  playback.change({ muted: false })
  // The unmuting has ended the silencing by volume 0, so this muting counts as the user's own and
  // survives leaving the app.
  playback.change({ muted: true })
  moveApp(false)
  expect(playback.state.muted).toBe(true)
})
