import { NavigationContainer, type ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { Provider } from 'react-redux'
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
} from '@/api/draft/fakeDraft'
import { backend, openStore } from '@/api/vuzazad/actions/fakeBackend'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { DraftRoomScreen } from './DraftRoomScreen'

jest.mock('@/platform/network/http')
jest.mock('@/platform/network/webSocket')
jest.mock('@/platform/system/sounds', () => ({ playSound: () => () => undefined }))
jest.mock('@/platform/views/dialog')
jest.mock('../header/leavingAd')

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)
beforeEach(() => jest.useFakeTimers())

const later = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

const ofGame = (members: object) => ({
  games: { 1: { gameId: '1', ...members } },
  systemConfig: { currentGameId: '1' },
})

const Stack = createStackNavigator<ParamListBase>()
const screens = withRouteParams<'draft-client-navigator'>({
  'draft-client-navigator': DraftRoomScreen,
})

const enter = async (draftFormat?: string) => {
  backend({
    'game/rosterslots': ofGame({ positionCategories: { O: {} }, rosterSlots }),
    'game/stats': ofGame({ stats: { 1: {} } }),
    'league/draftinfo': draftInfo(draftFormat),
    'players/draftclient': ofGame({
      players: { a: { firstName: 'Abel', lastName: 'Quick', name: 'Abel Quick', position: 'QB' } },
    }),
  })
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
  await later(0)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  // Nobody is locked in with a draft that doesn't answer.
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen()
  answer()
  act(() => say(success(), HISTORY_OVER, { op: 'time', value: Date.now() }))
  await later(1)
  expect(screen.queryByLabelText('Loading')).toBeNull()
}

test('the header tells whose turn it is, whom each pick has brought, and leads out', async () => {
  await enter()
  act(() => say({ op: 'time_for_pick', current_time: Date.now(), pick_time: Date.now() + 90_000 }))
  expect(screen.getByText('YOUR PICK')).toBeOnTheScreen()
  expect(screen.getByText('1:30')).toBeOnTheScreen()
  for (let tenth = 0; tenth < 8; tenth++) {
    await later(10)
    act(() => say({ op: 'time', value: Date.now() }))
  }
  await later(3)
  expect(screen.getByText('0:07')).toBeOnTheScreen()

  act(() => say(picked(1, 1, 'a')))
  expect(within(screen.getByTestId('newPick')).getByText('A. Quick')).toBeOnTheScreen()
  expect(screen.getByText("Atlas' pick is in")).toBeOnTheScreen()
  await later(2)
  act(() => say(picked(2, 2, 'b')))
  // The end of the first announcement doesn't end the second one.
  await later(2)
  expect(screen.getByText("Bravo's pick is in")).toBeOnTheScreen()
  await later(1)
  expect(screen.getByText('You are 1 pick away')).toBeOnTheScreen()

  const popToTop = jest.spyOn(NavigationService, 'popToTop')
  fireEvent.press(screen.getByLabelText('Close'))
  jest.mocked(showDialog).mock.lastCall?.[0].buttons?.[1]?.onPress?.()
  expect(popToTop).toHaveBeenCalledTimes(1)
})

test('a lost line stops the clock and says so until the draft is back', async () => {
  await enter()
  act(() => say({ op: 'time_for_pick', current_time: Date.now(), pick_time: Date.now() + 90_000 }))
  expect(screen.getByText('YOUR TURN!')).toBeOnTheScreen()
  act(hangUp)
  await later(4)
  expect(screen.queryByText(/YOUR (PICK|TURN)/)).toBeNull()
  expect(screen.getByText('-:--')).toBeOnTheScreen()
  expect(screen.getAllByText(/The draft can’t be reached/)).not.toHaveLength(0)
  answer()
  act(() => say(success(), HISTORY_OVER, { op: 'time', value: Date.now() }))
  await later(1)
  expect(screen.getByText('YOUR PICK')).toBeOnTheScreen()
  expect(screen.queryByText(/The draft can’t be reached/)).toBeNull()
})

test('who is on autopick can take over again', async () => {
  await enter()
  fireEvent(screen.getByLabelText('Autopick toggle on'), 'valueChange', false)
  expect(newest().sent.at(-1)).toEqual({ op: 'set_autopick', value: false })
  expect(screen.queryByText('You are on autopick')).toBeNull()
})

test.each([
  ['standard', 'BOARD'],
  ['auction', 'SALARY CAP'],
])('drafts of the kind %s open on %s, and show who has written', async (draftFormat, middle) => {
  await enter(draftFormat)
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(middle)
  act(() => say({ op: 'chat', message: 'Hello', team: 2 }))
  expect(screen.queryAllByLabelText('Dot Badge')).not.toHaveLength(0)
  fireEvent.press(screen.getByText('CHAT'))
  await later(1)
  expect(screen.queryByLabelText('Dot Badge')).toBeNull()
})
