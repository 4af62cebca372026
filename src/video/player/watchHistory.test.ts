/*
 * Checks which watched times become history entries, from which second a film resumes, and how
 * unsent times survive failures and sign-outs. The first tables pass plain values to
 * getHistoryEntry and findLeftTime, whose history service is mocked. The last group goes through
 * keepHistory, which records the time, queues an entry and starts sending, while fake timers
 * replace the wait between attempts. The tested module keeps its left times in memory for the
 * whole run, so the order of the groups matters.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { syncStorage } from '@/platform/storage/storage'
import { getInitialPlayerState } from '../framework/playerState'
import { UserHistory } from '../services/UserHistory'
import { findLeftTime, getHistoryEntry, keepHistory } from './watchHistory'

/**
 * The sender and findLeftTime both read the uid through getAuthToken, so calling this again
 * switches the account they work for.
 */
const signIn = (uid: string) =>
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token', uid }) })

beforeEach(() => {
  signIn('robin')
  syncStorage.clear()
})

const REPLAY = { mcpID: 'replay', subType: 'Full Game Replay' }
/**
 * 75 of 1200 seconds is past the first minute but far from 95%, so each case below changes just
 * the field that it tests.
 */
const LONG = { currentTime: 75, currentVideo: REPLAY, duration: 1200 }

// Without `outroStart`, 1140 / 1200 is exactly 0.95 and already counts as finished. With it, the
// share is ignored: 1199 is below 1200, so the video is unfinished.
test.each([
  ['saved from the second minute on', LONG, { finished: false, time: 75, type: 'replays' }],
  ['not saved in its first minute', { ...LONG, currentTime: 60 }, undefined],
  ['not saved if shorter than 15 minutes', { ...LONG, duration: 899 }, undefined],
  ['not saved without a `subType`', { ...LONG, currentVideo: { mcpID: 'clip' } }, undefined],
  ['saved as finished near its end', { ...LONG, currentTime: 1140 }, { finished: true }],
  [
    'saved as unfinished until its credits',
    { ...LONG, currentTime: 1199, currentVideo: { ...REPLAY, outroStart: 1200 } },
    { finished: false },
  ],
  [
    'saved with its `subType`, unless that contains "game" or is exactly "All-22"',
    { ...LONG, currentVideo: { ...REPLAY, subType: 'all-22' } },
    { type: 'all-22' },
  ],
])('a video’s time is %s', (_name, watched, kept) => {
  const entry = getHistoryEntry(watched, 'robin')
  if (kept) expect(entry).toMatchObject({ id: 'replay', uid: 'robin', ...kept })
  else expect(entry).toBeUndefined()
})

test('nothing is saved for users who aren’t signed in', () => {
  expect(getHistoryEntry(LONG, undefined)).toBeUndefined()
})

// Must run before the tests that call keepHistory: a left time in memory takes priority over the
// mocked history.
test.each([
  ['starts again if the user left in its first 5%', 1000, 49, undefined],
  ['continues if the user left after its first 5%', 1000, 50, 50],
  ['continues if the user left before its last 5%', 1000, 950, 950],
  ['starts again if the user left in its last 5%', 1000, 951, undefined],
  ['starts again if it is shorter than 15 minutes', 899, 400, undefined],
])('a film %s', async (...film) => {
  const [, durationSecs, time, goesOnAt] = film
  jest.spyOn(UserHistory, 'getHistory').mockResolvedValue([{ id: 'other' }, { id: 'replay', time }])
  expect(await findLeftTime({ ...REPLAY, durationSecs })).toBe(goesOnAt)
})

describe('a time that the history service hasn’t received', () => {
  const watch = (currentTime: number) => {
    const film = { currentTime, currentVideo: REPLAY, duration: 1200 }
    keepHistory({ ...getInitialPlayerState({}), ...film }, 'robin')
  }

  beforeEach(() => jest.useFakeTimers())

  test.each([
    ['without a connection', () => Promise.reject(new Error('Offline'))],
    ['while the service fails', async () => ({ errorCode: 503 })],
    ['while the user is signed out', async () => ({ errorCode: 401 })],
  ])('%s, it is kept and sent later, even if the film has been closed', async (_name, fail) => {
    const send = jest.spyOn(UserHistory, 'setHistoryEntry').mockImplementation(fail)
    watch(300)
    // Lets the first attempt fail, which plans a retry in 15 seconds.
    await jest.advanceTimersByTimeAsync(100)
    watch(315)
    expect(await findLeftTime({ ...REPLAY, durationSecs: 1200 })).toBe(315)
    send.mockReset().mockResolvedValue({})
    await jest.advanceTimersByTimeAsync(60_000)
    // One call, not two: the entry for 315 has replaced the one for 300.
    expect(send.mock.calls).toMatchObject([[{ id: 'replay', time: 315, uid: 'robin' }]])
  })

  test('after a sign-out, it waits for its user, and is never saved for the next one', async () => {
    const send = jest.spyOn(UserHistory, 'setHistoryEntry').mockRejectedValue(new Error('Offline'))
    watch(300)
    await jest.advanceTimersByTimeAsync(100)
    send.mockReset().mockResolvedValue({})
    // For this user the sender finds no entry and stops without planning a retry, so it takes the
    // next sign-in to start it again.
    signIn('next')
    await jest.advanceTimersByTimeAsync(60_000)
    expect(send).not.toHaveBeenCalled()
    signIn('robin')
    await jest.advanceTimersByTimeAsync(60_000)
    expect(send.mock.calls).toMatchObject([[{ id: 'replay', time: 300, uid: 'robin' }]])
  })
})
