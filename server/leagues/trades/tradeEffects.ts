import type { Season } from '../../season/types'
import { createOutlook } from '../outlook'
import { createLineupEffects } from '../rosters/lineupEffects'
import { RESERVE } from '../rosters/slots'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam } from '../types'

interface When {
  readonly week: number
  readonly at: number
}

/** Measures what trades do for teams, in projected points for the rest of the season. */
export const createTradeEffects =
  (season: Season, scorebook: Pick<Scorebook, 'projectedPlayer'>) =>
  (league: League, { at, week }: When) => {
    const weeks = [week, league.calendar.endWeek] as const
    const worth = createOutlook(season, scorebook, league, weeks, () => at)
    return {
      /** The player's projected points until the end of the league's season. */
      worth,
      of: ({ rosters }: LeagueTeam) => {
        const roster = rosters[week] ?? {}
        const players = Object.keys(roster).flatMap((id) => season.player(id) ?? [])
        return {
          /** Without players in reserve: trading one away makes no room for another. */
          tradable: players.filter(({ id }) => roster[id] !== RESERVE),
          after: createLineupEffects(league, players, worth),
        }
      },
    }
  }

export type TradeEffects = ReturnType<typeof createTradeEffects>
