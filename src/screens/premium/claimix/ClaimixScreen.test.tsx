import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { requests } from '@/api/vuzazad/actions/fakeBackend'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { paramsOf } from '@/navigation/withRouteParams'
import { playerActions } from '@/store/actionTypes/player'
import { ClaimixScreen } from './ClaimixScreen'
import { claimixOf } from './claimixFilters'
import { openAdvisedTeam } from './sampleSuggestions'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))

const open = async (params: object = {}, ...team: Parameters<typeof openAdvisedTeam>) => {
  const store = await openAdvisedTeam(...team)
  render(
    <Provider store={store}>
      <ClaimixScreen {...claimixOf(paramsOf('claimix', params))} />
    </Provider>,
  )
  await settle()
  return store
}

const asked = () =>
  requests()
    .filter((request) => request.includes('/claimixplayers?'))
    .map((request) => Object.fromEntries(new URLSearchParams(request.split('?')[1])))

const choose = async (dropdown: string, option: string) => {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`${dropdown}$`) }))
  fireEvent.press(screen.getByLabelText(`${option} option`))
  await settle()
}

const rows = () => screen.queryAllByTestId('claimixPlayer')

test('begins with what the dashboard asks for, and asks again for another choice alone', async () => {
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
  expect(asked()).toHaveLength(1)
  await choose('Sort by', 'Team Wins')
  expect(screen.getAllByText('+0.13')).toHaveLength(3)
  await choose('Duration', 'Rest of Season')
  expect(asked().at(-1)).toMatchObject({ 'filter[interval]': 'restOfSeason' })
  expect(asked().at(-1)).not.toHaveProperty('filter[week]')
})

test('the lineup is one of a week', async () => {
  await open()
  await choose('Duration', 'Playoffs')
  fireEvent.press(screen.getByRole('tab', { name: 'Lineup' }))
  await settle()
  expect(asked().at(-1)).toMatchObject({ 'filter[interval]': 'week', 'filter[week]': '5' })
  expect(screen.getAllByText('Projected Points')).not.toHaveLength(0)
})

test('once somebody has come, what the others would bring is asked anew', async () => {
  const store = await open()
  const params = { leagueId: '7', returnWeek: 5, teamId: '1' }
  const type = playerActions.ADD_PLAYER_SUCCESS
  act(() => void store.dispatch({ type, payload: { params, response: {} } }))
  expect(rows()).toHaveLength(3)
  await settle()
  expect(asked()).toHaveLength(2)
})

test('players who cannot be loaded are told, with the reason that the league gives', async () => {
  const refusal = { status: 503, body: { errors: [{ title: 'The league is closed' }] } }
  const store = await open({}, { 'leagues/7/players': refusal })
  expect(store.getState().flowState.alerts).toMatchObject([
    { message: 'The league is closed', type: 'warning' },
  ])
  expect(screen.getByLabelText('Try again')).toBeVisible()
  expect(screen.queryByText('No players found')).toBeNull()
})
