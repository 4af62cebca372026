import { getEndWeek } from '@/domain/league/weeks'
import { tradeReview } from '../constants'
import { getRosterMove, type TeamInLeague } from '../roster/dropRows'
import { isPlayerLocked } from '../roster/lock'
import { type Exchange, getDropCount } from '../roster/room'

const REVIEWS: readonly string[] = [tradeReview.commish, tradeReview.league]

/** From which week on a trade counts: the next one, once the game of somebody in it has begun. */
const getTradeWeek = ({ gets, gives }: Exchange, team: TeamInLeague): number => {
  const { week } = team.id
  const isUnderWay = [...gets, ...gives].some((playerId) =>
    isPlayerLocked({ ...team, ...team.id, playerId }),
  )
  return isUnderWay ? week + 1 : week
}

/** Somebody may still stop it, so that it begins some days later. */
const isReviewed = ({ leagueSettings }: TeamInLeague) =>
  Boolean(leagueSettings?.numTradeReviewDays) &&
  REVIEWS.includes(leagueSettings?.tradeReviewType ?? '')

/** When a trade begins, and how many players the team then has to drop for it. */
export const getTradeRoom = (exchange: Exchange, team: TeamInLeague) => {
  const week = getTradeWeek(exchange, team)
  const move = getRosterMove(team, exchange, week)
  return {
    dropCount: getDropCount(move),
    isReviewed: isReviewed(team),
    /** The league's season ends before it could count. */
    isTooLate: week > Math.max(getEndWeek(team), team.id.week),
    move,
    week,
  }
}

export type TradeRoom = ReturnType<typeof getTradeRoom>
