import { UserHistory } from '../services/UserHistory'
import { findLeftTime, getHistoryEntry } from './watchHistory'

jest.mock('@/auth/QORAPIConfig', () => ({
  QORAPIConfig: { getAuthToken: async () => ({ accessToken: 'token', uid: 'robin' }) },
}))

const REPLAY = { mcpID: 'replay', subType: 'Full Game Replay' }
const LONG = { currentTime: 75, currentVideo: REPLAY, duration: 1200 }

test.each([
  ['from the second minute on', LONG, { finished: false, time: 75, type: 'replays' }],
  ['not in its first minute', { ...LONG, currentTime: 60 }, undefined],
  ['not when it is shorter than 15 minutes', { ...LONG, duration: 899 }, undefined],
  ['not when it belongs to no kind', { ...LONG, currentVideo: { mcpID: 'clip' } }, undefined],
  ['as finished near its end', { ...LONG, currentTime: 1140 }, { finished: true }],
  [
    'as unfinished until its credits',
    { ...LONG, currentTime: 1199, currentVideo: { ...REPLAY, outroStart: 1200 } },
    { finished: false },
  ],
  [
    'under the name of its kind',
    { ...LONG, currentVideo: { ...REPLAY, subType: 'all-22' } },
    { type: 'all-22' },
  ],
])('a video is kept %s', (_name, watched, kept) => {
  const entry = getHistoryEntry(watched, 'robin')
  if (kept) expect(entry).toMatchObject({ id: 'replay', uid: 'robin', ...kept })
  else expect(entry).toBeUndefined()
})

test('nothing is kept of somebody who isn’t signed in', () => {
  expect(getHistoryEntry(LONG, undefined)).toBeUndefined()
})

test.each([
  ['in its first steps', 1000, 49, undefined],
  ['a little later', 1000, 50, 50],
  ['before its end', 1000, 950, 950],
  ['as good as at its end', 1000, 951, undefined],
  ['where a short one was left', 899, 400, undefined],
])('a film that was left %s of %d seconds, at %d, goes on at %s', async (...film) => {
  const [, durationSecs, time, goesOnAt] = film
  jest.spyOn(UserHistory, 'getHistory').mockResolvedValue([{ id: 'other' }, { id: 'replay', time }])
  expect(await findLeftTime({ ...REPLAY, durationSecs })).toBe(goesOnAt)
})
