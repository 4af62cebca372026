/*
 * Tests the switcher against a real store that is filled by dispatching a login and a leagues
 * reply. `open` does this and renders the connected component, then returns the store so that a
 * test can read the selection. `toggle` presses the header's button and needs the fake timers that
 * are set before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { leagueActions } from '@/store/actionTypes/league'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { setWeek } from '@/store/selectedSlice'
import { sampleLeague, sampleReply, sampleTeam } from '@/testing/league/sampleReply'
import { LeagueSwitcher } from './LeagueSwitcher'

const metrics = {
  frame: { height: 800, width: 400, x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 24 },
}

/**
 * Integer keys are listed in ascending order, so the Puffins come first here. `leagueIds` in
 * `open` has the opposite order, which shows that the list follows the user's order and not the
 * object's.
 */
const OWN_TEAMS = { 7: 'Puffins', 8: 'Owls' }

const league = ([id, name]: readonly [string, string]) =>
  sampleLeague(id, { teams: { 1: sampleTeam('1', '1', { name }) } })

/**
 * Keys are league ids, values are team names. The reply names leagues 8 and 7 even if only one of
 * them is passed.
 */
const open = (teams: Readonly<Record<string, string>>) => {
  const store = createVuzazadStore()
  const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
  store.dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  const leaguesResponse = sampleReply(
    { 102025: Object.entries(teams).map(league) },
    { leagueIds: ['8', '7'] },
  )
  store.dispatch({ type: leagueActions.GET_USER_LEAGUES_SUCCESS, payload: { leaguesResponse } })
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <LeagueSwitcher />
      </SafeAreaProvider>
    </Provider>,
  )
  return store
}

const list = () => screen.queryByTestId('dropdownModal')

/** Waits before it presses, so that two presses don't count as one. */
const toggle = () => {
  // Moves the fake clock on by a second, without real waiting.
  jest.advanceTimersByTime(1000)
  fireEvent.press(screen.getByTestId('navBarDropDown'))
}

beforeEach(() => jest.useFakeTimers())

test('a user with one team has no list', () => {
  open({ 7: 'Puffins' })
  expect(screen.queryByTestId('navBarDropDown')).toBeNull()
})

test('the list has the user’s order of teams, and only a choice selects another league', () => {
  const store = open(OWN_TEAMS)
  toggle()
  // The title is hidden while the list is open, so the names found here are those of the rows.
  expect(screen.getAllByText(/Puffins|Owls/).map(({ props }) => props.children)).toEqual([
    'Owls',
    'Puffins',
  ])
  fireEvent.press(screen.getByText('Puffins'))
  expect(list()).toBeNull()
  expect(store.getState().selectedState.leagueId).toBe('7')
  // `getByText` fails on two matches. The name is now in the title alone, as the list is closed.
  expect(screen.getByText('Puffins')).toBeOnTheScreen()

  // Gives the selection a second value, to check that closing without a choice changes neither the
  // league nor the week.
  act(() => void store.dispatch(setWeek(3)))
  toggle()
  fireEvent.press(screen.getByLabelText('Close'))
  expect(list()).toBeNull()
  expect(store.getState().selectedState).toMatchObject({ leagueId: '7', week: 3 })
})
