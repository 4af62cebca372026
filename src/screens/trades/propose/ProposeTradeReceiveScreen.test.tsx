/*
 * Checks the first step of a proposal against a roster that has changed since the choice was made.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { paramsOf } from '@/navigation/withRouteParams'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { settle } from '@/testing/steps'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'

// The params still name player 10. Once the roster has come, he is filtered out, which leaves no
// one chosen and Continue disabled.
test('a chosen player who has left the other team is no longer chosen', async () => {
  const store = await openTeamWeek()
  answerWith(sampleWeek())
  const wanted = { tradeePlayerIds: ['10'], tradeeTeamId: '2' }
  render(
    <Provider store={store}>
      <ProposeTradeReceiveScreen {...paramsOf('propose-trade', wanted)} />
    </Provider>,
  )
  await settle()
  expect(screen.getByRole('button', { name: /Continue/ })).toBeDisabled()
})
