/** @jest-environment node */
import { Receiver } from './Receiver'

jest.mock('@/platform/video/mediaPlayer.web', () => ({
  MediaPlayer: class {
    pause = jest.fn()
    setVolume = jest.fn()
  },
}))

const VIDEO = {
  customProperties: {},
  guid: 'film',
  imageUrl: '',
  startPositionInSeconds: 0,
  streamUrl: '',
  subtitle: '',
  title: 'Film',
  tracks: {},
}

test('a video can be stopped while its stream is being looked for', async () => {
  // The play service never answers.
  jest.spyOn(global, 'fetch').mockImplementation(
    (_address, { signal } = {}) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', reject)
      }),
  )
  const receiver = new Receiver({ onStatus: jest.fn(), onVolume: jest.fn() })
  const answered = receiver.smartPlay(VIDEO)
  expect(receiver.status.playerState).toBe('Loading')
  receiver.stop()
  await answered
  expect(receiver.status.playerState).toBe('Stopped')
})

test('the message about a video that can’t play disappears when the app leaves', async () => {
  jest.spyOn(global, 'fetch').mockRejectedValue(new Error('No such video'))
  const receiver = new Receiver({ onStatus: jest.fn(), onVolume: jest.fn() })
  await expect(receiver.smartPlay(VIDEO)).rejects.toThrow('can’t find')
  expect(receiver.status.playerState).toBe('Error')
  receiver.stop()
  expect(receiver.status.playerState).toBe('Stopped')
})
