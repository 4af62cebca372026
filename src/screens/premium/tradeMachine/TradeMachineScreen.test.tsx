/*
 * Renders the connected screen on a store with an opened team week and scripted backend answers,
 * then checks hiding a trade, switching on an alert and trying again after a failure. `open` does
 * the common setup, waits for the first load and returns the element, so that a test can mount the
 * same tree and store a second time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { registerDevice } from '@/auth/pushRegistration'
import { requests } from '@/testing/fakeBackend'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { suggest } from '@/testing/league/sampleTradeAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { TradeMachineScreen } from './TradeMachineScreen'

jest.mock('@/auth/pushRegistration')
jest.mock('@/platform/system/notificationPermission')

beforeAll(speakEnglish)

beforeEach(() => jest.mocked(registerDevice).mockResolvedValue())

/**
 * A league reply in which team 1 of league 7 has exactly these notification ids switched on.
 */
const withAlerts = (ids: readonly string[]) =>
  sampleReply({
    [currentGameId]: [
      sampleLeague('7', { teams: { 1: { settings: { notifications: { 1000: ids } } } } }),
    ],
  })

const open = async (answers: Parameters<typeof answerWith>[1]) => {
  const store = await openTeamWeek()
  // The test's own answers come last, so they add to the two defaults or replace them.
  answerWith(sampleWeek(), { 'league/team/settings': withAlerts(['1']), ...answers })
  const machine = (
    <Provider store={store}>
      <TradeMachineScreen />
    </Provider>
  )
  render(machine)
  await settle()
  return machine
}

/**
 * The query variant gives an empty list instead of throwing when no card is left.
 */
const titles = () => screen.queryAllByText(/^Improve/).map(({ props }) => props.children)

test('a hidden trade stays hidden, but still counts among the trades found', async () => {
  const machine = await open({
    'leagues/7/teams/1/tradecoach': suggest(['10', '12'], ['14', '13']),
  })
  expect(screen.getByText('12,345 trades recommended')).toBeOnTheScreen()
  expect(titles()).toEqual(['Improve QB', 'Improve RB'])
  // getAllByLabelText throws if nothing matches, so the fallback only satisfies the type of an
  // indexed access.
  fireEvent.press(screen.getAllByLabelText('Hide this trade')[0] ?? screen.root)
  expect(titles()).toEqual(['Improve RB'])

  // Unmounting drops the component's state, so after the second mount the hidden trade can only be
  // known from storage.
  screen.unmount()
  render(machine)
  await settle()
  expect(titles()).toEqual(['Improve RB'])
  expect(screen.getByText('1,234 trades evaluated. 2 potential trades found.')).toBeOnTheScreen()
})

test('switching on the alert for new trades keeps the team’s other alerts', async () => {
  await open({
    'league/team/editalerts': withAlerts(['1', '4']),
    'leagues/7/teams/1/tradecoach': suggest(),
  })
  fireEvent(screen.getByLabelText('Notifications off'), 'valueChange', true)
  // Checked before `settle`, so the switch must turn without waiting for the reply.
  expect(screen.getByLabelText('Notifications on')).toBeOnTheScreen()
  await settle()
  // Id 1 was already on and 4 is new; sending 4 alone would lose the other alert.
  expect(requests().find((request) => request.includes('editalerts'))).toMatch(
    /notificationIds=1,4/,
  )
})

test('after a failure, "Try again" loads the suggested trades', async () => {
  // The first request pops the 500; the list is then empty, so later requests get the trades.
  const replies = [500]
  await open({
    'leagues/7/teams/1/tradecoach': () => replies.pop() ?? suggest(['13', '12']),
  })
  expect(screen.getByText('An error occurred')).toBeOnTheScreen()
  fireEvent.press(screen.getByLabelText('Try again'))
  await settle()
  expect(titles()).toEqual(['Improve WR'])
})
