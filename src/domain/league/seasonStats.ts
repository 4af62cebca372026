import type { TeamSeasonStats, VuzazadTeam } from './types'

/** A team's figures in the standings, which have only one season. */
export const getSeasonStats = (
  record: Partial<Pick<VuzazadTeam, 'stats'>> | null | undefined,
): Partial<TeamSeasonStats> => Object.values(record?.stats?.season ?? {})[0] ?? {}
