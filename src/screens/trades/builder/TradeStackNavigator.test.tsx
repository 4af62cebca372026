/*
 * Runs the whole trade builder in a real navigation container against a fake backend. `open` loads
 * a league with a given number of bench places, walks from the choice of a team through the choice
 * of players and stops at the step after it. The tests then check which step that is, what the
 * requests contain and where the user ends up. Bench size is what separates the two cases.
 */
import {
  NavigationContainer,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { requests } from '@/testing/fakeBackend'
import { sampleTeam } from '@/testing/league/sampleReply'
import { entry } from '@/testing/league/sampleRoster'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { press, settle } from '@/testing/steps'
import { TradeStackNavigator } from './TradeStackNavigator'

let now = Date.now()

// Each test's clock starts where the last one ended. Otherwise its first taps would be ignored as
// double taps.
beforeEach(() => jest.useFakeTimers({ now }))
// The fake clock is still running here, so this takes over the time that the test has advanced.
afterEach(() => {
  now = Date.now()
})

/**
 * Gives the flow a screen to return to once a proposal is accepted.
 */
const Home = () => null
const Root = createStackNavigatorWithErrorBoundary()

const App = () => {
  const reference = useNavigationContainerRef<ParamListBase>()
  return (
    <NavigationContainer
      onReady={() => NavigationService.setTopLevelNavigator(reference)}
      ref={reference}
    >
      <Root.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <Root.Screen component={Home} name="home" />
        <Root.Screen component={TradeStackNavigator} name={NAVIGATORS.TRADE} />
      </Root.Navigator>
    </NavigationContainer>
  )
}

const inView = () => NavigationService.getCurrentRoute().name
/**
 * Looks at every button on the screen, not just at the one in the footer. The query throws if
 * several are disabled, so it suits screens with at most one.
 */
const canProceed = () => screen.queryByRole('button', { disabled: true }) === null

/**
 * Each starter is a pair of slot and player id; bench players all go to slot 20.
 */
const rosterOf = (starters: readonly [string, string][], bench: readonly string[]) => ({
  rosters: {
    5: {
      O: [
        ...starters.map(([slot, playerId]) => entry(slot, playerId)),
        ...bench.map((playerId) => entry('20', playerId)),
      ],
    },
  },
})

/** The user's team has Quick, Reed, West, Rowe and Lane, the other team has Free and Holt. */
const withBenchOf = (places: number) => ({
  league: {
    teams: {
      1: sampleTeam(
        '1',
        '1',
        rosterOf(
          [
            ['1', '11'],
            ['2', '12'],
            ['5', '13'],
          ],
          ['14', '15'],
        ),
      ),
      2: sampleTeam('2', '2', rosterOf([['1', '10']], ['16'])),
    },
  },
  settings: {
    rosterSlots: [1, 2, 5, 20].map((id) => ({
      rosterSlotId: `${id}`,
      num: id === 20 ? `${places}` : '1',
    })),
  },
})

/**
 * Every proposal request takes the next of `replies`. Once they are used up the answer is `week`,
 * which counts as success.
 */
const open = async (benchPlaces: number, ...replies: object[]) => {
  // The same data fills the store and the backend's replies, so loading during the flow doesn't
  // replace the rosters under test.
  const different = withBenchOf(benchPlaces)
  const store = await openTeamWeek(different)
  const week = sampleWeek(different)
  answerWith(week, {
    'league/matchups': week,
    'league/team/proposetrade': () => replies.shift() ?? week,
    'league/teams': week,
  })
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  )
  // The navigation service gets its navigator in `onReady`, so this has to settle before
  // `navigate` is called.
  await settle()
  act(() => NavigationService.navigate(NAVIGATORS.TRADE, { screen: SCREENS.TRADE.KEY }))
  await settle()
  await press('Trade with Team 2')
  await press(/Continue$/)
  await press('Select A. Lane')
  expect(canProceed()).toBe(false)
  await press('Select A. Holt')
  await press('Select A. Free')
  await press(/Continue$/)
  return store
}

/**
 * Turns the query of each proposal request into an object and skips all other requests. The values
 * are therefore strings, even for lists.
 */
const sent = () =>
  requests().flatMap((request) =>
    request.startsWith('league/team/proposetrade')
      ? [Object.fromEntries(new URLSearchParams(request.split('?')[1]))]
      : [],
  )

test('a full team has to drop a player, and a refused proposal can be sent again', async () => {
  const refusal = { status: 400, body: { errors: [{ id: 'trade', message: 'He is locked.' }] } }
  // Three starting slots and two bench places hold five players. Giving Lane for Holt and Free
  // makes six, one too many.
  const store = await open(2, refusal)
  expect(inView()).toBe('trade-drop')
  expect(screen.getByText(/Select 1 player to drop/)).toBeOnTheScreen()
  // Lane already leaves with the trade, so he can't be dropped as well.
  expect(screen.queryByRole('button', { name: 'Select A. Lane' })).toBeNull()
  await press('Select A. Reed')
  await press('Select A. West')
  // Two are marked where one is needed. Unmarking Reed leaves West, whose id 13 is expected in the
  // proposal.
  expect(canProceed()).toBe(false)
  await press('Select A. Reed')
  await press(/Continue$/)

  fireEvent.changeText(screen.getByLabelText('Comment'), 'Deal!')
  await press(/Continue$/)
  expect(showDialog).toHaveBeenCalledWith({ message: 'He is locked.', title: 'Trade Failed' })
  await press(/Continue$/)
  // The ids 16 and 10 stand in the order in which Holt and Free were pressed.
  const proposal = {
    leagueId: '7',
    tradeeDraftPicks: '',
    tradeePlayerIds: '16,10',
    tradeeTeamId: '2',
    traderComments: 'Deal!',
    traderDraftPicks: '',
    traderDropPlayerIds: '13',
    traderPlayerIds: '15',
    traderTeamId: '1',
  }
  // Equal requests show that the comment and the players outlast the refusal.
  expect(sent()).toEqual([proposal, proposal])
  expect(store.getState().flowState.alerts).toMatchObject([{ message: 'Trade Proposed' }])
  expect(inView()).toBe('home')
})

test('a team with room goes straight to the review', async () => {
  // A third bench place makes room for all six players.
  await open(3)
  expect(inView()).toBe('trade-review')
})
