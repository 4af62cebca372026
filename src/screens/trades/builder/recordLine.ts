import type { TeamSeasonStats } from '@/domain/league/types'

/** "7-3 (#2)", with the ties if there are any. */
export const recordLine = ({ losses, rank, ties, wins }: Partial<TeamSeasonStats> = {}) => {
  const games = [wins, losses, ...(Number(ties) ? [ties] : [])].map((count) => count || 0)
  return `${games.join('-')}${rank ? ` (#${rank})` : ''}`
}
