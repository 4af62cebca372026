import type { TeamSeasonStats, VuzazadTeam } from './types'

/** A team's standing in the earliest season of its record; standings hold one. */
export const getSeasonStats = (
  record: Partial<Pick<VuzazadTeam, 'stats'>> | null | undefined,
): Partial<TeamSeasonStats> => Object.values(record?.stats?.season ?? {})[0] ?? {}
