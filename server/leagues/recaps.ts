/*
 * Reviews one team's week: what its starters scored, what they were projected to score, and what
 * the best lineup from the same squad would have scored. `reviewTeam` reads the squad from the
 * roster of that week, gets points from the scorebook and ranks players for `bestLineup` by their
 * actual points, not by projection. How a player came to the team is derived from the league's
 * feed.
 */
import type { Player, Season } from '../season/types'
import { bestLineup } from './rosters/lineups'
import { BENCH, isStarterSlot } from './rosters/slots'
import type { Scorebook } from './scorebook'
import type { FeedItem, League } from './types'

export type Acquisition = 'add_drop' | 'draft_pick' | 'trade'

export interface PlayerReview {
  readonly player: Player
  readonly points: number
  readonly projected: number
  readonly isStarter: boolean
  /** Whether the player would have started in the best lineup. */
  readonly isInBestLineup: boolean
  readonly acquisition: Acquisition
}

export interface TeamReview {
  readonly points: number
  readonly projected: number
  /** Points of the best possible lineup. */
  readonly best: number
  readonly players: readonly PlayerReview[]
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, some) => total + some, 0)

interface TeamOfWeek {
  readonly teamId: string
  readonly week: number
}

/** How the team got a player whom it had in this week. */
const acquisitionOf = (
  league: League,
  { teamId, week }: TeamOfWeek,
  playerId: string,
): Acquisition => {
  const hasTradedFor = ({ trade }: FeedItem) => {
    if (!trade || trade.isVetoed) return false
    const { tradee, trader } = trade
    // In a trade between two other teams both sides pass this filter, so `giver` alone proves
    // nothing; hence `isTheirs`.
    const [giver] = [trader, tradee].filter((side) => side.teamId !== teamId)
    const isTheirs = [trader, tradee].some((side) => side.teamId === teamId)
    return isTheirs && giver?.playerIds.includes(playerId)
  }
  const hasAdded = (news: FeedItem) => news.teamId === teamId && news.addPlayerId === playerId
  // The last match in the feed counts: a player added in week 2, then dropped and traded for in
  // week 5, is 'add_drop' in a review of week 3 and 'trade' in one of week 5.
  const arrival = league.feed.findLast(
    (news) => news.week <= week && (hasTradedFor(news) || hasAdded(news)),
  )
  if (!arrival) return 'draft_pick'
  return arrival.trade ? 'trade' : 'add_drop'
}

/** A team's points in a week, compared with its best lineup. */
export const reviewTeam = (
  season: Season,
  scorebook: Scorebook,
  league: League,
  { teamId, week }: TeamOfWeek,
): TeamReview => {
  const roster = league.teams.find(({ id }) => id === teamId)?.rosters[week] ?? {}
  const worth = ({ id }: Player) => scorebook.player(league, id, week)
  // Ids that the season doesn't know are left out, so they add to no total.
  const squad = Object.keys(roster).flatMap((playerId) => season.player(playerId) ?? [])
  const best = bestLineup(league, squad, worth)
  const players = squad.map(
    (player): PlayerReview => ({
      player,
      points: worth(player),
      projected: scorebook.projectedPlayer(league, player.id, week),
      isStarter: isStarterSlot(roster[player.id] ?? BENCH),
      isInBestLineup: isStarterSlot(best[player.id] ?? BENCH),
      acquisition: acquisitionOf(league, { teamId, week }, player.id),
    }),
  )
  const starters = players.filter(({ isStarter }) => isStarter)
  return {
    players,
    points: sum(starters.map(({ points }) => points)),
    projected: sum(starters.map(({ projected }) => projected)),
    best: sum(players.filter(({ isInBestLineup }) => isInBestLineup).map(({ points }) => points)),
  }
}
