/*
 * Runs the whole claim flow in a real navigation container, from the offer to the choice of a drop
 * and back to the home screen. The app has an empty home screen and the flow above it, so leaving
 * the flow can be seen in the current route. openOffer fills the store first and sets the
 * backend's answers afterwards, which lets a test open the offer with data that is already out of
 * date.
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
import { requests } from '@/testing/fakeBackend'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { press, settle } from '@/testing/steps'
import { AddPlayerStackNavigator } from './AddPlayerStackNavigator'

const Home = () => null
const Root = createStackNavigatorWithErrorBoundary()

const App = () => {
  const reference = useNavigationContainerRef<ParamListBase>()
  // The service gets its navigator only when the container is ready, so openOffer must render and
  // settle before it navigates.
  return (
    <NavigationContainer
      onReady={() => NavigationService.setTopLevelNavigator(reference)}
      ref={reference}
    >
      <Root.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <Root.Screen component={Home} name="home" />
        <Root.Screen component={AddPlayerStackNavigator} name={NAVIGATORS.ADD_PLAYER} />
      </Root.Navigator>
    </NavigationContainer>
  )
}

const inView = () => NavigationService.getCurrentRoute().name

/**
 * A budget of 45 makes the 20 percent button give an offer of 9.
 */
const stats = { season: { 2025: { waiverBudgetRemaining: 45, waiverPriority: '1' } } }
const inBudgetLeague = {
  league: { players: { 10: { waiverEndDate: '2025-10-08' } } },
  team: { stats },
}

/** Opens the offer for a player. `told` is the server's latest data about the player. */
const openOffer = async (told: Parameters<typeof sampleWeek>[0]) => {
  // The store always starts with the player on waivers; told reaches the screen only through the
  // loads that follow.
  const store = await openTeamWeek(inBudgetLeague)
  const week = sampleWeek(told)
  const details = { 'league/playerdetails': week, 'player/details': week }
  answerWith(week, { 'league/team/addplayer': week, ...details })
  render(
    <Provider store={store}>
      <App />
    </Provider>,
  )
  await settle()
  act(() =>
    NavigationService.navigate(NAVIGATORS.ADD_PLAYER, {
      screen: SCREENS.ADD_PLAYER_WAIVER_BID.KEY,
      params: { playerId: '10' },
    }),
  )
  await settle()
}

test('a player whom another team has just taken can’t be claimed', async () => {
  // The store still has him as claimable, so the message and the disabled button can come only
  // from the newly loaded owner.
  await openOffer({ ...inBudgetLeague, league: { players: { 10: { ownerTeamId: '2' } } } })
  expect(screen.getByText('Abel Free is already on another team.')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Submit waiver claim' })).toBeDisabled()
})

test('the offer is sent with the claim, and a successful claim closes the whole flow', async () => {
  await openOffer(inBudgetLeague)
  await press('20 percent budget')
  // Sends no claim yet; it leads on to the choice of a drop and carries the offer along as
  // waiverBid.
  await press('Submit waiver claim')
  await press('Go back')
  // The offer outlives the way forward and back, since a typed offer is cleared only after a
  // successful claim.
  expect(screen.getByDisplayValue('9')).toBeOnTheScreen()

  await press('Submit waiver claim')
  // The sample roster has no free place, so the claim button needs a drop before it can be
  // pressed.
  fireEvent.press(screen.getByRole('checkbox', { name: 'A. Reed' }))
  await press('Add Waiver Claim')
  const claim = requests().find((request) => request.startsWith('league/team/addplayer'))
  expect(claim).toMatch(/waiverBid=9/)
  // Going back by the navigator's name leaves both screens of the flow at once, not just the last
  // one.
  expect(inView()).toBe('home')
})
