import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { answerWith, openTeamWeek, sampleWeek } from '@/screens/team/roster/sampleTeamWeek'
import { suggest } from '../tradeMachine/sampleSuggestions'
import { TradeAnalyzerScreen } from './TradeAnalyzerScreen'

jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))
jest.mock('@/platform/network/http')
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

beforeAll(() =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) }),
)

const settle = () => act(() => new Promise(setImmediate))

const open = async (tradeId: string, trades = {}) => {
  const store = await openTeamWeek()
  answerWith(sampleWeek(), {
    'league/team/proposedtrades': sampleWeek({ league: { trades } }),
    'leagues/7/teams/1/tradecoach': suggest(['10', '12'], ['99', '12']),
  })
  render(
    <Provider store={store}>
      <TradeAnalyzerScreen tradeId={tradeId} />
    </Provider>,
  )
  await settle()
}

test('a trade is weighed from both sides and becomes a proposal', async () => {
  await open('10-for-12')
  expect(screen.getByText('Abel Free is much more valuable to you')).toBeOnTheScreen()
  expect(screen.getByText('35')).toBeOnTheScreen()
  expect(screen.getByText('+2.5')).toBeOnTheScreen()
  expect(screen.getByText('Your QB Depth')).toBeOnTheScreen()

  fireEvent.press(screen.getAllByRole('tab')[1] ?? screen.root)
  expect(screen.getByText('They improve at RB')).toBeOnTheScreen()

  fireEvent.press(screen.getByRole('button', { name: 'Review Proposal' }))
  expect(debouncedNavigate).toHaveBeenCalledWith('propose-trade-navigator', {
    screen: 'propose-trade-confirm',
    params: { tradeePlayerIds: ['10'], tradeeTeamId: '2', traderPlayerIds: ['12'] },
  })
})

test('what has been proposed waits for its answer', async () => {
  const offer = { tradeePlayerIds: ['10'], traderPlayerIds: ['12'], traderTeamId: '1' }
  await open('10-for-12', { 5: { ...offer, status: 'proposed' } })
  expect(screen.getByRole('button', { name: 'Proposed' })).toBeDisabled()
})

test('nothing can be proposed while a player is unknown', async () => {
  await open('99-for-12')
  expect(screen.getByText('Their player is much more valuable to you')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Review Proposal' })).toBeDisabled()
})

test('a trade that the coach has dropped is waited for no longer', async () => {
  await open('gone')
  expect(screen.getByText('This trade is no longer suggested.')).toBeOnTheScreen()
})
