/*
 * Checks `PALConnector` against a mocked nonce service: first what it tells the service before
 * asking for a nonce, then that a failing or silent service gives `undefined` instead of an error
 * or an endless wait.
 */
import type { AdNonces } from '@/platform/services/adNonces'
import { PALConnector } from './PALConnector'

/**
 * `init` always succeeds here, so the outcome of a test depends on `requestNonce` alone.
 */
const createNonces = (requestNonce: () => Promise<string>): jest.Mocked<AdNonces> => ({
  destroy: jest.fn(),
  init: jest.fn().mockResolvedValue(undefined),
  requestNonce: jest.fn(requestNonce),
  sendAdTouch: jest.fn(),
  sendPlaybackEnd: jest.fn(),
  sendPlaybackStart: jest.fn(),
})

const playing = { adWillAutoPlay: true, adWillPlayMuted: false }

test('the request for a nonce describes the playback, the player and the session', async () => {
  const nonces = createNonces(async () => 'nonce')
  expect(await new PALConnector(nonces).getNonce(playing)).toBe('nonce')
  expect(nonces.init).toHaveBeenCalledWith(
    expect.objectContaining({
      ...playing,
      descriptionUrl: expect.stringMatching(/^http/),
      playerType: 'THEOplayer',
      sessionId: expect.stringMatching(/^[\da-f-]{36}$/),
    }),
  )
})

test.each([
  ['fails', () => Promise.reject(new Error('No nonce'))],
  ['doesn’t answer', () => new Promise<string>(() => undefined)],
])('a stream starts without a nonce when the service %s', async (_name, requestNonce) => {
  // The fake clock must be in place before `getNonce` starts its wait. Advancing it by 5000 ms
  // passes the limit of 2000 ms without a real delay.
  jest.useFakeTimers()
  const nonce = new PALConnector(createNonces(requestNonce)).getNonce(playing)
  await jest.advanceTimersByTimeAsync(5000)
  expect(await nonce).toBeUndefined()
  jest.useRealTimers()
})
