import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { openStore, requests } from '@/api/vuzazad/actions/fakeBackend'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { playerActions } from '@/store/actionTypes/player'
import { openAdvisedTeam, suggest } from '../claimix/sampleSuggestions'
import { VeloraDashboardScreen } from './VeloraDashboardScreen'

jest.mock('@/platform/network/http')
jest.mock('@/navigation/navigationFunctions')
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

const drop = { data: [{ id: 'person-14', type: 'players' }] }

const swapFor = (playerId: string) => {
  const { attributes, relationships } = suggest(playerId)
  const drops = { benchPtsDropPlayers: drop, starterPtsDropPlayers: drop, winsDropPlayers: drop }
  return { attributes, relationships: { ...relationships, ...drops } }
}

const SUGGESTIONS = 'leagues/7/teams/1/claimixplayersperposition'

const open = async (store: Awaited<ReturnType<typeof openAdvisedTeam>>) => {
  render(
    <Provider store={store}>
      <VeloraDashboardScreen tab="" />
    </Provider>,
  )
  await settle()
}

const pressFirst = (label: string) => {
  const [first] = screen.getAllByLabelText(label)
  if (first) fireEvent.press(first)
}

const cards = () => screen.queryAllByTestId('comparisonCard').length
const asked = () => requests().filter((request) => request.startsWith(SUGGESTIONS)).length

test('a suggestion leads to the player, and once somebody has come there is new advice', async () => {
  const store = await openAdvisedTeam({ [SUGGESTIONS]: { data: [swapFor('23')] } })
  await open(store)
  expect([cards(), asked()]).toEqual([3, 3])

  pressFirst('Close Button')
  expect(cards()).toBe(2)
  pressFirst('Place Waiver')
  expect(debouncedNavigate).toHaveBeenCalledWith('add-player-navigator', {
    params: expect.objectContaining({ fromScreen: 'velora-dashboard', playerId: '23' }),
    screen: 'add-player',
  })

  const params = { leagueId: '7', returnWeek: 5, teamId: '1' }
  const type = playerActions.ADD_PLAYER_SUCCESS
  act(() => void store.dispatch({ type, payload: { params, response: {} } }))
  await settle()
  expect([cards(), asked()]).toEqual([2, 6])
})

test('what can’t be loaded is told above the advice that there is', async () => {
  await open(await openAdvisedTeam({ [SUGGESTIONS]: { data: [swapFor('21')] } }))
  expect(screen.getByText('Error loading your team')).toBeOnTheScreen()
  expect(cards()).toBe(3)
})

test('whoever has no team reads what the tools do, and finds the ways to a league', async () => {
  await open(openStore())
  expect(screen.getByText('Trade Machine')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Join a league' })).toBeOnTheScreen()
  expect(requests()).toEqual([])
})
