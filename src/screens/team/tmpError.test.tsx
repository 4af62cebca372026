/*
 * Takes two screens through a network error and its reset, and prints what the store holds and the
 * screens show along the way. One test changes the roster's week first, the other starts an
 * optimization. The screens render inside a store provider and an error boundary, with waits
 * between the steps. This import stands first so that its side effects happen before the modules
 * below are loaded.
 */
import './aTmpNav'
import { act, render, screen, fireEvent } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { ErrorBoundary } from '@/components/errorView/ErrorBoundary'
import { networkError, resetLastError } from '@/store/errorSlice'
import { setWeek } from '@/store/selectedSlice'
import { openTeamWeek } from './roster/sampleTeamWeek'
import { TeamRosterScreen } from './TeamRosterScreen'
import { OptimizeLineupScreen } from './lineup/OptimizeLineupScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The screens are rendered without a navigator, so focus is fixed to true.
  useIsFocused: () => true,
}))
/**
 * Waits in real time inside act, so updates that arrive in these 1.5 seconds are applied before
 * the next step.
 */
const settle = () => act(() => new Promise((r) => setTimeout(r, 1500)))
test('week', async () => {
  const store = await openTeamWeek()
  render(<Provider store={store}><ErrorBoundary><TeamRosterScreen leagueId="7" teamId="2" /></ErrorBoundary></Provider>)
  await settle()
  act(() => void store.dispatch(setWeek(6)))
  await settle()
  console.log(JSON.stringify(store.getState().selectedState), Object.keys(store.getState().teamRosterState.teamRosters?.['7']?.['2'] ?? {}))
  console.log(store.getState().errorState, screen.queryAllByText(/./).map((t) => t.props.children).join('|').slice(0,300))
  // The error comes after the change to week 6, so the later prints show whether that week
  // outlasts the error and its reset.
  act(() => void store.dispatch(networkError()))
  await settle()
  console.log('week', store.getState().selectedState.week, screen.queryAllByText(/./).map((t) => t.props.children).join('|').slice(0,300), store.getState().errorState)
  act(() => void store.dispatch(resetLastError()))
  await settle()
  console.log('week', store.getState().selectedState.week)
})
// The waits add up to 8.26 seconds (1.5 + 0.26 + 1.5 + 1.5 + 3.5), which is why the test has a
// limit of 10.
test('opt', async () => {
  const store = await openTeamWeek()
  render(<Provider store={store}><ErrorBoundary><OptimizeLineupScreen points="8.24" week={5} /></ErrorBoundary></Provider>)
  await settle()
  // Only the start of the touch is fired, so what follows can't depend on its release.
  fireEvent(screen.getByRole('button', { name: 'Optimize' }), 'pressIn')
  await act(() => new Promise((r) => setTimeout(r, 260)))
  console.log(!!screen.queryByText('OPTIMIZING'), screen.queryAllByText(/./).map((t) => t.props.children).join('|').slice(0,300))
  act(() => void store.dispatch(networkError()))
  await settle()
  act(() => void store.dispatch(resetLastError()))
  await settle()
  await act(() => new Promise((r) => setTimeout(r, 3500)))
  console.log(!!screen.queryByText('OPTIMIZING'))
}, 10000)
