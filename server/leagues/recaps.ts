import type { Player, Season } from '../season/types'
import { bestLineup } from './lineups'
import type { Scorebook } from './scorebook'
import { BENCH, isStarterSlot } from './slots'
import type { League } from './types'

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

const acquisitionOf = (league: League, teamId: string, playerId: string): Acquisition => {
  const hasCome = league.feed.some(({ trade }) => {
    if (!trade || trade.isVetoed) return false
    const { tradee, trader } = trade
    const [giver] = [trader, tradee].filter((side) => side.teamId !== teamId)
    const isTheirs = [trader, tradee].some((side) => side.teamId === teamId)
    return isTheirs && giver?.playerIds.includes(playerId)
  })
  if (hasCome) return 'trade'
  const isAdded = league.feed.some(
    (news) => news.teamId === teamId && news.addPlayerId === playerId,
  )
  return isAdded ? 'add_drop' : 'draft_pick'
}

/** A team's points in a week, compared with its best lineup. */
export const reviewTeam = (
  season: Season,
  scorebook: Scorebook,
  league: League,
  { teamId, week }: { readonly teamId: string; readonly week: number },
): TeamReview => {
  const roster = league.teams.find(({ id }) => id === teamId)?.rosters[week] ?? {}
  const worth = ({ id }: Player) => scorebook.player(league, id, week)
  const squad = Object.keys(roster).flatMap((playerId) => season.player(playerId) ?? [])
  const best = bestLineup(league, squad, worth)
  const players = squad.map(
    (player): PlayerReview => ({
      player,
      points: worth(player),
      projected: scorebook.projectedPlayer(league, player.id, week),
      isStarter: isStarterSlot(roster[player.id] ?? BENCH),
      isInBestLineup: isStarterSlot(best[player.id] ?? BENCH),
      acquisition: acquisitionOf(league, teamId, player.id),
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
