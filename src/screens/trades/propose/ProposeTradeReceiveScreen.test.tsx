import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { paramsOf } from '@/navigation/withRouteParams'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'

jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('whoever has left the other team since he was chosen isn’t asked for', async () => {
  const store = await openTeamWeek()
  answerWith(sampleWeek())
  const wanted = { tradeePlayerIds: ['10'], tradeeTeamId: '2' }
  render(
    <Provider store={store}>
      <ProposeTradeReceiveScreen {...paramsOf('propose-trade', wanted)} />
    </Provider>,
  )
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByRole('button', { name: /Continue/ })).toBeDisabled()
})
