/*
 * Renders the connected accept screen for a trade id that the store can't find among the proposed
 * trades, and checks that the user gets a notice and a way back instead of a roster.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { settle } from '@/testing/steps'
import { AcceptTradeWithDropScreen } from './AcceptTradeWithDropScreen'

test('an offer that is no longer open shows a button back to the trades', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
  const store = await openTeamWeek()
  const week = sampleWeek()
  answerWith(week, { 'league/acceptedtrades': week, 'league/team/proposedtrades': week })
  render(
    <Provider store={store}>
      <AcceptTradeWithDropScreen tradeId="9" />
    </Provider>,
  )
  // The notice needs a finished load: until the status is 'loaded', the screen keeps its roster
  // step even though the trade can't be found.
  await settle()
  expect(screen.getByText('This trade is no longer open.')).toBeVisible()
  fireEvent.press(screen.getByRole('button'))
  expect(navigate).toHaveBeenCalledWith('app-navigator', {
    screen: 'team-navigator',
    params: { initial: false, screen: 'trades' },
  })
})
