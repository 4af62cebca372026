/** @jest-environment node */
import { MEDIA_ERRORS } from '@/platform/video/media'
import { Receiver } from './Receiver'

// The tests run without a DOM, so the player is replaced. `Receiver` needs only these two methods
// until a stream is found; a test that gets that far also needs `load`.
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
        // Only an abort settles this request. `stop` triggers it, and `smartPlay` then returns
        // without reporting an error.
        signal?.addEventListener('abort', reject)
      }),
  )
  const receiver = new Receiver({ onStatus: jest.fn(), onVolume: jest.fn() })
  // Not awaited yet: `smartPlay` enters "Loading" before its first wait.
  const answered = receiver.smartPlay(VIDEO)
  expect(receiver.status.playerState).toBe('Loading')
  receiver.stop()
  await answered
  expect(receiver.status.playerState).toBe('Stopped')
})

test('a missing video differs from a lost connection, and its message disappears when the app leaves', async () => {
  const ask = jest.spyOn(global, 'fetch').mockRejectedValueOnce(new Error('No connection'))
  const receiver = new Receiver({ onStatus: jest.fn(), onVolume: jest.fn() })
  await receiver.smartPlay(VIDEO)
  expect(receiver.status.errorCode).toBe(MEDIA_ERRORS.network)
  // A status below 500 counts as an answer. Without `accessUrl` the address is "", which means
  // missing, whereas a rejected request means network.
  ask.mockResolvedValueOnce(Response.json({ message: 'No such video' }, { status: 404 }))
  await receiver.smartPlay(VIDEO)
  expect(receiver.status).toMatchObject({
    errorCode: MEDIA_ERRORS.missing,
    playerState: 'Error',
  })
  receiver.stop()
  expect(receiver.status.playerState).toBe('Stopped')
})
