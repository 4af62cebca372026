import { onDeviceVolumeChange } from '@/platform/system/deviceVolume'
import { openFakePlayer } from '@/testing/video/fakePlayer'

jest.mock('@/platform/system/deviceVolume', () => ({
  deviceVolume: async () => 0.5,
  onDeviceVolumeChange: jest.fn(() => () => undefined),
}))

test('volume 0 on the device mutes the player, and the volume keys unmute it', async () => {
  const { host, playback } = await openFakePlayer()
  const [turnTo = () => undefined] = jest.mocked(onDeviceVolumeChange).mock.lastCall ?? []
  turnTo(0)
  expect([host.mute, host.unmute].map(({ mock }) => mock.calls.length)).toEqual([1, 0])
  // The user hasn't chosen this, so it isn't saved for the next video.
  expect((await playback.controlsStore.getControlsState()).muted).toBeFalsy()

  playback.change({ muted: true })
  turnTo(0.1)
  turnTo(0.2)
  expect(host.unmute).toHaveBeenCalled()
})
