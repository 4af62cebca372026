/*
 * Follows one load through a failure, a shared reply and the end of sharing, by counting how often
 * `ask` runs.
 */
import { sharedReply, shareReplies } from './sharedReplies'

test('equal loads share a reply until sharing ends, but load again after a failure', async () => {
  const ask = jest.fn(async () => 'reply')
  const load = () => sharedReply({ apiEndpoint: 'game/state', params: {} }, ask)
  ask.mockRejectedValueOnce(new Error('lost'))

  const stop = shareReplies()
  // Both loads start before the failure arrives, so one request rejects both. Only then is the key
  // free for the next load.
  const outcomes = await Promise.allSettled([load(), load()])
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
  expect(ask).toHaveBeenCalledTimes(1)
  expect([await load(), await load()]).toEqual(['reply', 'reply'])
  expect(ask).toHaveBeenCalledTimes(2)

  stop()
  await load()
  expect(ask).toHaveBeenCalledTimes(3)
})
