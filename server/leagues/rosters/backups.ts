import type { Season } from '../../season/types'
import { LeagueRuleError } from '../LeagueRuleError'
import type { Scorebook } from '../scorebook'
import type { League, LeagueTeam } from '../types'
import { findPlayer } from './rosterChanges'
import { BENCH } from './slots'

/**
 * The order in which bench players can replace starters who don't play: first those whom the
 * manager has sorted, then the others by projection.
 */
export const createBackups =
  (season: Season, scorebook: Scorebook) =>
  (league: League, { backupPlayerIds = [], rosters }: LeagueTeam, week: number): string[] => {
    const roster = rosters[week] ?? {}
    const worth = scorebook.worth(league, week)
    const sorted = backupPlayerIds.filter((id) => roster[id] === BENCH)
    const others = Object.keys(roster)
      .filter((id) => roster[id] === BENCH && !sorted.includes(id))
      .map((id) => findPlayer(season, id))
      .sort((one, other) => worth(other) - worth(one))
    return [...sorted, ...others.map(({ id }) => id)]
  }

/** Bench players missing from `wanted` come last. */
export const sortBackups = (
  team: LeagueTeam,
  bench: readonly string[],
  wanted: readonly string[],
) => {
  const playerIds = [...new Set(wanted)]
  if (!playerIds.every((id) => bench.includes(id))) {
    throw new LeagueRuleError('notOnTheBench', 'Choose backups from your bench.')
  }
  team.backupPlayerIds = [...playerIds, ...bench.filter((id) => !playerIds.includes(id))]
}
