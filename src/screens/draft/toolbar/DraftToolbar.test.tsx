/*
 * Plays an auction from the server's messages to what the user sees and what the app sends back.
 * `enterSale` sets the stage for each test: a fake auction room with two teams, one loaded player
 * and the rendered toolbar. From then on `say` speaks for the server, and `newest().sent` holds
 * what left through the socket. State changes from outside a press are wrapped in `act`, so that
 * the toolbar has rendered again before the next check.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Keyboard } from 'react-native'
import { Provider } from 'react-redux'
import { DraftWebSocket } from '@/api/draft/DraftWebSocket'
import { draftActions } from '@/store/actionTypes/draft'
import { enterFakeDraft } from '@/testing/draft/enterFakeDraft'
import { HISTORY_OVER, newest, picked, say, success } from '@/testing/draft/fakeDraft'
import { DraftToolbar } from './DraftToolbar'

beforeEach(() => jest.useFakeTimers())

const enterSale = async () => {
  const store = await enterFakeDraft('auction')
  // A budget of 20 leaves room for the offers in these tests, which go up to 12.
  const teams = [1, 2].map((team_id) => ({ auction_budget: 20, team_id }))
  say(success({ teams }), HISTORY_OVER)
  const players = { a: { firstName: 'Abel', lastName: 'Quick', position: 'QB' } }
  store.dispatch({
    type: draftActions.GET_DRAFT_PLAYERS_SUCCESS,
    payload: { draftPlayersResponse: { games: { 1: { players } } } },
  })
  render(
    <Provider store={store}>
      <NavigationContainer>
        <DraftToolbar analytics={{}} scroll />
      </NavigationContainer>
    </Provider>,
  )
}

const field = () => screen.getByLabelText('Enter offer text field')
const offer = (team_id: number, auction_bid: number) => ({
  op: 'bid_on_player',
  auction_bid,
  team_id,
})

test('the user outbids another team until the player is sold', async () => {
  await enterSale()
  // Nobody has been nominated or sold yet, so the toolbar has no player to show.
  expect(screen.queryByText('A. Quick')).toBeNull()

  act(() => say({ op: 'player_nominated', player_id: 'a' }, offer(2, 3)))
  expect(screen.getByText('A. Quick')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Current Offer +1'))
  // The field is empty, so the button adds 1 to the other team's 3.
  expect(newest().sent.at(-1)).toEqual({ op: 'bid_on_player', auction_bid: 4, player_id: 'a' })
  act(() => say(offer(1, 4)))
  // Team 1 is the user's, and nobody can outbid himself.
  expect(screen.getByLabelText('Current Offer +1')).toBeDisabled()

  act(() => say(offer(2, 5)))
  fireEvent.changeText(field(), '$1 2')
  // Only digits reach the store, so "$1 2" becomes "12".
  expect(field().props.value).toBe('12')
  fireEvent.press(screen.getByLabelText('Offer'))
  expect(newest().sent.at(-1)).toEqual({ op: 'bid_on_player', auction_bid: 12, player_id: 'a' })
  // The offer has left, which empties the field.
  expect(field().props.value).toBe('')

  act(() => say(picked(1, 1, 'a', { auction_cost: 12 })))
  expect(screen.getByText('A. Quick')).toBeOnTheScreen()
  expect(screen.getByLabelText('Current Offer +1')).toBeDisabled()
  expect(screen.getByText('Sold For: $12')).toBeOnTheScreen()
})

test('one dollar more can be offered as soon as the user has stopped typing', async () => {
  await enterSale()
  act(() => say({ op: 'player_nominated', player_id: 'a' }, offer(2, 3)))
  const oneMore = () => screen.getByLabelText('Current Offer +1')
  const openKeyboard = () => {
    fireEvent(field(), 'focus')
    act(() => DeviceEventEmitter.emit('keyboardDidShow', {}))
  }
  openKeyboard()
  // Focus and an open keyboard together count as typing, and an empty field then offers nothing.
  expect(oneMore()).toBeDisabled()
  // The back button closes the keyboard, but the field keeps the focus.
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}))
  expect(oneMore()).toBeEnabled()

  openKeyboard()
  fireEvent.changeText(field(), '5')
  // The mock blurs the field in place of the system. No `keyboardDidHide` follows, so the lost
  // focus alone has to end the typing.
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => void fireEvent(field(), 'blur'))
  fireEvent.press(screen.getByLabelText('Offer'))
  act(() => say(offer(1, 5), offer(2, 6)))
  expect(oneMore()).toBeEnabled()
})

test('an offer that can’t be sent stays in the field', async () => {
  await enterSale()
  act(() => say({ op: 'player_nominated', player_id: 'a' }))
  fireEvent.changeText(field(), '9')
  act(() => DraftWebSocket.sharedSocket?.close())
  fireEvent.press(screen.getByLabelText('Offer'))
  // The closed socket refuses the offer, so the amount isn't cleared.
  expect(field().props.value).toBe('9')
})
