/*
 * Tests the waiver tool's screen with a real store and a fake backend. `open` prepares a team and
 * renders the screen with route parameters, `choose` works a dropdown as a user would, and `asked`
 * reads back the requests for suggestions. Most checks compare those requests with the rows on
 * screen, which shows when a choice or a change in the store leads to another load.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { paramsOf } from '@/navigation/withRouteParams'
import { playerActions } from '@/store/actionTypes/player'
import { requests } from '@/testing/fakeBackend'
import { sampleWeek } from '@/testing/league/sampleTeamWeek'
import { openAdvisedTeam } from '@/testing/league/sampleWaiverAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { ClaimixScreen } from './ClaimixScreen'
import { claimixOf } from './claimixFilters'

beforeAll(speakEnglish)

/**
 * The parameters pass through `paramsOf` and `claimixOf`, as raw route values, before they reach
 * the screen as props.
 */
const show = (store: Awaited<ReturnType<typeof openAdvisedTeam>>, params: object = {}) => {
  render(
    <Provider store={store}>
      <ClaimixScreen {...claimixOf(paramsOf('claimix', params))} />
    </Provider>,
  )
  return settle()
}

/**
 * The first argument holds route parameters. Any others go to `openAdvisedTeam`, such as the
 * server's answers.
 */
const open = async (params: object = {}, ...team: Parameters<typeof openAdvisedTeam>) => {
  const store = await openAdvisedTeam(...team)
  await show(store, params)
  return store
}

/**
 * Turns the query of each request for suggestions into an object, oldest first.
 * `?filter[week]=5&sort=x` becomes { 'filter[week]': '5', sort: 'x' }.
 */
const asked = () =>
  requests()
    .filter((request) => request.includes('/claimixplayers?'))
    .map((request) => Object.fromEntries(new URLSearchParams(request.split('?')[1])))

const choose = async (dropdown: string, option: string) => {
  // The `$` ties the label to the end of the button's name, so text in front of the label doesn't
  // matter.
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`${dropdown}$`) }))
  fireEvent.press(screen.getByLabelText(`${option} option`))
  await settle()
}

const rows = () => screen.queryAllByTestId('claimixPlayer')

test('the route sets the first filters, and a different choice reloads the list', async () => {
  await open({ initialPositionId: '2', initialSort: 'benchPointsPercentChange' })
  expect(asked()).toEqual([
    {
      'filter[interval]': 'week',
      'filter[playerStatus]': 'available',
      'filter[positionId]': '2',
      'filter[week]': '5',
      sort: 'benchPointsPercentChange',
    },
  ])
  expect(rows()).toHaveLength(3)
  expect(screen.getAllByText('+0.40')).toHaveLength(3)

  await choose('Player Position', 'RB')
  // Still one request: the position is applied to players who are already loaded.
  expect(asked()).toHaveLength(1)
  await choose('Sort by', 'Team Wins')
  expect(screen.getAllByText('+0.13')).toHaveLength(3)
  await choose('Duration', 'Rest of Season')
  expect(asked().at(-1)).toMatchObject({ 'filter[interval]': 'restOfSeason' })
  // The rest of the season isn't one week, so the request must leave the week out.
  expect(asked().at(-1)).not.toHaveProperty('filter[week]')
})

test('the lineup tab goes back to the current week if a longer period was selected', async () => {
  await open()
  // "Playoffs" is a duration without a single week, which the lineup can't keep.
  await choose('Duration', 'Playoffs')
  fireEvent.press(screen.getByRole('tab', { name: 'Lineup' }))
  await settle()
  expect(asked().at(-1)).toMatchObject({ 'filter[interval]': 'week', 'filter[week]': '5' })
  expect(screen.getAllByText('Projected Points')).not.toHaveLength(0)
})

test('when a new week begins, its suggestions are loaded', async () => {
  // The same sample answers both the game state and the week's statistics, so the two agree that
  // it is week 6.
  const next = sampleWeek({ state: { week: '6' } })
  const store = await open({}, { 'game/state': next, 'players/weekstats': next })
  // This `getState` is the API action that fetches the game state, not the store's method.
  await act(() => store.dispatch(getState()))
  await settle()
  expect(asked()).toMatchObject([{ 'filter[week]': '5' }, { 'filter[week]': '6' }])
  expect(screen.getByText('This Week')).toBeVisible()
})

test('suggestions are loaded again after a player has joined the team', async () => {
  const store = await open()
  const params = { leagueId: '7', returnWeek: 5, teamId: '1' }
  const type = playerActions.ADD_PLAYER_SUCCESS
  act(() => void store.dispatch({ type, payload: { params, response: {} } }))
  // Checked before `settle`: the rows stay on screen right after the player has joined, while the
  // second request is still to come.
  expect(rows()).toHaveLength(3)
  await settle()
  expect(asked()).toHaveLength(2)
})

test('players whom a sign-out has removed are loaded with the suggestions', async () => {
  const store = await openAdvisedTeam()
  // The players are purged before the screen is mounted, so the name below can appear only if the
  // screen loads them again.
  store.dispatch({ type: playerActions.PURGE_ALL })
  await show(store)
  expect(screen.getByText('M. Baker')).toBeVisible()
})

test('a failed load shows the reason that the server gives', async () => {
  // The players' request fails here, not the one for suggestions. That is enough to make the whole
  // load fail.
  const refusal = { status: 503, body: { errors: [{ title: 'The league is closed' }] } }
  const store = await open({}, { 'leagues/7/players': refusal })
  expect(store.getState().flowState.alerts).toMatchObject([
    { message: 'The league is closed', type: 'warning' },
  ])
  expect(screen.getByLabelText('Try again')).toBeVisible()
  // A failed load must not look like an empty result.
  expect(screen.queryByText('No players found')).toBeNull()
})
