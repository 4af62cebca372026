import type { TradeIdea } from '../leagues/tradeIdeas'
import type { GameCall, GameRoute } from './call'
import { related, resource } from './documents'
import { managedTeamOf } from './rights'
import { rounded } from './rounded'

const ideaResource = (leagueId: string, { rating, tradee, trader }: TradeIdea) => {
  const player = (side: TradeIdea['trader']) => [related('players', side.player.qorGlobalEntityId)]
  const most = Math.max(trader.value, tradee.value)
  return resource(
    'league-recommended-trades',
    `${leagueId}-${trader.player.id}-${tradee.player.id}`,
    {
      // In per cent, and good for whoever proposes it when it is above 0.
      fairness: Math.round((100 * (tradee.value - trader.value)) / most),
      rating: rounded(rating),
      traderDeltaStartingPts: rounded(trader.starting),
      tradeeDeltaStartingPts: rounded(tradee.starting),
      traderDeltaBenchPts: rounded(trader.bench),
      tradeeDeltaBenchPts: rounded(tradee.bench),
      traderValue: rounded(trader.value),
      tradeeValue: rounded(tradee.value),
    },
    {
      relationships: {
        traderPlayers: player(trader),
        tradeePlayers: player(tradee),
        traderTeam: related('league-teams', trader.teamId),
        tradeeTeam: related('league-teams', tradee.teamId),
      },
    },
  )
}

const tradeCoach = (call: GameCall) => {
  const { league, team } = managedTeamOf(call)
  const { evaluated, given, ideas } = call.leagues.tradeAdvice(league.id, team.id)
  const ratings = ideas.map(({ rating }) => rounded(rating))
  return {
    data: ideas.map((idea) => ideaResource(league.id, idea)),
    meta: {
      numEvaluatedTrades: evaluated,
      numRecommendedTrades: ideas.length,
      gameTradeStatistics: {
        numEvaluatedTrades: given.reduce((sum, advice) => sum + advice.evaluated, 0),
        numRecommendedTrades: given.reduce((sum, advice) => sum + advice.ideas.length, 0),
      },
      leagueTradeStatistics: { maxRating: ratings[0] ?? 0, minRating: ratings.at(-1) ?? 0 },
    },
  }
}

export const TRADE_COACH_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/teams/:teamId/tradecoach', tradeCoach],
]
