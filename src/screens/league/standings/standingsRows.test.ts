/*
 * Builds a small league from raw team and division data, sends it through the league reducers and
 * `shapeStandings`, and checks the badges, records and sections that come out. `shape` covers that
 * whole path, so a test passes just what differs from a league in mid-season. The shaped rows also
 * feed the sorting checks. The result keeps its `source`, which lets the last test hand the same
 * phase to the functions of `standingsOrder`.
 */
import { reduceLeagueDivisions } from '@/domain/league/records'
import { reduceLeagueTeams } from '@/domain/league/teamRecords'
import type { StandingsOrderStat } from './standingsColumns'
import { getDefaultOrderStat, getOutOfPlayoffsText, sortStandings } from './standingsOrder'
import { type StandingsPhase, shapeStandings } from './standingsRows'

/** Four teams in two divisions. */
const TEAMS = {
  1: { rank: 2, wins: 6, losses: 1, playoffSeed: 2, streak: 'W2', pts: '900.5' },
  2: { rank: 3, wins: 5, losses: 4, playoffSeed: 3, streak: 'L3', pts: '1000.25' },
  3: { rank: 1, wins: 5, losses: 3, playoffSeed: 1, streak: '', pts: '95' },
  4: { rank: 4, wins: 1, losses: 7, playoffSeed: 4, streak: 'L1', pts: '' },
}
/**
 * The second name repeats the numbered title in lower case. The titles test expects plain
 * "Division 2" for it, while "North" is added after the number.
 */
const DIVISIONS = {
  1: { divisionId: 1, name: 'North', teamIds: ['1', '2'] },
  2: { divisionId: 2, name: 'division 2', teamIds: ['3', '4'] },
}

const IN_SEASON: StandingsPhase = {
  final: false,
  hasPlayoffs: true,
  isFirstWeekCompleted: true,
  isInSeason: true,
  isOffseason: false,
  isPlayoffs: false,
  isPreseason: false,
}
const OFFSEASON = { ...IN_SEASON, isInSeason: false, isOffseason: true }

/**
 * `changes` is keyed by team id. Its stats are spread last, so they replace those of `TEAMS` or
 * add to them, as `{ 4: { ties: '1' } }` does.
 */
const shape = (
  phase: Partial<StandingsPhase> = {},
  changes: Readonly<Record<string, object>> = {},
  divisions: object = DIVISIONS,
) => {
  const teams = Object.entries(TEAMS).map(([teamId, stats]) => {
    // Seeds 1 and 2 play for the title, which puts teams 3 and 1 in the championship bracket and
    // teams 2 and 4 outside of it.
    const playoffBracketType = stats.playoffSeed < 3 ? 'championship' : 'consolation'
    const season = { 2025: { playoffBracketType, ...stats, ...changes[teamId] } }
    // The division id stays the same when a test passes other `divisions`. That is how teams 1 and
    // 2 can belong to a division that isn't listed.
    const divisionId = Number(teamId) < 3 ? '1' : '2'
    return [teamId, { divisionId, name: `T${teamId}`, ownerUserId: teamId, stats: { season } }]
  })
  const sent = Object.fromEntries(teams)
  const source = {
    divisions: reduceLeagueDivisions(divisions),
    loginUserId: '1',
    teams: reduceLeagueTeams(sent, sent),
    users: {},
    ...IN_SEASON,
    ...phase,
  }
  return { ...shapeStandings(source), source }
}

const rowsOf = (standings: ReturnType<typeof shape>) =>
  standings.sections.flatMap(({ data }) => data)

/** The badge of each team's rank. */
const badgesOf = (standings: ReturnType<typeof shape>) =>
  rowsOf(standings).map((row) => {
    // `getBadges` sets at most one of these flags for a row, so the order of the checks doesn't
    // affect the result.
    if (row.showFirstRankBadge) return 'first'
    if (row.showOutRankBadge) return 'out'
    return row.showPlayoffsRankBadge ? 'playoffs' : ''
  })

// Badges are listed for teams 1 to 4, since unsorted rows follow the divisions' team ids.
test.each<[string, Partial<StandingsPhase>, object, string[]]>([
  [
    'during the season, teams outside of the championship bracket are out',
    {},
    {},
    ['playoffs', 'out', 'playoffs', 'out'],
  ],
  [
    'before the first results, no team is out',
    { isFirstWeekCompleted: false },
    {},
    Array(4).fill('playoffs'),
  ],
  ['without playoffs, no team is out', { hasPlayoffs: false }, {}, Array(4).fill('playoffs')],
  [
    'after the last week, the teams that were out have no badge',
    { isInSeason: false },
    {},
    ['playoffs', '', 'playoffs', ''],
  ],
  [
    'after the season, the champion has its own badge',
    OFFSEASON,
    { 2: { place: '1' } },
    ['playoffs', 'first', 'playoffs', 'playoffs'],
  ],
])('badges: %s', (_name, phase, changes, badges) => {
  expect(badgesOf(shape(phase, { ...changes }))).toEqual(badges)
})

test('if any team has a tie, every record shows ties', () => {
  const recordsOf = (changes?: Readonly<Record<string, object>>) =>
    rowsOf(shape({}, changes)).map(({ record }) => record)
  // A count of '0' isn't a tie, so the third number stays hidden.
  expect(recordsOf({ 1: { ties: '0' } })).toEqual(['6-1', '5-4', '5-3', '1-7'])
  // The single tie of team 4 adds a third number to the other records too, with 0 for teams that
  // have no count.
  expect(recordsOf({ 4: { ties: '1' } })).toEqual(['6-1-0', '5-4-0', '5-3-0', '1-7-1'])
})

test('several divisions split the table and hide the rank changes, a single one doesn’t', () => {
  const changed = { 1: { rankChange: '-2' } }
  const titlesOf = (standings: ReturnType<typeof shape>) =>
    standings.sections.map(({ data, sectionTitle }) => [sectionTitle, data.map(({ id }) => id)])

  const divided = shape({ showDivisions: true }, changed)
  expect(titlesOf(divided)).toEqual([
    ['Division 1: North', ['1', '2']],
    ['Division 2', ['3', '4']],
  ])
  // Team 1 has a rank change, but the split into two sections hides it.
  expect(divided.look.showRankChange).toBe(false)

  // Teams without a division come last.
  const single = shape({ showDivisions: true }, changed, { 2: DIVISIONS[2] })
  expect(titlesOf(single)).toEqual([['', ['3', '4', '1', '2']]])
  expect(single.look.showRankChange).toBe(true)
})

// Equal wins are decided by losses: 5-4 ranks below 5-3, so team 2 comes before team 3 when the
// lowest is first. Streaks count as L3 = -3, L1 = -1, none = 0 and W2 = 2. Points compare as
// numbers with an empty text as 0, since as text '1000.25' would come before '95'.
test.each<[StandingsOrderStat, 1 | -1, string]>([
  ['rank', 1, '3124'],
  ['record', 1, '4231'],
  ['record', -1, '1324'],
  ['streak', 1, '2431'],
  ['ptsFor', 1, '4312'],
  ['ptsFor', -1, '2134'],
])('teams sorted by %s, order %i (1: lowest first, -1: highest)', (orderStat, order, teamIds) => {
  const rows = sortStandings(rowsOf(shape()), { order, orderStat })
  expect(rows.map(({ id }) => id).join('')).toBe(teamIds)
})

test.each<[string, Partial<StandingsPhase>, StandingsOrderStat | undefined, 1 | -1, string]>([
  ['in season', {}, undefined, 1, 'Out of playoffs if season ended today'],
  ['in the playoffs', { isPlayoffs: true }, undefined, 1, 'Out of playoffs'],
  ['sorted by rank in reverse', {}, 'rank', -1, ''],
  ['sorted by another column', {}, 'ptsFor', 1, ''],
  ['with divisions', { showDivisions: true }, undefined, 1, ''],
  ['without playoffs', { hasPlayoffs: false }, undefined, 1, ''],
  ['after the season', OFFSEASON, undefined, 1, ''],
])('the text below the playoff teams: %s', (_name, phase, picked, order, line) => {
  const standings = shape(phase)
  const orderStat = picked ?? getDefaultOrderStat(standings.source)
  expect(getOutOfPlayoffsText(standings, standings.source, { order, orderStat })).toBe(line)
})
