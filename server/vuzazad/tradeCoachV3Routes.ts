/*
 * Turns the trade coach's advice for one team into a v3 document. `tradeCoach` gets the ideas from
 * `leagues.tradeAdvice`, `ideaResource` makes a resource of each, and the `meta` part adds counts
 * and the range of ratings. The figures for the whole game are an estimate from the number of
 * other leagues and the current week, not a count.
 */
import type { TradeIdea } from '../leagues/trades/tradeIdeas'
import type { GameCall, GameRoute } from './call'
import { OTHER_LEAGUES } from './crowd'
import { related, resource } from './documents'
import { managedTeamOf } from './rights'
import { rounded } from './rounded'

/**
 * For `gameTradeStatistics`. We assume that each league asks the trade coach once a week, and that
 * the coach then evaluates and recommends this many trades.
 */
const ASKED_ONCE = { numEvaluatedTrades: 600, numRecommendedTrades: 3 }

const ideaResource = (leagueId: string, { id, rating, tradee, trader }: TradeIdea) => {
  // Relationships to players are lists, although an idea has one player per side.
  const player = (side: TradeIdea['trader']) => [related('players', side.player.qorGlobalEntityId)]
  // The divisor for `fairness`. With values of 2 for the trader and 3 for the tradee, and points
  // of 10 and 20, it is 20 and the fairness is -5.
  const most = Math.max(trader.points, tradee.points)
  return resource(
    'league-recommended-trades',
    `${leagueId}-${id}`,
    {
      // In percent of the better player's points; below 0 the proposer gains more.
      fairness: Math.round((100 * (trader.value - tradee.value)) / most),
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
  const { evaluated, found, ideas } = call.leagues.tradeAdvice(league.id, team.id)
  // Uses all trades found, not just the recommended ideas, and rounds like `ideaResource` so that
  // the limits fit the ratings shown. Without any trades both limits are 0, as `Math.min()` of
  // nothing would be Infinity.
  const ratings = found.map(({ rating }) => rounded(rating))
  // One request per league and week: in week 7 each other league adds 7 × 600 = 4200 evaluated and
  // 7 × 3 = 21 recommended trades.
  const timesAsked = OTHER_LEAGUES * call.season.currentWeek()
  return {
    data: ideas.map((idea) => ideaResource(league.id, idea)),
    meta: {
      numEvaluatedTrades: evaluated,
      numRecommendedTrades: ideas.length,
      gameTradeStatistics: {
        numEvaluatedTrades: timesAsked * ASKED_ONCE.numEvaluatedTrades,
        numRecommendedTrades: timesAsked * ASKED_ONCE.numRecommendedTrades,
      },
      leagueTradeStatistics: {
        maxRating: Math.max(0, ...ratings),
        minRating: ratings.length ? Math.min(...ratings) : 0,
      },
    },
  }
}

export const TRADE_COACH_V3_ROUTES: readonly GameRoute[] = [
  ['GET', '/leagues/:leagueId/teams/:teamId/tradecoach', tradeCoach],
]
