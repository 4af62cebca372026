import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { backend, openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { savePreference } from '@/config/preferences/actions'
import { currentGameId, sampleLeague, sampleReply } from '@/domain/league/sampleReply'
import { NavigationService } from '@/navigation/NavigationService'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { networkError, resetLastError } from '@/store/errorSlice'
import { setLeagueId } from '@/store/selectedSlice'
import { requestOptimization } from './lineupRoutes'
import { OptimizeLineupScreen } from './OptimizeLineupScreen'

jest.mock('@/platform/network/http')
jest.mock('@/platform/views/dialog', () => ({ showDialog: jest.fn() }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
beforeEach(() => {
  jest.useFakeTimers()
  goBack.mockClear()
  jest.mocked(showDialog).mockClear()
})
afterEach(() => jest.useRealTimers())

const league = sampleReply({ [currentGameId]: [sampleLeague('7')] })
const refusal = { status: 400, body: { errors: [{ id: 'locked', message: 'Too late.' }] } }

const open = async (answer: object, { isKnown = false, request = requestOptimization() } = {}) => {
  backend({ 'league/team/optimizelineup': answer, 'league/standings': league })
  const store = openStore()
  await store.dispatch(getLeagueStandings({ leagueId: '7', shouldFetchSettings: false }))
  store.dispatch(setLeagueId('7'))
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

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

const optimize = async () => {
  fireEvent(screen.getByRole('button', { name: 'Optimize' }), 'pressIn')
  await wait(300)
}

test('the best lineup is set while the user sees it, and without asking from then on', async () => {
  const { getState } = await open(league)
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  await optimize()
  expect(requests().at(-1)).toBe('league/team/optimizelineup?leagueId=7&teamId=1&week=5')
  await wait(2500)
  expect(screen.getByText('OPTIMIZING')).toBeOnTheScreen()
  expect(getState().flowState.alerts).toEqual([])

  await wait(500)
  expect(getState().flowState.alerts).toMatchObject([{ message: 'Lineup Optimized' }])
  expect(goBack.mock.calls).toEqual([['optimize-lineup']])
  expect(getState().userPreferenceState.preferences).toEqual({ optimizeLineupDontShowAgain: true })
})

test('a refusal is told, and the offer stands as it was left', async () => {
  const { getState } = await open(refusal)
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  await optimize()
  expect(jest.mocked(showDialog).mock.calls).toEqual([[{ title: 'Too late.' }]])
  expect(screen.getByLabelText(/toggle on$/)).toBeOnTheScreen()
  expect(getState().userPreferenceState.preferences).toBeUndefined()
  expect(goBack).not.toHaveBeenCalled()
})

test('who needn’t be asked sees it begin at once, and only hears of a failure', async () => {
  await open(new Error(NETWORK_FAILURE), { isKnown: true })
  expect(screen.getByText('OPTIMIZING')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull()
  await wait(300)
  expect(goBack.mock.calls).toEqual([['optimize-lineup']])
  const title = 'Optimize Lineup failed, please try again.'
  expect(jest.mocked(showDialog).mock.calls).toEqual([[{ title }]])
})

test('a page that is loaded anew asks first, for nobody has pressed anything', async () => {
  await open(league, { isKnown: true, request: 'of an earlier visit' })
  await wait(5000)
  expect(screen.getByRole('button', { name: 'Optimize' })).toBeOnTheScreen()
  expect(requests().filter((request) => request.includes('optimizelineup'))).toEqual([])
})

test('the offer stands again after an error view has hidden the run', async () => {
  const { dispatch } = await open(league)
  await optimize()
  act(() => void dispatch(networkError()))
  act(() => void dispatch(resetLastError()))
  await wait(5000)
  expect(screen.getByText('OPTIMIZE LINEUP')).toBeOnTheScreen()
})

test('whoever leaves in the middle hears no more of it', async () => {
  const { getState } = await open(league)
  await optimize()
  screen.unmount()
  await wait(5000)
  expect(getState().flowState.alerts).toEqual([])
  expect(goBack).not.toHaveBeenCalled()
})
