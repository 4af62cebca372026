import type { Season } from '../season/types'
import { createLineupEffects } from './lineupEffects'
import { createOutlook } from './outlook'
import type { Scorebook } from './scorebook'
import { RESERVE } from './slots'
import type { League, LeagueTeam } from './types'

interface When {
  readonly week: number
  readonly at: number
}

/** Measures what trades do for a league's teams, by what the rest of the season should bring. */
export const createTradeEffects =
  (season: Season, scorebook: Pick<Scorebook, 'projectedPlayer'>) =>
  (league: League, { at, week }: When) => {
    const weeks = [week, league.calendar.endWeek] as const
    const worth = createOutlook(season, scorebook, league, weeks, () => at)
    return {
      /** What the player should bring until the league's end. */
      worth,
      of: ({ rosters }: LeagueTeam) => {
        const roster = rosters[week] ?? {}
        const players = Object.keys(roster).flatMap((id) => season.player(id) ?? [])
        return {
          /** Whoever leaves the reserve makes no room for anybody. */
          tradable: players.filter(({ id }) => roster[id] !== RESERVE),
          after: createLineupEffects(league, players, worth),
        }
      },
    }
  }

export type TradeEffects = ReturnType<typeof createTradeEffects>
