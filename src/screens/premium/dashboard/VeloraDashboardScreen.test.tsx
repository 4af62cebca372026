/*
 * Renders the connected dashboard on a store with a fake backend and checks what users see, which
 * requests go out and where presses lead. `openAdvisedTeam` prepares a store whose backend gives
 * the passed answers by path, and `open` renders the screen and waits for its loads. The last test
 * uses a plain store instead, to get a user without a team.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { playerActions } from '@/store/actionTypes/player'
import { openStore, requests } from '@/testing/fakeBackend'
import { suggest as suggestTrades } from '@/testing/league/sampleTradeAdvice'
import { openAdvisedTeam, suggest } from '@/testing/league/sampleWaiverAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { VeloraDashboardScreen } from './VeloraDashboardScreen'

// Replaced by mocks, so that a press changes no screen and the test can look at the arguments of
// the call.
jest.mock('@/navigation/navigationFunctions')

beforeAll(speakEnglish)

const drop = { data: [{ id: 'person-14', type: 'players' }] }

/**
 * A suggestion to add `playerId`, with the same player to drop for each of the three metrics.
 * `drops` is spread last, so that it wins over relationships of the same name in the sample.
 */
const swapFor = (playerId: string) => {
  const { attributes, relationships } = suggest(playerId)
  const drops = { benchPtsDropPlayers: drop, starterPtsDropPlayers: drop, winsDropPlayers: drop }
  return { attributes, relationships: { ...relationships, ...drops } }
}

/**
 * The requests for all three metrics begin with this path, so one answer serves them all, and each
 * full load adds three to `asked()`.
 */
const SUGGESTIONS = 'leagues/7/teams/1/claimixplayersperposition'

const open = async (store: Awaited<ReturnType<typeof openAdvisedTeam>>) => {
  render(
    <Provider store={store}>
      <VeloraDashboardScreen tab="" />
    </Provider>,
  )
  await settle()
}

/**
 * The same label is on several cards. If there is none, `getAllByLabelText` throws, so a missing
 * button fails the test.
 */
const pressFirst = (label: string) => {
  const [first] = screen.getAllByLabelText(label)
  if (first) fireEvent.press(first)
}

const cards = () => screen.queryAllByTestId('comparisonCard').length
const asked = () => requests().filter((request) => request.startsWith(SUGGESTIONS)).length

test('suggestions can be dismissed or claimed, and reload when a player is added', async () => {
  const store = await openAdvisedTeam({ [SUGGESTIONS]: { data: [swapFor('23')] } })
  await open(store)
  // One suggestion for each of the three metrics makes three cards, from three requests.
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
  // `void` keeps the result of the dispatch from `act`, which would treat a returned promise as
  // asynchronous work to be awaited.
  act(() => void store.dispatch({ type, payload: { params, response: {} } }))
  await settle()
  // The added player triggers a second load, thus 3 + 3 = 6 requests. The dismissed card stays
  // away although its suggestion was sent again.
  expect([cards(), asked()]).toEqual([2, 6])
})

test('if the team can’t be loaded, an error and the suggestions are shown', async () => {
  await open(await openAdvisedTeam({ [SUGGESTIONS]: { data: [swapFor('21')] } }))
  expect(screen.getByText('Couldn’t load your team')).toBeOnTheScreen()
  // `loadDashboard` hands over the suggestions even if one of the team's loads has failed.
  expect(cards()).toBe(3)
})

// Abel Rowe is the injured running back. Player 23 is a running back too, so a trade for him fills
// the hole; player 10 has another position, so the text for no match is expected.
test.each([
  ['of the same position', '23', /found possible trades to fix it/],
  ['of another position', '10', /Go beyond waivers/],
])(
  'with an injured running back and a suggested trade for a player %s, the page says what it found',
  async (_, gets, text) => {
    const isKeyEnabled = jest.spyOn(FeatureService.shared, 'isKeyEnabled')
    // Switches on the trade machine and no other feature. Without it, suggested trades are
    // ignored, and both cases would show the same text.
    isKeyEnabled.mockImplementation((key) => key === FEATURE_TRADE_MACHINE)
    const store = await openAdvisedTeam({
      'leagues/7/teams/1/tradecoach': suggestTrades([gets, '13']),
    })
    // A player in the form the server sends. An empty `injuryGameStatus` stands for a healthy one.
    const back = (playerId: string, name: string, injuryGameStatus: string) => ({
      attributes: {
        injuryGameStatus,
        legacyIds: { vuzazadPlayerId: playerId },
        name,
        position: 'RB',
      },
      id: `person-${playerId}`,
    })
    store.dispatch({
      type: playerActions.GET_PLAYERS_V3_SUCCESS,
      payload: { data: [back('14', 'Abel Rowe', 'Injured Reserve'), back('23', 'Max Cooper', '')] },
    })
    await open(store)
    expect(screen.getByText('Abel Rowe')).toBeOnTheScreen()
    expect(screen.getByText(text)).toBeOnTheScreen()
  },
)

test('users without a team see what the tools do and can join a league', async () => {
  await open(openStore())
  expect(screen.getByText('Trade Machine')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Join a league' })).toBeOnTheScreen()
  // Nothing may be loaded without a team, as there are no ids to ask with.
  expect(requests()).toEqual([])
})
