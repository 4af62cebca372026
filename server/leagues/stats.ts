/** "O": offence, "K": kickers, "DT": a club's whole defence, "DP": individual defenders. */
export type PositionCategory = 'O' | 'K' | 'DT' | 'DP'

/** Whether a league's value for the stat is points per unit or yards per point. */
type ScoringType = 'points' | 'yards_per_point'

/**
 * A stat with its group's fields copied in, so that code which reads `STATS` needs no knowledge of
 * the groups.
 */
interface StatDefinition {
  /**
   * The row's number as a string. Settings refer to it with a prefix: `stat_5` is the setting for
   * "Passing Yards". It must stay unique, because a lookup with `find` stops at the first match.
   */
  readonly id: string
  /**
   * Not unique: "Sacks" is both 45, for a whole defence, and 72, for an individual defender. Tell
   * stats apart by `id`.
   */
  readonly name: string
  /**
   * Repeats even more than `name` does: "INT" stands for interceptions thrown (7), those of a
   * defence (46) and those of a defender (73).
   */
  readonly abbreviation: string
  /**
   * Several groups can share a category, as "Passing" and "Rushing" share "O", so neither field
   * can replace the other.
   */
  readonly groupName: string
  readonly category: PositionCategory
  /**
   * Decides how to read a league's value: 4 means four points per touchdown in a "points" stat,
   * but one point for every 4 yards in a "yards_per_point" stat. Mixing them up would turn a
   * divisor into a factor.
   */
  readonly scoringType: ScoringType
}

/**
 * The fourth element is left out for stats that score points per unit. Bonuses for yards are among
 * these, such as 9, since they reward reaching a range and not each yard.
 */
type Row = readonly [id: number, name: string, abbreviation: string, scoringType?: ScoringType]

/**
 * The order here is the order of `STATS`, with ids rising from 2 to 93. "Defensive Team" appears
 * twice, the second time only for 93, so code that gathers a group must go by `groupName` and not
 * expect its stats to be adjacent. A new row needs an unused id, and changing an existing one
 * would detach the settings that name it.
 */
const GROUPS: ReadonlyArray<{
  groupName: string
  category: PositionCategory
  rows: readonly Row[]
}> = [
  {
    groupName: 'Passing',
    category: 'O',
    rows: [
      [2, 'Passing Attempts', 'ATT'],
      [3, 'Completions', 'CMP'],
      [4, 'Incomplete Passes', 'INC'],
      [5, 'Passing Yards', 'PASS YDS', 'yards_per_point'],
      [6, 'Passing Touchdowns', 'PASS TD'],
      [7, 'Interceptions Thrown', 'INT'],
      [8, 'Every Time Sacked', 'SACKS'],
      [9, '300-399 Passing Yards Bonus', '300-399 PASS YDS'],
      [10, '400+ Passing Yards Bonus', '400+ PASS YDS'],
      [11, '40+ Passing Yard TD Bonus', '40+ PASS TD'],
      [12, '50+ Passing Yard TD Bonus', '50+ PASS TD'],
    ],
  },
  {
    groupName: 'Rushing',
    category: 'O',
    rows: [
      [13, 'Rushing Attempts', 'ATT'],
      [14, 'Rushing Yards', 'RUSH YDS', 'yards_per_point'],
      [15, 'Rushing Touchdowns', 'RUSH TD'],
      [16, '40+ Rushing Yard TD Bonus', '40+ RUSH TD'],
      [17, '50+ Rushing Yard TD Bonus', '50+ RUSH TD'],
      [18, '100-199 Rushing Yards Bonus', '100-199 RUSH YDS'],
      [19, '200+ Rushing Yards Bonus', '200+ RUSH YDS'],
    ],
  },
  {
    groupName: 'Receiving',
    category: 'O',
    rows: [
      [20, 'Receptions', 'REC'],
      [21, 'Receiving Yards', 'REC YDS', 'yards_per_point'],
      [22, 'Receiving Touchdowns', 'REC TD'],
      [23, '40+ Receiving Yard TD Bonus', '40+ REC TD'],
      [24, '50+ Receiving Yard TD Bonus', '50+ REC TD'],
      [25, '100-199 Receiving Yards Bonus', '100-199 REC YDS'],
      [26, '200+ Receiving Yards Bonus', '200+ REC YDS'],
    ],
  },
  {
    groupName: 'Miscellaneous',
    category: 'O',
    rows: [
      [27, 'Kickoff and Punt Return Yards', 'RET YDS', 'yards_per_point'],
      [28, 'Kickoff and Punt Return Touchdowns', 'RET TDS'],
      [29, 'Fumble Recovered for TD', 'FUM TD'],
      [30, 'Fumbles Lost', 'FUM LST'],
      [31, 'Fumbles', 'FUM'],
      [32, '2-Point Conversions', '2-PT'],
    ],
  },
  {
    groupName: 'Kicking',
    category: 'K',
    rows: [
      [33, 'PAT Made', 'XP MADE'],
      [34, 'PAT Missed', 'XP MISS'],
      [35, 'FG Made 0-19', 'FG 0-19'],
      [36, 'FG Made 20-29', 'FG 20-29'],
      [37, 'FG Made 30-39', 'FG 30-39'],
      [38, 'FG Made 40-49', 'FG 40-49'],
      [39, 'FG Made 50+', 'FG 50+'],
      [40, 'FG Missed 0-19', 'MISS 0-19'],
      [41, 'FG Missed 20-29', 'MISS 20-29'],
      [42, 'FG Missed 30-39', 'MISS 30-39'],
      [43, 'FG Missed 40-49', 'MISS 40-49'],
      [44, 'FG Missed 50+', 'MISS 50+'],
    ],
  },
  {
    groupName: 'Defensive Team',
    category: 'DT',
    rows: [
      [45, 'Sacks', 'SACK'],
      [46, 'Interceptions', 'INT'],
      [47, 'Fumbles Recovered', 'FUM REC'],
      [48, 'Fumbles Forced', 'FF'],
      [49, 'Safeties', 'SAFETY'],
      [50, 'Touchdowns', 'DEF TD'],
      [51, 'Blocked Kicks', 'BLK'],
      [52, 'Team Return Yards', 'RET YDS', 'yards_per_point'],
      [53, 'Team Return Touchdowns', 'RET TD'],
      [54, 'Points Allowed', 'PTS/G'],
      [55, 'Points Allowed 0', '0 PTS/G'],
      [56, 'Points Allowed 1-6', '1-6 PTS/G'],
      [57, 'Points Allowed 7-13', '7-13 PTS/G'],
      [58, 'Points Allowed 14-20', '14-20 PTS/G'],
      [59, 'Points Allowed 21-27', '21-27 PTS/G'],
      [60, 'Points Allowed 28-34', '28-34 PTS/G'],
      [61, 'Points Allowed 35+', '35+ PTS/G'],
      [62, 'Yards Allowed', 'YDS/G', 'yards_per_point'],
      [63, 'Yards Allowed 0-99', '0-99 YDS/G'],
      [64, 'Yards Allowed 100-199', '100-199 YDS/G'],
      [65, 'Yards Allowed 200-299', '200-299 YDS/G'],
      [66, 'Yards Allowed 300-399', '300-399 YDS/G'],
      [67, 'Yards Allowed 400-449', '400-449 YDS/G'],
      [68, 'Yards Allowed 450-499', '450-499 YDS/G'],
      [69, 'Yards Allowed 500+', '500+ YDS/G'],
    ],
  },
  {
    groupName: 'Defensive Player',
    category: 'DP',
    rows: [
      [70, 'Tackles', 'TCKL'],
      [71, 'Assisted Tackles', 'AST'],
      [72, 'Sacks', 'SACKS'],
      [73, 'Interceptions', 'INT'],
      [74, 'Forced Fumbles', 'FRC FUM'],
      [75, 'Fumbles Recovered', 'FUM REC'],
      [76, 'Interception Touchdowns', 'INT TD'],
      [77, 'Fumble Touchdowns', 'FUM TD'],
      [78, 'Blocked Kick Touchdowns', 'BLK TD'],
      [79, 'Blocked Kicks', 'BLK'],
      [80, 'Safeties', 'SAFETY'],
      [81, 'Passes Defended', 'PD'],
      [82, 'Interception Return Yards', 'INT YDS', 'yards_per_point'],
      [83, 'Fumble Return Yards', 'FUM YDS', 'yards_per_point'],
      [84, 'Tackles for Loss', 'TFL'],
      [85, 'Quarterback Hits', 'QB HIT'],
      [86, 'Sack Yards', 'SACK YDS', 'yards_per_point'],
      [87, '10+ Tackles Bonus', '10+ TCKL'],
      [88, '2+ Sacks Bonus', '2+ SACK'],
      [89, '3+ Passes Defended Bonus', '3+ PD'],
      [90, '50+ Yard Interception TD Bonus', '50+ INT TD'],
      [91, '50+ Yard Fumble TD Bonus', '50+ FUM TD'],
      [92, '2-Point Return', '2-PT RET'],
    ],
  },
  {
    groupName: 'Defensive Team',
    category: 'DT',
    rows: [[93, 'Team 2-Point Return', '2-PT RET']],
  },
]

/**
 * Flattens the groups into one list, giving each row its group's name and category. Row 5 becomes
 * id "5" in "Passing", category "O", and keeps its "yards_per_point"; row 6 has no fourth element,
 * so the default makes it "points". Ids turn into strings here, so comparing one with a number by
 * `===` would never match.
 */
export const STATS: readonly StatDefinition[] = GROUPS.flatMap(({ groupName, category, rows }) =>
  rows.map(([id, name, abbreviation, scoringType = 'points']) => ({
    id: String(id),
    name,
    abbreviation,
    groupName,
    category,
    scoringType,
  })),
)
