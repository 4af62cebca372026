import { range } from '@/util/values'
import type { Player, Season } from '../../season/types'
import type { Weeks } from '../outlook'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam, Roster } from '../types'
import type { Effect } from './lineupEffects'
import { isLocked } from './locks'
import { bestPossible } from './optimizing'
import { BENCH, isStarterSlot } from './slots'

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
    const worthOf = scorebook.worth(league, week)
    const worth = (playerId: string) => {
      const player = season.player(playerId)
      return player ? worthOf(player) : 0
    }
    const strengthOf = (lineup: Roster) => {
      const strength = { all: 0, starting: 0 }
      for (const [playerId, slotId] of Object.entries(lineup)) {
        const points = worth(playerId)
        strength.all += points
        if (isStarterSlot(slotId)) strength.starting += points
      }
      return strength
    }
    const best = (roster: Roster, at = season.now()) =>
      bestPossible(season, league, roster, { at, week, worth: worthOf })
    const before = best(rosters[week] ?? {})
    return { before, best, strengthBefore: strengthOf(before), strengthOf, week }
  })

  /** `at`: when the player joins the team. */
  return (add: Player, at: number) => {
    const joined = lineups
      .filter(({ week }) => week >= season.weekAt(at))
      .map(({ before, best, ...ofWeek }) => {
        const isTooLate = isLocked(season, league, add, ofWeek.week, at)
        const lineup = isTooLate ? before : best({ ...before, [add.id]: BENCH }, at)
        return { ...ofWeek, best, lineup }
      })
    return (drops: readonly Player[]): Effect & { readonly slotId: string } => {
      const effect = { bench: 0, slotId: BENCH, starting: 0 }
      for (const { best, lineup, strengthBefore, strengthOf } of joined) {
        const staying = { ...lineup }
        for (const { id } of drops) delete staying[id]
        // Only a starter's place has to be filled again.
        const isOpen = drops.some(({ id }) => isStarterSlot(lineup[id] ?? BENCH))
        const after = isOpen ? best(staying, at) : staying
        const { all, starting } = strengthOf(after)
        const gain = starting - strengthBefore.starting
        effect.starting += gain
        effect.bench += all - strengthBefore.all - gain
        if (effect.slotId === BENCH) effect.slotId = after[add.id] ?? BENCH
      }
      return effect
    }
  }
}
