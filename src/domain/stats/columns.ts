/**
 * Keeps one table of figures and derives the module's types and lookups from it, so a title, its
 * decimals and its stream names are entered in one row. `COLUMNS` is checked against this
 * interface but keeps its literal types, from which the types of groups, ids and sort names are
 * computed. On loading, the groups are flattened into `ALL`, which feeds three lookups: id to row,
 * id to title, and live name to id. Ids may be numbers in the rows, but lookup keys are strings,
 * so 14 is found as '14'. Groups that share a figure must reuse one row object.
 */
export interface Column {
  /** Key of the figure in a player's data: a statistic's number, or a name. */
  readonly id: number | string
  /** Missing if the figure is only shown under other titles. */
  readonly title?: string
  /** Default: shown as sent. */
  readonly decimals?: number
  /** Whether tables of projections have this column too. */
  readonly isProjected?: boolean
  /** Whether sorting by this column puts the smallest figure first. */
  readonly isLeastFirst?: boolean
  /** Whether requests to sort by this column have the type "ranks". */
  readonly isRank?: boolean
  /** Name in requests to sort by an "advanced" figure. */
  readonly sortedAs?: string
  /** Names in the live event stream. */
  readonly live?: string | readonly string[]
}

/**
 * `as const` is needed on each row kept outside the table, because the one on `COLUMNS` doesn't
 * reach into variables. Without it, this id would widen from 1 to number, and `StatId` would then
 * accept any number.
 */
const GAMES_PLAYED = { id: 1, title: 'GP', live: 'games_played' } as const
/**
 * Shared by the points table and last season's table, so a change to the title or the decimals
 * shows in both. With two decimals, 16.1 is shown as '16.10'.
 */
const POINTS = { id: 'pts', title: 'POINTS', decimals: 2 } as const
/**
 * First column of both draft tables. Rank 1 is the best, hence the smallest figure comes first
 * when sorting. The rows 'rank' and 'projectedRank' are separate figures with ids of their own,
 * and unlike this one they are marked with `isRank`.
 */
const DRAFT_RANK = { id: 'draftRank', title: 'RANK', isLeastFirst: true } as const
/**
 * The two decimals have to be given here: `figureOf` adds decimals to projections by itself only
 * if the key consists of digits, and this key is a name. Both draft tables use the row.
 */
const PROJECTED_POINTS = { id: 'projectedPts', title: 'PROJ PTS', decimals: 2 } as const
/**
 * Used by the team defense and by the tackles of single defenders. Both live names lead to the id
 * '49'. The row with id 80 has the same title but is a figure of its own, so rows can't be told
 * apart by title.
 */
const SAFETIES = {
  id: 49,
  title: 'SAFETY',
  isProjected: true,
  live: ['dt_safeties', 'safeties'],
} as const
/**
 * The first columns of the special teams groups, for team defenses and for single defenders.
 * Spreading the array reuses the same row objects, so the ids 51 and 53 still have one row each.
 * Each group then adds its own '2-PT RET': 93 for teams, 92 for defenders.
 */
const RETURNS = [
  { id: 51, title: 'BLK', isProjected: true, live: 'dt_blocked_kicks' },
  { id: 53, title: 'RET TD', isProjected: true, live: 'dt_kickoff_return_touchdowns' },
] as const

/** A row for each column of the players' tables, in the order of the columns. */
export const COLUMNS = {
  points: [POINTS, { id: 'projectedRank', title: 'POS RANK', isLeastFirst: true, isRank: true }],
  pointsAgainst: [
    { id: 'rankAgainstPosition', title: 'RANK', sortedAs: 'fanPtsAgainst_rank' },
    { id: 'vuzazadPointsAllowed', title: 'AVG', decimals: 2, sortedAs: 'fanPtsAgainst_pts' },
  ],
  passing: [
    { id: 3, title: 'CMP', live: 'passing_completions' },
    { id: 2, title: 'ATT', live: 'passing_attempts' },
    { id: 5, title: 'PASS YDS', isProjected: true, live: 'passing_yards' },
    { id: 6, title: 'PASS TD', isProjected: true, live: 'passing_touchdowns' },
    { id: 7, title: 'INT', isProjected: true, live: 'interceptions_thrown' },
    { id: 8, title: 'SACKS', live: 'every_time_sacked' },
  ],
  rushing: [
    { id: 13, title: 'ATT', live: 'rushing_attempts' },
    { id: 14, title: 'RUSH YDS', isProjected: true, live: 'rushing_yards' },
    { id: 15, title: 'RUSH TD', isProjected: true, live: 'rushing_touchdowns' },
  ],
  rushingAverage: [{ id: 'rushingYardsPerAttempt', title: 'YDS/ATT', decimals: 1 }],
  receiving: [
    { id: 'targets', title: 'TGT', sortedAs: 'advancedStat_targets' },
    { id: 20, title: 'REC', isProjected: true, live: 'receptions' },
    {
      id: 'receptionPercentage',
      title: 'REC %',
      decimals: 1,
      sortedAs: 'advancedStat_reception_percentage',
    },
    { id: 21, title: 'REC YDS', isProjected: true, live: 'receiving_yards' },
    { id: 22, title: 'REC TD', isProjected: true, live: 'receiving_touchdowns' },
  ],
  brivio: [
    { id: 'brivioTargets', title: 'BX TGT', sortedAs: 'advancedStat_brivio_targets' },
    { id: 'brivioTouches', title: 'BX TOUCH', sortedAs: 'advancedStat_brivio_touches' },
    { id: 'brivioGoalToGo', title: 'BX G2G', sortedAs: 'advancedStat_brivio_g2g' },
  ],
  miscellaneous: [
    { id: 31, title: 'FUM', live: 'fumbles' },
    { id: 30, title: 'FUM LST', isProjected: true, live: 'fumbles_lost' },
    { id: 29, title: 'FUM TD', live: 'fumble_recover_td' },
    {
      id: 32,
      title: '2-PT',
      isProjected: true,
      live: ['def_2_point_conversion', 'two_point_conversions'],
    },
    { id: 27, title: 'RET YDS', live: 'kickoff_return_yards' },
    { id: 28, title: 'RET TDS', isProjected: true, live: 'kickoff_return_touchdowns' },
  ],
  extraPoints: [
    { id: 33, title: 'XP MADE', isProjected: true, live: 'pat_made' },
    { id: 34, title: 'XP MISS', live: 'pat_missed' },
  ],
  fieldGoalsMade: [
    { id: 35, title: 'FG 0-19', isProjected: true, live: 'fg_made_bonus_0_19' },
    { id: 36, title: 'FG 20-29', isProjected: true, live: 'fg_made_bonus_20_29' },
    { id: 37, title: 'FG 30-39', isProjected: true, live: 'fg_made_bonus_30_39' },
    { id: 38, title: 'FG 40-49', isProjected: true, live: 'fg_made_bonus_40_49' },
    { id: 39, title: 'FG 50+', live: 'fg_made_bonus_50' },
  ],
  fieldGoalsMissed: [
    { id: 40, title: 'MISS 0-19', live: 'fg_missed_bonus_0_19' },
    { id: 41, title: 'MISS 20-29', live: 'fg_missed_bonus_20_29' },
    { id: 42, title: 'MISS 30-39', live: 'fg_missed_bonus_30_39' },
    { id: 43, title: 'MISS 40-49', live: 'fg_missed_bonus_40_49' },
    { id: 44, title: 'MISS 50+', live: 'fg_missed_bonus_50' },
  ],
  defense: [
    { id: 62, title: 'YDS/G', decimals: 2, isLeastFirst: true, live: 'dt_yards_allowed' },
    {
      id: 54,
      title: 'PTS/G',
      decimals: 2,
      isProjected: true,
      isLeastFirst: true,
      live: 'dt_points_allowed',
    },
    { id: 50, title: 'DEF TD', isProjected: true, live: 'dt_touchdowns' },
    { id: 45, title: 'SACK', isProjected: true, live: 'dt_sacks' },
    SAFETIES,
    { id: 46, title: 'INT', isProjected: true, live: 'dt_interceptions' },
    { id: 48, title: 'FF', live: ['dt_fumbles_forced', 'forced_fumbles'] },
    {
      id: 47,
      title: 'FUM REC',
      isProjected: true,
      live: ['dt_fumbles_recovered', 'fumbles_recovered'],
    },
  ],
  teamSpecialTeams: [...RETURNS, { id: 93, title: '2-PT RET', live: 'dt_def_2_point_conversion' }],
  tackles: [
    { id: 70, title: 'TCKL', isProjected: true, live: 'tackles' },
    { id: 71, title: 'AST', isProjected: true, live: 'assisted_tackles' },
    { id: 84, title: 'TFL', live: 'tackles_for_loss_bonus' },
    { id: 72, title: 'SACKS', isProjected: true, live: 'sacks' },
    { id: 86, title: 'SACK YDS', live: 'sack_yards' },
    SAFETIES,
  ],
  interceptions: [
    { id: 81, title: 'PD', live: 'pass_defended' },
    { id: 73, title: 'INT', isProjected: true, live: 'defense_interceptions' },
    { id: 76, title: 'INT TD', live: 'interception_return_touchdowns' },
    { id: 82, title: 'INT YDS', live: 'interception_return_yards' },
  ],
  fumbles: [
    { id: 74, title: 'FRC FUM', isProjected: true },
    { id: 75, title: 'FUM REC', isProjected: true },
    { id: 77, title: 'FUM TD', live: 'fumble_return_touchdown' },
    { id: 83, title: 'FUM YDS', live: 'fumble_return_yards' },
  ],
  defenderSpecialTeams: [...RETURNS, { id: 92, title: '2-PT RET' }],
  rostered: [
    { id: 'percentRostered', title: '%', decimals: 1 },
    { id: 'percentRosteredChange', title: '% CHANGE', decimals: 1 },
  ],
  started: [
    { id: 'percentStarted', title: '%', decimals: 1 },
    { id: 'percentStartedChange', title: '% CHANGE', decimals: 1 },
  ],
  transactions: [
    { id: 'transactionNumAdds', title: 'ADDS' },
    { id: 'transactionNumDrops', title: 'DROPS' },
  ],
  adaptiveRank: [{ id: 'valueBasedRank', title: 'AR', isLeastFirst: true }],
  standardDraft: [
    DRAFT_RANK,
    PROJECTED_POINTS,
    { id: 'averageDraftPosition', title: 'ADP', decimals: 2, isLeastFirst: true },
  ],
  salaryCapDraft: [DRAFT_RANK, PROJECTED_POINTS, { id: 'auctionValue', title: 'EXP VALUE' }],
  lastSeason: [GAMES_PLAYED, POINTS],

  /** Figures outside of tables, such as on the matchup card or beside a player's name. */
  others: [
    { id: 'rank', title: 'POS RANK', isLeastFirst: true, isRank: true },
    { id: 'averagePts', decimals: 2 },
    { id: 'vuzazadPtsAgainst', decimals: 2 },
    // Completions and attempts in one cell of the matchup card.
    { id: 'PASSING_ATT_COMP' },
    { id: 'valueBasedRankBlur', title: 'AR' },
    { id: 4, title: 'INC', live: 'incomplete_passes' },
    { id: 9, title: '300-399 PASS YDS', live: 'passing_yards_bonus_300_399' },
    { id: 10, title: '400+ PASS YDS', live: 'passing_yards_bonus_400' },
    { id: 11, title: '40+ PASS TD', live: 'passing_yards_td_bonus_40' },
    { id: 12, title: '50+ PASS TD', live: 'passing_yards_td_bonus_50' },
    { id: 16, title: '40+ RUSH TD', live: 'rushing_yards_td_bonus_40' },
    { id: 17, title: '50+ RUSH TD', live: 'rushing_yards_td_bonus_50' },
    { id: 18, title: '100-199 RUSH YDS', live: 'rushing_yards_bonus_100_199' },
    { id: 19, title: '200+ RUSH YDS', live: 'rushing_yards_bonus_200' },
    { id: 23, title: '40+ REC TD', live: 'receiving_yards_td_bonus_40' },
    { id: 24, title: '50+ REC TD', live: 'receiving_yards_td_bonus_50' },
    { id: 25, title: '100-199 REC YDS', live: 'receiving_yards_bonus_100_199' },
    { id: 26, title: '200+ REC YDS', live: 'receiving_yards_bonus_200' },
    { id: 52, title: 'RET YDS', live: 'dt_kickoff_return_yards' },
    { id: 55, title: '0 PTS/G', live: 'dt_points_allowed_0' },
    { id: 56, title: '1-6 PTS/G', live: 'dt_points_allowed_1_6' },
    { id: 57, title: '7-13 PTS/G', live: 'dt_points_allowed_7_13' },
    { id: 58, title: '14-20 PTS/G', live: 'dt_points_allowed_14_20' },
    { id: 59, title: '21-27 PTS/G', live: 'dt_points_allowed_21_27' },
    { id: 60, title: '28-34 PTS/G', live: 'dt_points_allowed_28_34' },
    { id: 61, title: '35+ PTS/G', live: 'dt_points_allowed_35' },
    { id: 63, title: '0-99 YDS/G', live: 'dt_yards_allowed_0_99' },
    { id: 64, title: '100-199 YDS/G', live: 'dt_yards_allowed_100_199' },
    { id: 65, title: '200-299 YDS/G', live: 'dt_yards_allowed_200_299' },
    { id: 66, title: '300-399 YDS/G', live: 'dt_yards_allowed_300_399' },
    { id: 67, title: '400-449 YDS/G', live: 'dt_yards_allowed_400_499' },
    { id: 68, title: '450-499 YDS/G', live: 'dt_yards_allowed_500' },
    { id: 69, title: '500+ YDS/G' },
    { id: 78, title: 'BLK TD', live: 'blocked_kick_touchdown' },
    { id: 79, title: 'BLK', live: 'blocked_kicks' },
    { id: 80, title: 'SAFETY' },
    { id: 85, title: 'QB HIT', live: 'qb_hits' },
    { id: 87, title: '10+ TCKL', live: 'tackles_bonus_10' },
    { id: 88, title: '2+ SACK', live: 'sacks_bonus_2' },
    { id: 89, title: '3+ PD', live: 'passes_defended_bonus_3' },
    { id: 90, title: '50+ INT TD', live: 'interception_return_touchdown_bonus_50' },
    { id: 91, title: '50+ FUM TD', live: 'fumble_return_touchdown_bonus_50' },
  ],
} as const satisfies Readonly<Record<string, readonly Column[]>>

/**
 * Follows the keys of the table, so a new group is accepted wherever this type is used without a
 * change here. It includes `others`, whose figures don't form a table.
 */
export type ColumnGroup = keyof typeof COLUMNS
/**
 * Union of the exact row types rather than `Column`. This works because `satisfies` checks the
 * rows without widening them, so the literal ids and names stay visible to the types below.
 */
type Row = (typeof COLUMNS)[ColumnGroup][number]

/** The keys of a group's figures. */
export type FigureIn<Group extends ColumnGroup> = (typeof COLUMNS)[Group][number]['id']
/**
 * The ids of all groups together, numbers and names alike, such as 14 or 'pts'. `columnOf` and the
 * lookups take strings, so a numeric id has to be converted before it is used as a key.
 */
export type StatId = FigureIn<ColumnGroup>
/**
 * Rows without `sortedAs` are dropped first, since TypeScript refuses to read a property that some
 * members of a union lack. What remains is a union of literal names such as
 * 'advancedStat_targets', so a misspelt name fails to compile.
 */
export type SortName = Extract<Row, { readonly sortedAs: string }>['sortedAs']

/**
 * Typed as `Column` so that the optional fields can be read on every row, even where a literal row
 * type lacks them. Rows shared by groups appear here once per group. The lookups below read this
 * list while the module loads, so it has to stand between the table and them.
 */
const ALL: readonly Column[] = Object.values(COLUMNS).flat()

/**
 * The keys are converted to strings because a Map tells 14 from '14', and `columnOf` is called
 * with strings. If an id occurs more than once, the last row wins; this makes no difference as
 * long as the repeated rows are the same object.
 */
const columnsById = new Map(ALL.map((column) => [String(column.id), column]))

/** Returns an empty object for a figure without a row. */
export const columnOf = (statId: string): Partial<Column> => columnsById.get(statId) ?? {}

/** Id → header of the column. */
export const statAbbreviations: Readonly<Record<string, string>> = Object.fromEntries(
  ALL.flatMap(({ id, title }) => (title ? [[id, title]] : [])),
)

/** Name in the live event stream → id; null for totals of field goals, which count by distance. */
export const eventStreamKeyToStatId: Readonly<Record<string, string | null>> = {
  ...Object.fromEntries(
    ALL.flatMap(({ id, live = [] }) => [live].flat().map((name) => [name, String(id)])),
  ),
  fg_made: null,
  fg_missed: null,
}
