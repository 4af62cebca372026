import { getHistoryEntry } from './watchHistory'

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
