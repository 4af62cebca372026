/*
 * Runs the optimize screen on a real store with a fake backend, and follows it through success,
 * refusal, lost connection, reload, error view and early exit. `open` prepares the league, the
 * saved preference and the request that says the user asked for this. `optimize` presses the
 * button and lets 300 ms pass, enough for the answer but far less than the spinner's three
 * seconds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { savePreference } from '@/config/preferences/actions'
import { NavigationService } from '@/navigation/NavigationService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { networkError, resetLastError } from '@/store/errorSlice'
import { setLeagueId } from '@/store/selectedSlice'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { pass } from '@/testing/steps'
import { requestOptimization } from './lineupRoutes'
import { OptimizeLineupScreen } from './OptimizeLineupScreen'

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
beforeEach(() => {
  // The spy and the dialog mock are shared by all tests here, so calls left from one would break
  // the exact call lists of the next.
  goBack.mockClear()
  jest.mocked(showDialog).mockClear()
})

const league = sampleReply({ [currentGameId]: [sampleLeague('7')] })
const refusal = { status: 400, body: { errors: [{ id: 'locked', message: 'Too late.' }] } }

/**
 * The default `request` is created anew in each call, so one test can't use up the request of
 * another. `isKnown` stands for a user who has turned the offer off.
 */
const open = async (answer: object, { isKnown = false, request = requestOptimization() } = {}) => {
  backend({ 'league/team/optimizelineup': answer, 'league/standings': league })
  const store = openStore()
  await store.dispatch(getLeagueStandings({ leagueId: '7', shouldFetchSettings: false }))
  store.dispatch(setLeagueId('7'))
  // Saved before the render, because the screen reads the preference for its first state.
  if (isKnown) store.dispatch(savePreference({ optimizeLineupDontShowAgain: true }))
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <OptimizeLineupScreen points="8.24" request={request} week={5} />
      </ErrorBoundary>
    </Provider>,
  )
  return store
}

const optimize = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Optimize' }))
  await pass(300)
}

// 300 and 2500 ms make 2800, so the spinner is still there and no alert is shown. Another 500 pass
// the limit of 3000, and the alert and the closing follow.
test('the spinner stays for three seconds, and "don’t show again" is saved', async () => {
  const { getState } = await open(league)
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  await optimize()
  expect(requests().at(-1)).toBe('league/team/optimizelineup?leagueId=7&teamId=1&week=5')
  await pass(2500)
  expect(screen.getByText('OPTIMIZING')).toBeOnTheScreen()
  expect(getState().flowState.alerts).toEqual([])

  await pass(500)
  expect(getState().flowState.alerts).toMatchObject([{ message: 'Lineup Optimized' }])
  expect(goBack.mock.calls).toEqual([['optimize-lineup']])
  expect(getState().userPreferenceState.preferences).toEqual({ optimizeLineupDontShowAgain: true })
})

// A failure doesn't wait for the three seconds, so the dialog is there after 300 ms. The switch
// stays on, but its value isn't saved because the lineup wasn't set.
test('a refusal shows the reason and keeps the offer open', async () => {
  const { getState } = await open(refusal)
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  await optimize()
  expect(jest.mocked(showDialog).mock.calls).toEqual([[{ title: 'Too late.' }]])
  expect(screen.getByLabelText(/toggle on$/)).toBeOnTheScreen()
  expect(getState().userPreferenceState.preferences).toBeUndefined()
  expect(goBack).not.toHaveBeenCalled()
})

// No button is pressed here. There is no offer to return to, so the failure closes the screen.
test('after "don’t show again" the screen optimizes at once, and closes on a failure', async () => {
  await open(new Error(NETWORK_FAILURE), { isKnown: true })
  expect(screen.getByText('OPTIMIZING')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull()
  await pass(300)
  expect(goBack.mock.calls).toEqual([['optimize-lineup']])
  const title = 'Optimize Lineup failed, please try again.'
  expect(jest.mocked(showDialog).mock.calls).toEqual([[{ title }]])
})

// The text isn't a request made in this session, so the saved preference alone doesn't start a
// run, even after 5000 ms.
test('after a reload in a browser, the lineup isn’t set without asking', async () => {
  await open(league, { isKnown: true, request: 'of an earlier visit' })
  await pass(5000)
  expect(screen.getByRole('button', { name: 'Optimize' })).toBeOnTheScreen()
  expect(requests().filter((request) => request.includes('optimizelineup'))).toEqual([])
})

// The error view interrupts a run that is still waiting. The reset brings the screen back, and it
// has to show the offer instead of an endless spinner.
test('the offer is shown again after an error view has hidden the screen', async () => {
  const { dispatch } = await open(league)
  await optimize()
  act(() => void dispatch(networkError()))
  act(() => void dispatch(resetLastError()))
  await pass(5000)
  expect(screen.getByText('OPTIMIZE LINEUP')).toBeOnTheScreen()
})

// The user leaves at 300 ms, during the wait. The rest of the run must then neither show an alert
// nor go back, which would close some other screen.
test('no message is shown if the user leaves before the end', async () => {
  const { getState } = await open(league)
  await optimize()
  screen.unmount()
  await pass(5000)
  expect(getState().flowState.alerts).toEqual([])
  expect(goBack).not.toHaveBeenCalled()
})
