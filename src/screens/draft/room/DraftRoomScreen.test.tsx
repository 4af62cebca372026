/*
 * Renders the whole draft room inside a real navigator and store, with a fake backend for the
 * requests and a fake draft server for the socket. `enter` takes each test past the loading
 * screen. After that, `say` and `hangUp` act for the server, `pass` moves the time on, and the
 * tests check what the user can see or press.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import {
  answer,
  draftInfo,
  HISTORY_OVER,
  hangUp,
  newest,
  picked,
  rosterSlots,
  say,
  success,
} from '@/testing/draft/fakeDraft'
import { backend, openStore } from '@/testing/fakeBackend'
import { speakEnglish } from '@/testing/speakEnglish'
import { pass, settle } from '@/testing/steps'
import { SECOND } from '@/util/durations'
import { DraftRoomScreen } from './DraftRoomScreen'

jest.mock('@/platform/system/sounds', () => ({ playSound: () => () => undefined }))
jest.mock('../header/leavingAd')

beforeAll(speakEnglish)

/**
 * Gives a response the shape in which game data comes: stored under the game's id, next to a
 * config that names the current game.
 */
const ofGame = (members: object) => ({
  games: { 1: { gameId: '1', ...members } },
  systemConfig: { currentGameId: '1' },
})

const Stack = createStackNavigator<ParamListBase>()
const screens = withRouteParams<'draft-client-navigator'>({
  'draft-client-navigator': DraftRoomScreen,
})

/**
 * Can be called again while the room is open. Later requests then get the new answers, which is
 * how a test changes the draft's format.
 */
const answerWith = (draftFormat?: string) =>
  backend({
    'game/rosterslots': ofGame({ positionCategories: { O: {} }, rosterSlots }),
    'game/stats': ofGame({ stats: { 1: {} } }),
    'league/draftinfo': draftInfo(draftFormat),
    'players/draftclient': ofGame({
      players: { a: { firstName: 'Abel', lastName: 'Quick', name: 'Abel Quick', position: 'QB' } },
    }),
  })

const enter = async (draftFormat?: string) => {
  answerWith(draftFormat)
  render(
    <Provider store={openStore('10')}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            component={screens['draft-client-navigator']}
            initialParams={{ leagueId: '7' }}
            name={NAVIGATORS.DRAFT_CLIENT}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  // Lets the first requests finish, so that there is a socket for `answer` to open.
  await pass(0)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  // The user can leave while the draft is loading.
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen()
  answer()
  // The tabs replace the loading screen only after the login has succeeded, the history is over
  // and the players have loaded.
  act(() => say(success(), HISTORY_OVER, { op: 'time', value: Date.now() }))
  await settle()
  expect(screen.queryByLabelText('Loading')).toBeNull()
}

test('the header shows the clock and each new pick, and has a button to leave', async () => {
  await enter()
  act(() => say({ op: 'time_for_pick', current_time: Date.now(), pick_time: Date.now() + 90_000 }))
  expect(screen.getByText('YOUR PICK')).toBeOnTheScreen()
  expect(screen.getByText('1:30')).toBeOnTheScreen()
  // Eighty seconds pass in steps of ten, with a message after each, because the room takes 15
  // seconds of silence for a lost connection. With the 3 seconds below, 83 of the 90 are gone and
  // 0:07 is left.
  for (let tenth = 0; tenth < 8; tenth++) {
    await pass(10 * SECOND)
    act(() => say({ op: 'time', value: Date.now() }))
  }
  await pass(3 * SECOND)
  expect(screen.getByText('0:07')).toBeOnTheScreen()

  act(() => say(picked(1, 1, 'a')))
  expect(within(screen.getByTestId('newPick')).getByText('A. Quick')).toBeOnTheScreen()
  expect(screen.getByText("Atlas' pick is in")).toBeOnTheScreen()
  // The second pick comes 2 seconds after the first. Two more seconds later, the first
  // announcement's time may be up, but the second must still be in view.
  await pass(2 * SECOND)
  act(() => say(picked(2, 2, 'b')))
  // The end of the first announcement doesn't end the second one.
  await pass(2 * SECOND)
  expect(screen.getByText("Bravo's pick is in")).toBeOnTheScreen()
  await settle()
  // Team 1 has made pick 1 and team 2 has made pick 2. Team 2 picks again before the user's next
  // turn, so one pick is left to wait for.
  expect(screen.getByText('You are 1 pick away')).toBeOnTheScreen()

  const popToTop = jest.spyOn(NavigationService, 'popToTop')
  fireEvent.press(screen.getByLabelText('Close'))
  // Presses the second button of the dialog that asks whether to leave. Before that, nothing has
  // been closed.
  jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  expect(popToTop).toHaveBeenCalledTimes(1)
})

test('after the draft, the clock says what it counts, and the user leaves without a question', async () => {
  await enter()
  // Two teams with two picks each make four in all, so these messages complete the draft.
  act(() => say(picked(1, 1, 'a'), picked(2, 2, 'b'), picked(3, 2, 'c'), picked(4, 1, 'd')))
  await pass(4 * SECOND)
  expect(screen.getByText('The draft has ended')).toBeOnTheScreen()
  expect(screen.getByText('CLOSES IN')).toBeOnTheScreen()
  // Spying on the same method again can return the earlier spy with its recorded calls. Clearing
  // it makes the count below start at zero.
  const popToTop = jest.spyOn(NavigationService, 'popToTop').mockClear()
  fireEvent.press(screen.getByLabelText('Close'))
  // No dialog button is pressed here, so the call comes straight from the Close button.
  expect(popToTop).toHaveBeenCalledTimes(1)
})

test('a lost connection stops the clock and shows a message until the draft is back', async () => {
  await enter()
  act(() => say({ op: 'time_for_pick', current_time: Date.now(), pick_time: Date.now() + 90_000 }))
  expect(screen.getByText('YOUR TURN!')).toBeOnTheScreen()
  act(hangUp)
  await pass(4 * SECOND)
  // Neither form of the turn message may stay, since the user can't pick without a connection.
  expect(screen.queryByText(/YOUR (PICK|TURN)/)).toBeNull()
  expect(screen.getByText('-:--')).toBeOnTheScreen()
  expect(screen.getAllByText(/Can’t reach the draft/)).not.toHaveLength(0)
  answer()
  act(() => say(success(), HISTORY_OVER, { op: 'time', value: Date.now() }))
  await settle()
  expect(screen.getByText('YOUR PICK')).toBeOnTheScreen()
  expect(screen.queryByText(/Can’t reach the draft/)).toBeNull()
})

test('only the tab bar leaves space for the phone’s navigation bar', async () => {
  await enter()
  // The tab bar's style already gets the safe area insets. A `bottom` edge on a view above it
  // would leave the same space twice.
  const edges = screen.UNSAFE_getAllByType(SafeAreaView).flatMap(({ props }) => props.edges)
  expect(edges).not.toContain('bottom')
})

test('a user on autopick can switch it off', async () => {
  await enter()
  // No message has set autopick in this test. It is on because all teams count as on autopick
  // after a login until the server says otherwise.
  fireEvent(screen.getByLabelText('Autopick toggle on'), 'valueChange', false)
  expect(newest().sent.at(-1)).toEqual({ op: 'set_autopick', value: false })
  // The server hasn't answered the command, so the notice goes away on the user's action alone.
  expect(screen.queryByText('You are on autopick')).toBeNull()
})

test.each([
  ['standard', 'BOARD'],
  ['auction', 'SALARY CAP'],
])(
  'a draft (%s) opens on the tab %s, and shows a badge for unread messages',
  async (draftFormat, middle) => {
    await enter(draftFormat)
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(middle)
    // The message arrives while the middle tab is in view, so it counts as unread until the chat
    // is opened.
    act(() => say({ op: 'chat', message: 'Hello', team: 2 }))
    expect(screen.queryAllByLabelText('Dot Badge')).not.toHaveLength(0)
    fireEvent.press(screen.getByText('CHAT'))
    await settle()
    expect(screen.queryByLabelText('Dot Badge')).toBeNull()
  },
)

// The board exists only in the standard format, so its user is moved to the new initial tab. The
// players tab exists in both formats, so its user stays there.
test.each([
  ['BOARD', 'SALARY CAP'],
  ['PLAYERS', 'PLAYERS'],
])('if the draft gets another format, a user on the tab %s is then on %s', async (tab, then) => {
  await enter()
  fireEvent.press(screen.getByText(tab))
  // Must come before the connection is lost, so that the request for the new room already gets the
  // auction format.
  answerWith('auction')
  act(hangUp)
  await pass(4 * SECOND)
  answer()
  // The old room has closed, so the app asks for the new one.
  act(() => say({ op: 'error', message: 'You don’t have a team in this draft.' }))
  await settle()
  // This opens the second socket since the loss. The first one ended with the refusal above.
  answer()
  act(() => say(success(), HISTORY_OVER))
  await settle()
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(then)
})
