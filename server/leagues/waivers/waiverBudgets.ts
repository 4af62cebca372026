import type { League, LeagueTeam } from '../types'

/** Whether teams offer money for players on waivers. */
export const hasBudgets = ({ settings }: League) => settings.waiverType.endsWith('budget')

const periodOf = ({ settings }: League, week: number) =>
  settings.waiverType === 'week budget' ? `week ${week}` : 'season'

const spentIn = ({ waiverSpending }: LeagueTeam, period: string) => waiverSpending?.[period] ?? 0

/** Dollars that the team can still offer in that week. */
export const budgetLeft = (league: League, team: LeagueTeam, week: number) =>
  Math.max(0, Number(league.settings.waiverBudget) - spentIn(team, periodOf(league, week)))

export const spend = (league: League, team: LeagueTeam, week: number, dollars: number) => {
  const period = periodOf(league, week)
  team.waiverSpending = { ...team.waiverSpending, [period]: spentIn(team, period) + dollars }
}
