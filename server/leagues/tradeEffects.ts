import type { Player, Season } from '../season/types'
import { bestLineup } from './lineups'
import type { Scorebook } from './scorebook'
import { isStarterSlot, RESERVE } from './slots'
import type { League, LeagueTeam } from './types'

/** Points that a week's lineup and bench gain. */
export interface Effect {
  readonly starting: number
  readonly bench: number
}

const GAMES_A_SEASON = 17

const sum = (numbers: readonly number[]) => numbers.reduce((total, some) => total + some, 0)

/** Measures what trades do for a league's teams, by what the whole season should bring. */
export const createTradeEffects =
  (season: Season, scorebook: Pick<Scorebook, 'projectedSeason'>) =>
  (league: League, week: number) => {
    const points = scorebook.projectedSeason(league)
    const worth = ({ id }: Player) => (points.get(id) ?? 0) / GAMES_A_SEASON
    const strength = (players: readonly Player[]): Effect => {
      const lineup = bestLineup(league, players, worth)
      const starters = players.filter(({ id }) => isStarterSlot(lineup[id] ?? ''))
      const starting = sum(starters.map(worth))
      return { starting, bench: sum(players.map(worth)) - starting }
    }
    return {
      /** What the player should bring in a week. */
      worth,
      of: ({ rosters }: LeagueTeam) => {
        const roster = rosters[week] ?? {}
        const players = Object.keys(roster).flatMap((id) => season.player(id) ?? [])
        const before = strength(players)
        return {
          /** Whoever leaves the reserve makes no room for anybody. */
          tradable: players.filter(({ id }) => roster[id] !== RESERVE),
          after: (gives: readonly Player[], gets: readonly Player[]): Effect => {
            const after = strength([...players.filter((one) => !gives.includes(one)), ...gets])
            return {
              starting: after.starting - before.starting,
              bench: after.bench - before.bench,
            }
          },
        }
      },
    }
  }

export type TradeEffects = ReturnType<typeof createTradeEffects>
