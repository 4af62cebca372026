import { clamp } from '@/util/values'
import type { StandingsRow } from './standingsRows'

/** Optional parts of the table. */
export interface StandingsLook {
  readonly showBudget: boolean
  readonly showRankChange: boolean
  readonly showTies: boolean
}

type StatKey =
  | 'record'
  | 'ptsFor'
  | 'ptsAgainst'
  | 'streak'
  | 'budget'
  | 'waiverPriority'
  | 'transactionAddCount'
  | 'transactionTradeCount'

interface StatColumn {
  readonly key: StatKey
  readonly header: string
}

/** Columns by which the table can be sorted. */
export type StandingsOrderStat = Extract<keyof StandingsRow, StatKey | 'place' | 'rank'>

export const STANDINGS_STAT_COLUMNS: readonly StatColumn[] = [
  { key: 'record', header: 'W-L' },
  { key: 'ptsFor', header: 'Pts For' },
  { key: 'ptsAgainst', header: 'Pts Agst' },
  { key: 'streak', header: 'Streak' },
  { key: 'budget', header: 'Budget' },
  { key: 'waiverPriority', header: 'Waiv Pr' },
  { key: 'transactionAddCount', header: 'Moves' },
  { key: 'transactionTradeCount', header: 'Trades' },
]

export const getStatColumns = ({ showBudget, showTies }: StandingsLook) =>
  STANDINGS_STAT_COLUMNS.filter(({ key }) => showBudget || key !== 'budget').map((column) =>
    showTies && column.key === 'record' ? { ...column, header: 'W-L-T' } : column,
  )

export const WIDTHS = {
  rankChange: 40,
  rank: 56,
  /** Only as wide as its title needs, to leave room for the teams' names. */
  place: 80,
  logo: 48,
  team: 152,
  /** Width of the team's name while the table is scrolled sideways. */
  shortTeam: 92,
  stat: 80,
} as const

const getRankWidth = (final: boolean) => WIDTHS[final ? 'place' : 'rank']
const getRankChangeWidth = ({ showRankChange }: StandingsLook) =>
  showRankChange ? WIDTHS.rankChange : 0

/**
 * Widths of the team's logo and name. In a narrow table, they make room for the first `stat`
 * column: the name gets shorter, and the logo is left out if that isn't enough.
 */
export const getTeamWidths = (tableWidth: number, final: boolean, look: StandingsLook) => {
  const others = getRankChangeWidth(look) + getRankWidth(final) + WIDTHS.stat
  const room = tableWidth - others
  const logoWidth = room < WIDTHS.logo + WIDTHS.shortTeam ? 0 : WIDTHS.logo
  const range = { min: WIDTHS.shortTeam, max: WIDTHS.team }
  return { logoWidth, teamWidth: clamp(room - logoWidth, range) }
}

/** How much narrower the team's name gets while the table scrolls. */
export const getPinnedShrink = (teamWidth: number) => teamWidth - WIDTHS.shortTeam

/** How far the table scrolls before the first cells are fixed. The rank change scrolls away. */
export const getPinnedTravel = (teamWidth: number, look: StandingsLook) =>
  getPinnedShrink(teamWidth) + getRankChangeWidth(look)

/** At most this many `stat` columns are visible before the table is scrolled. */
export const countStatsInView = (screenWidth: number) =>
  Math.ceil((screenWidth - WIDTHS.rank - WIDTHS.logo - WIDTHS.team) / WIDTHS.stat)

/** Width of the cells that stay in view while the table is scrolled. */
export const getPinnedWidth = (final: boolean, logoWidth: number) =>
  getRankWidth(final) + logoWidth + WIDTHS.shortTeam
