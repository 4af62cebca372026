/*
 * Runs real actions through `tradeReducer` and checks which trades league 7 holds afterwards. The
 * table covers moves between the proposed and accepted lists, and the last test covers the trade
 * coach's suggestions.
 */
import { playerActions } from '@/store/actionTypes/player'
import { tradeActions } from '@/store/actionTypes/trade'
import type { AppAction } from '@/store/types'
import { getInitialTradeState, tradeReducer } from './tradeSlice'

const after = (...actions: AppAction[]) =>
  actions.reduce(tradeReducer, getInitialTradeState()).leagues?.[7]

/**
 * Without `trades`, the league is in the reply but has no trades, as after the removal of its last
 * one.
 */
const reply = (trades?: object) => ({ games: { 9: { leagues: { 7: { trades } } } } })
const success = (type: string, trades?: object): AppAction => ({
  type,
  payload: { params: {}, response: reply(trades) },
})

const [open, agreed] = [{ status: 'proposed' }, { status: 'accepted' }]
/**
 * Each case starts with p proposed and a accepted.
 */
const before = [
  success(tradeActions.GET_PROPOSED_TRADES_SUCCESS, { p: open }),
  success(tradeActions.GET_ACCEPTED_TRADES_SUCCESS, { a: agreed }),
]

// The two lists in each row are the ids expected in `proposedTrades` and `acceptedTrades`. The
// first reply has both kinds, so it replaces both lists, and a is gone. The others touch one list
// and leave the other alone. A new proposal has the reply itself as its payload, with no
// `response` around it.
test.each<[string, AppAction, string[], string[]]>([
  [
    'accepting a trade moves it to the accepted ones',
    success(tradeActions.ACCEPT_TRADE_SUCCESS, { p: agreed, q: open }),
    ['q'],
    ['p'],
  ],
  ['a veto removes the accepted trade', success(tradeActions.VETO_TRADE_SUCCESS), ['p'], []],
  ['a cancelled trade is removed', success(tradeActions.CANCEL_TRADE_SUCCESS), [], ['a']],
  [
    'a new proposal is added',
    { type: playerActions.PROPOSE_TRADE_SUCCESS, payload: reply({ p: open, n: open }) },
    ['p', 'n'],
    ['a'],
  ],
])('%s', (_, action, proposed, accepted) => {
  const league = after(...before, action)
  expect(Object.keys(league?.proposedTrades ?? {})).toEqual(proposed)
  expect(Object.keys(league?.acceptedTrades ?? {})).toEqual(accepted)
})

/**
 * The two sides give their players in different forms, {data: [player]} and [{data: player}], so
 * one suggestion tests both.
 */
const suggestion = (id: string, traderTeam: string, tradeeTeam: string) => {
  const data = (value: string) => ({ data: { id: value } })
  return {
    id,
    type: 'league-recommended-trades',
    attributes: { fairness: 25, rating: 4, traderValue: 10, tradeeValue: 12 },
    relationships: {
      tradeePlayers: { data: [{ id: 'asked' }] },
      tradeeTeam: data(tradeeTeam),
      traderPlayers: [data('offered')],
      traderTeam: data(traderTeam),
    },
  }
}

// Team 1 is the trader in the first suggestion and the tradee in the second, so players, values
// and the sign of the fairness have to swap.
test('suggested trades are shown from the user’s side, whichever team would propose them', () => {
  const league = after(...before, {
    type: tradeActions.GET_TRADE_COACH_SUCCESS,
    payload: {
      params: { leagueId: '7', teamId: '1' },
      response: {
        data: [suggestion('ours', '1', '2'), suggestion('theirs', '3', '1'), { type: 'other' }],
        meta: { gameTradeStatistics: { numEvaluatedTrades: 900 }, numRecommendedTrades: 0 },
      },
    },
  })
  expect(league?.suggestedTrades).toMatchObject({
    ours: { fairness: 0.25, ourPlayerId: 'offered', ourTradeValue: 10, theirTeamId: '2' },
    theirs: { fairness: -0.25, ourPlayerId: 'asked', ourTradeValue: 12, theirTeamId: '3' },
  })
  expect(league?.suggestedTradesStats).toMatchObject({
    gameEvaluatedTrades: 900,
    numRecommendedTrades: 0,
  })
  // Loading suggestions must not drop the league's other trades.
  expect(Object.keys(league?.proposedTrades ?? {})).toEqual(['p'])
})
