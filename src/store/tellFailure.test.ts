/*
 * Checks where a failed change is told, and how often. The first test fakes the navigation state
 * to compare the place where the user asked with the place where the failure finds them. The other
 * tests pass an `isHere` that returns false, so they lead straight to the notice and its rules
 * about repeated texts and signed-out users.
 */
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import { openStore } from '@/testing/fakeBackend'
import { tellFailure } from './tellFailure'

/** Opens a screen in the tabs, or the draft room over them. */
const open = (tab: string, isDrafting = false) => {
  const tabs = { key: 'tabs', name: 'tabs', state: { index: 0, routes: [{ key: tab, name: tab }] } }
  const routes = [tabs, { key: 'draft', name: 'draft' }]
  // `Number(false)` is 0, the tabs, and `Number(true)` is 1, the draft room on top of them.
  const state = { index: Number(isDrafting), routes }
  jest.spyOn(NavigationService, 'getRootState').mockReturnValue(state)
  // The tab is reported even during a draft, so in that case only the index of the root state
  // tells the two places apart.
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: tab })
}

const failure = { message: 'Too late.', title: 'Reject Trade Failed' }

test.each([
  ['a dialog on the screen that asked', 'trades', false, [failure], []],
  ['a notice on another screen', 'feed', false, [], ['Reject Trade Failed: Too late.']],
  ['a notice in a draft over it', 'trades', true, [], ['Reject Trade Failed: Too late.']],
])('a failure is told once: by %s', (_name, tab, isDrafting, dialogs, notices) => {
  jest.mocked(showDialog).mockClear()
  const { dispatch, getState } = openStore()
  open('trades')
  // The place must be remembered between the two calls of `open`: the first shows where the user
  // asks, the second where they are when the change fails.
  const isHere = rememberPlace()
  open(tab, isDrafting)
  dispatch(tellFailure({ ...failure, isHere }))
  // `flat` joins the argument lists of all calls, so a second dialog would fail the test as well.
  expect(jest.mocked(showDialog).mock.calls.flat()).toEqual(dialogs)
  expect(getState().flowState.alerts.map(({ message }) => message)).toEqual(notices)
})

test('changes that fail together are told by one notice', () => {
  const { dispatch, getState } = openStore()
  const notices = () => getState().flowState.alerts.map(({ message }) => message)
  const fail = (message: string) =>
    dispatch(tellFailure({ isHere: () => false, message, title: 'Error' }))
  for (const message of ['Too late.', 'Too late.', 'No such trade.']) fail(message)
  expect(notices()).toEqual(['Error: Too late.', 'Error: No such trade.'])
  // A repeated text moves to the end, because its old notice is hidden before a new one is added.
  fail('Too late.')
  expect(notices()).toEqual(['Error: No such trade.', 'Error: Too late.'])
})

test('a change that fails after the user has signed out isn’t told', () => {
  const { dispatch, getState } = openStore()
  // This removes the user's record, so `staysSignedIn` is false by the time `warnOnce` reads the
  // state.
  dispatch({ type: userActions.LOGOUT_SUCCESS })
  dispatch(tellFailure({ ...failure, isHere: () => false }))
  expect(getState().flowState.alerts).toEqual([])
})
