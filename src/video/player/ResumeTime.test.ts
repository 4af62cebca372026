/*
 * Checks that ResumeTime passes the saved time to its callback exactly once, whether the callback
 * or the time comes first.
 */
import { UserHistory } from '../services/UserHistory'
import { ResumeTime } from './ResumeTime'

jest.mock('@/config/QORAPIConfig', () => ({
  QORAPIConfig: {
    getAuthToken: async () => ({ accessToken: 'token', uid: 'robin' }),
    onUpdated: () => undefined,
  },
}))

const FILM = { durationSecs: 1000, mcpID: 'replay', subType: 'Full Game Replay' }

test.each([
  ['after the film has started', 'asks first'],
  ['while the film is starting', 'is there first'],
])('a film goes on where the user left it, even if that time arrives %s', async (_name, order) => {
  jest.spyOn(UserHistory, 'getHistory').mockResolvedValue([{ id: 'replay', time: 400 }])
  const goOn = jest.fn()
  const left = new ResumeTime(FILM)
  // Lets the mocked lookup settle, so `whenLate` calls `goOn` itself. In the other case `goOn` is
  // stored, and `find` calls it later.
  if (order === 'is there first') await new Promise(setImmediate)
  left.whenLate(goOn)
  await new Promise(setImmediate)
  expect(goOn.mock.calls).toEqual([[400]])
})
