import {
  COMPARE_SEASON_STAT_IDS,
  COMPARE_USAGE_STAT_IDS,
  getComparedStatIds,
  shapeWeekStats,
} from './compareStats'
import { getDifference } from './comparison'
import { getWeeksAhead } from './schedule'
import { shapeWeekProjections } from './shapeWeekProjections'

test.each([
  ['a higher total on the right', ['3', 7], {}, 4],
  ['a better rank on the left', [2, 9], { isLowerBetter: true }, -7],
  ['a player without a rank loses', [undefined, 12], { isLowerBetter: true, missing: 999 }, 987],
  ['an unknown figure counts as 0', [12, undefined], { isLowerBetter: true }, 12],
  ['neither is a number', [null, 'soon'], {}, 0],
] as const)('the better of two values: %s', (_name, values, judgement, difference) =>
  expect(getDifference(values, judgement)).toBe(difference),
)

const positions = (left: string, right: string) => ({
  players: [{ position: left }, { position: right }] as const,
})

test('a comparison has the statistics of both positions', () => {
  const seasonOf = (...pair: [string, string]) =>
    getComparedStatIds(positions(...pair), COMPARE_SEASON_STAT_IDS)
  expect(seasonOf('RB', 'WR')).toEqual(COMPARE_SEASON_STAT_IDS.RB)
  expect(seasonOf('K', 'QB')).toHaveLength(12)
  expect(getComparedStatIds(positions('DEF', 'LB'), COMPARE_USAGE_STAT_IDS)).toEqual([])
})

test('an opponent is ranked by the yards it allows, or for a defence by those it gains', () => {
  const ranks = { passingYardsAllowedRank: 31, passingYardsRank: 23 }
  const game = { awayTeam: { qorTeamId: 'rivals' }, homeTeam: { qorTeamId: 'owls' } }
  const playerAt = (position: string) => ({
    position,
    qorGames: { 2026: { 5: game } },
    qorTeamId: 'owls',
  })
  const weeks = shapeWeekProjections({
    leagueSettings: null,
    players: [playerAt('QB'), playerAt('DEF')],
    playerStatsState: { advancedStats: {}, stats: {} },
    qorState: { qorTeams: { rivals: { stats: { season: { 2026: ranks } } } } },
    selectedId: { season: '2026', week: 5 },
  })
  expect(weeks.map(({ passRank }) => passRank)).toEqual([31, 23])
})

const playoffs = { endWeek: 17, hasPlayoffs: true, playoffsEndWeek: 17, playoffsStartWeek: 15 }

test.each([
  [
    'three weeks before the playoffs',
    playoffs,
    12,
    { 'Next 3 Games': [12, 13, 14], 'Razedod Playoffs': [15, 16, 17] },
  ],
  [
    'one week before the playoffs',
    playoffs,
    14,
    { 'Next Game': [14], 'Razedod Playoffs': [15, 16, 17] },
  ],
  ['during the playoffs', playoffs, 16, { 'Razedod Playoffs': [15, 16, 17] }],
  ['without playoffs', { ...playoffs, hasPlayoffs: false }, 16, { 'Next 2 Games': [16, 17] }],
  ['without settings', null, 16, {}],
])('the weeks ahead: %s', (_name, settings, week, groups) => {
  const leagueSettings = settings as Parameters<typeof getWeeksAhead>[0]['leagueSettings']
  const ahead = getWeeksAhead({ leagueSettings, selectedId: { season: '2026', week } })
  expect(Object.fromEntries(ahead.map(({ title, weeks }) => [title, weeks]))).toEqual(groups)
})

test('a played week without the statistic counts as 0, and a missed week has no value', () => {
  const [left, right] = shapeWeekStats(
    {
      players: [{ playerId: 'a' }, { playerId: 'b' }],
      playerStatsState: {
        advancedStats: { 2026: { 1: { b: { touches: '4' } } } },
        stats: {
          2026: {
            1: { a: { 1: '1', 14: '80' }, b: {} },
            2: { a: { 1: '1' } },
            3: { a: {} },
            4: { a: { 14: 0 } },
            6: { a: { 14: '9' } },
          },
        },
      },
      selectedId: { season: '2026', week: 5 },
    },
    '14',
  )
  expect([left, right]).toEqual([[80, 0, undefined, 0], [undefined]])
})
