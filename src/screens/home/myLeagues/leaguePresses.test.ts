/*
 * Runs the thunks of the league card buttons against a real store, with only the network, the
 * share sheet and the dialog replaced. `answer` prepares the server's next reply, then a press is
 * dispatched, and the test looks at the alerts in the store or at the calls of the mocks. The
 * order matters: a reply must be prepared before the press that uses it.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { httpRequest } from '@/platform/network/http'
import { share } from '@/platform/system/share'
import { showDialog } from '@/platform/views/dialog'
import { leagueActions } from '@/store/actionTypes/league'
import { createVuzazadStore } from '@/store/getStore'
import { onActivateLeagueButtonPress, onInviteFriendsButtonPress } from './leaguePresses'

jest.mock('@/platform/system/share')

// The checks count calls, so calls of an earlier test must not carry over.
beforeEach(() => jest.clearAllMocks())

const answer = (status: number, body: object) => {
  // Holds for one request only; a further request doesn't get this reply.
  const headers = { get: () => null }
  const reply = { status, url: '', headers, json: async () => body, text: async () => '' }
  jest.mocked(httpRequest).mockResolvedValueOnce(reply)
}

/**
 * Resolves even if the server refuses, because the thunk catches that error itself. The alerts are
 * then an empty list.
 */
const activate = async () => {
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: 'token' }) })
  const store = createVuzazadStore()
  await store.dispatch(onActivateLeagueButtonPress({ gameId: '102024', leagueId: '7' }))
  return store.getState().flowState.alerts
}

test('reactivating a league shows a confirmation', async () => {
  answer(200, { results: {} })
  expect(await activate()).toEqual([
    expect.objectContaining({
      message: 'Congratulations! Your league has been reactivated.',
      type: 'success',
    }),
  ])
  expect(showDialog).not.toHaveBeenCalled()
})

test('pressing "Activate League" twice reactivates the league only once', async () => {
  answer(200, { results: {} })
  const { dispatch } = createVuzazadStore()
  const press = () => dispatch(onActivateLeagueButtonPress({ gameId: '102024', leagueId: '7' }))
  // The first press runs up to its request without a pause, so league 7 is already noted as being
  // reactivated when the second press comes and returns early.
  const first = press()
  dispatch({ type: leagueActions.GET_USER_LEAGUES_PENDING })
  await Promise.all([first, press()])
  const addresses = jest.mocked(httpRequest).mock.calls.map(([address]) => address)
  // Other requests, such as loading the leagues afterwards, go through the same mock and must not
  // count.
  expect(addresses.filter((address) => address.includes('activateleague'))).toHaveLength(1)
})

test.each([
  ['the server’s reason', { errors: [{ message: 'Too late' }] }, 'Too late'],
  ['a general text if there is no reason', {}, 'Something went wrong. Please try again later.'],
])('if the server refuses, the dialog shows %s', async (_name, body, message) => {
  answer(409, body)
  expect(await activate()).toEqual([])
  expect(showDialog).toHaveBeenCalledWith({ title: 'Error', message })
})

// The last two columns are the expected calls of `share` and `showDialog`, so each row also checks
// that the other outcome doesn't occur.
test.each([
  ['opens the share sheet', { data: { attributes: { url: 'https://a.test/join' } } }, 1, 0],
  ['shows an error if the server sends no link', {}, 0, 1],
])('inviting friends %s', async (_name, body, shares, dialogs) => {
  answer(200, body)
  jest.mocked(share).mockResolvedValue({ action: 'sharedAction' })
  await createVuzazadStore().dispatch(onInviteFriendsButtonPress('7'))
  expect(share).toHaveBeenCalledTimes(shares)
  expect(showDialog).toHaveBeenCalledTimes(dialogs)
})
