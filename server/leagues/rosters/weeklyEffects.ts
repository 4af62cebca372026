import { range } from '@/util/values'
import { remember } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import type { Weeks } from '../outlook'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam, Roster } from '../types'
import type { Effect } from './lineupEffects'
import { isLocked } from './locks'
import { bestPossible, openPart } from './optimizing'
import { BENCH, isStarterSlot } from './slots'
import { createSquad, type Squad } from './squads'

/**
 * Measures what changes when a player joins a team, in projected points. Each week has its own best
 * lineup, because of bye weeks and games that have begun.
 */
export const createWeeklyEffects = (
  season: Season,
  scorebook: Pick<Scorebook, 'worth'>,
  league: League,
  { rosters }: LeagueTeam,
  [first, last]: Weeks,
) => {
  const lineups = range(first, last).map((week) => {
    const worth = scorebook.worth(league, week)
    const lineup = bestPossible(season, league, rosters[week] ?? {}, { week, worth })
    /** The part of a roster that can change at that time, and the points of the other players. */
    const open = (roster: Roster, at: number) => {
      const { fixed, ...rest } = openPart(season, league, roster, { at, week })
      const points = { all: 0, starting: 0 }
      for (const [playerId, slotId] of Object.entries(fixed)) {
        const player = season.player(playerId)
        if (!player) continue
        points.all += worth(player)
        if (isStarterSlot(slotId)) points.starting += worth(player)
      }
      return { ...rest, fixed, points }
    }
    /** The team at that time without the player of this id. */
    const squadWithout = remember((at: number) => {
      const whole = open(lineup, at)
      return remember((dropId: string) => {
        const { [dropId]: _, ...staying } = lineup
        const { movable, points, slots } = whole.fixed[dropId] ? open(staying, at) : whole
        const players = movable.filter(({ id }) => id !== dropId)
        const squad = createSquad({ slots }, players, worth)
        return (coming: readonly Player[]): Squad => {
          const joined = squad(coming)
          const { all, starting } = joined
          return { ...joined, all: all + points.all, starting: starting + points.starting }
        }
      })
    })
    const before = squadWithout(season.now())('')([])
    return { before, lineup, squadWithout, week }
  })

  /** `at`: when the player joins the team. */
  return (add: Player, at: number) => {
    const joined = lineups
      .filter(({ week }) => week >= season.weekAt(at))
      .map(({ before, lineup, squadWithout, week }) => {
        const coming = isLocked(season, league, add, week, at) ? [] : [add]
        const after = (dropId: string) => squadWithout(at)(lineup[dropId] ? dropId : '')(coming)
        return { after: remember(after), before }
      })
    return (drop?: Player): Effect & { readonly slotId: string } => {
      const effect = { bench: 0, slotId: BENCH, starting: 0 }
      for (const { after, before } of joined) {
        const { all, lineup, starting } = after(drop?.id ?? '')
        const gain = starting - before.starting
        effect.starting += gain
        effect.bench += all - before.all - gain
        if (effect.slotId === BENCH) effect.slotId = lineup.get(add) ?? BENCH
      }
      return effect
    }
  }
}
