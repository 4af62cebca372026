import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { AcceptTradeWithDropScreen } from './AcceptTradeWithDropScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a withdrawn offer asks for no drops, and leads back to the trades', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const store = await openTeamWeek()
  const week = sampleWeek()
  answerWith(week, { 'league/team/acceptedtrades': week, 'league/team/proposedtrades': week })
  render(
    <Provider store={store}>
      <AcceptTradeWithDropScreen tradeId="9" />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByText('This trade is no longer open.')).toBeVisible()
  fireEvent.press(screen.getByRole('button'))
  expect(navigate).toHaveBeenCalledWith('app-navigator', {
    screen: 'team-navigator',
    params: { initial: false, screen: 'trades' },
  })
})
