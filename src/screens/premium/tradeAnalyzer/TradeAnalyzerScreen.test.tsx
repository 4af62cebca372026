/*
 * Renders the trade screen with a sample league and prepared answers, then checks what the user
 * can read and press. `open` does the setup that the tests share: it fills the store, sets the
 * answers, renders the screen and waits for the loads. The tests differ in the trade they open and
 * in the proposals that the league already has.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { answerWith, openTeamWeek, sampleWeek } from '@/testing/league/sampleTeamWeek'
import { suggest } from '@/testing/league/sampleTradeAdvice'
import { speakEnglish } from '@/testing/speakEnglish'
import { settle } from '@/testing/steps'
import { TradeAnalyzerScreen } from './TradeAnalyzerScreen'

// Replaces one function and keeps the rest of the module real, so a test can read the destination
// without a navigator.
jest.mock('@/navigation/navigationFunctions', () => ({
  ...jest.requireActual('@/navigation/navigationFunctions'),
  debouncedNavigate: jest.fn(),
}))

beforeAll(speakEnglish)

/**
 * A trade id names their player first and then ours: in "10-for-12", the user gets 10 and gives
 * 12.
 */
const open = async (tradeId: string, trades = {}) => {
  // The answers must be set before rendering, because the screen starts its loads once it is
  // shown.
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
  // Without this wait, the checks could run while the screen is still loading.
  await settle()
}

test('the user sees both sides of a trade and can propose it', async () => {
  await open('10-for-12')
  expect(screen.getByText('Abel Free is much more valuable to you')).toBeOnTheScreen()
  expect(screen.getByText('35')).toBeOnTheScreen()
  expect(screen.getByText('+2.5')).toBeOnTheScreen()
  expect(screen.getByText('Your QB Depth')).toBeOnTheScreen()

  // The second tab is the other team's. An entry read by index may be `undefined` to the type
  // checker, hence the fallback.
  fireEvent.press(screen.getAllByRole('tab')[1] ?? screen.root)
  expect(screen.getByText('They improve at RB')).toBeOnTheScreen()

  fireEvent.press(screen.getByRole('button', { name: 'Review Proposal' }))
  expect(debouncedNavigate).toHaveBeenCalledWith('propose-trade-navigator', {
    screen: 'propose-trade-confirm',
    params: { tradeePlayerIds: ['10'], tradeeTeamId: '2', traderPlayerIds: ['12'] },
  })
})

test('a trade that is already proposed can’t be proposed again', async () => {
  // Has the same players on the same sides as the opened trade.
  const offer = { tradeePlayerIds: ['10'], traderPlayerIds: ['12'], traderTeamId: '1' }
  await open('10-for-12', { 5: { ...offer, status: 'proposed' } })
  expect(screen.getByRole('button', { name: 'Proposed' })).toBeDisabled()
})

test('a trade with an unknown player can’t be proposed', async () => {
  await open('99-for-12')
  expect(screen.getByText('Their player is much more valuable to you')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Review Proposal' })).toBeDisabled()
})

test('a message replaces a trade that is no longer suggested', async () => {
  // No suggestion has this id, so the load succeeds but yields no analysis.
  await open('gone')
  expect(screen.getByText('This trade is no longer suggested.')).toBeOnTheScreen()
})
