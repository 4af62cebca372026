import { getEndWeek } from '@/domain/league/weeks'
import { tradeReview } from '../constants'
import { getRosterMove, type TeamInLeague } from '../roster/dropRows'
import { isPlayerLocked } from '../roster/lock'
import { type Exchange, getDropCount } from '../roster/neededDrops'

const REVIEWS: readonly string[] = [tradeReview.commish, tradeReview.league]

/** First week of a trade: the next one if a player in it is locked, otherwise the current one. */
const getTradeWeek = ({ gets, gives }: Exchange, team: TeamInLeague): number => {
  const { week } = team.id
  const isUnderWay = [...gets, ...gives].some((playerId) =>
    isPlayerLocked({ ...team, ...team.id, playerId }),
  )
  return isUnderWay ? week + 1 : week
}

/** Whether the trade is reviewed first, which takes some days. */
const isReviewed = ({ leagueSettings }: TeamInLeague) =>
  Boolean(leagueSettings?.numTradeReviewDays) &&
  REVIEWS.includes(leagueSettings?.tradeReviewType ?? '')

/** When a trade takes effect, and how many players the team must drop for it. */
export const getTradeEffect = (exchange: Exchange, team: TeamInLeague) => {
  const week = getTradeWeek(exchange, team)
  const move = getRosterMove(team, exchange, week)
  return {
    dropCount: getDropCount(move),
    isReviewed: isReviewed(team),
    /** Whether the league's season ends before the trade takes effect. */
    isTooLate: week > Math.max(getEndWeek(team), team.id.week),
    move,
    week,
  }
}

export type TradeEffect = ReturnType<typeof getTradeEffect>
