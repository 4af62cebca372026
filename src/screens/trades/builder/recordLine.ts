import type { TeamSeasonStats } from '@/domain/league/types'

/** "7-3 (#2)": wins, losses and rank. With ties, if there are any: "7-3-1 (#2)". */
export const recordLine = ({ losses, rank, ties, wins }: Partial<TeamSeasonStats> = {}) => {
  const games = [wins, losses, ...(Number(ties) ? [ties] : [])].map((count) => count || 0)
  return `${games.join('-')}${rank ? ` (#${rank})` : ''}`
}
