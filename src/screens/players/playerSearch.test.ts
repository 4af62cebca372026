/*
 * Tests the search's rules as plain function calls, without a store or a rendered screen: the
 * default filters, the request for a page, the fallback of the sorted column and the choice of
 * periods. Most cases change a few fields of `usual` and keep the rest, so an expected value may
 * come from there.
 */
import { getTimeFilters } from './filterOptions'
import { getSortStatId } from './playerColumns'
import { getInitialFilters, type PlayerSearchFilters } from './playerFilters'
import { playerRequest } from './playerRequest'

/**
 * The week is a number here, but "7" in `ofWeek`, since the request takes it from the text
 * "week-7".
 */
const id = { leagueId: '7', season: '2025', teamId: '1', userId: '1', week: 7 }
const usual: PlayerSearchFilters = {
  playerName: '',
  playerStatus: 'available',
  position: 'ALL',
  statsType: 'projectedStats',
  timeType: 'week-7',
}

const started = { isSeasonStarted: true }

// The first item of each case completes the test's name. The league plays weeks 1 to 17, so week 7
// is during its season and week 18 after it. Before the season and without projections, the
// statistics are those of the year before: 2025 - 1 = 2024.
test.each([
  ['before there are projections', 'postdraft', {}, 'available stats season-2024'],
  ['before the draft', 'predraft', {}, 'all stats season-2024'],
  [
    'when there are projections for the season',
    'postdraft',
    { isSeasonProjectedStatsAvailable: true },
    'available projectedStats season-2025',
  ],
  [
    'during the league’s season',
    'postdraft',
    { ...started, currentWeek: 7 },
    'available projectedStats week-7',
  ],
  [
    'after the league’s season',
    'postdraft',
    { ...started, currentWeek: 18 },
    'all stats season-2025',
  ],
])('the first filters %s', (_name, draftStatus, vuzazad, expected) => {
  const { playerStatus, statsType, timeType } = getInitialFilters({
    gameState: { vuzazad },
    id,
    league: { draftStatus },
    leagueSettings: { endWeek: 17, startWeek: 1 },
  })
  expect(`${playerStatus} ${statsType} ${timeType}`).toBe(expected)
})

const ofWeek = { season: '2025', week: '7' }

test('the default search requests the week’s projections and the data of the other columns', () => {
  // `toMatchObject` ignores further keys of the request, such as `listKey`. Arrays must match in
  // length and order, though, so a type added to `stats` has to be added here as well.
  expect(playerRequest(id, { filters: usual, sortStatId: 'pts' })).toMatchObject({
    count: 25,
    offset: 0,
    playerStatus: 'available',
    position: undefined,
    query: undefined,
    sort: { ...ofWeek, statId: 'pts', type: 'projectedStats' },
    sortOrder: undefined,
    stats: ['projectedStats', 'ranks', 'qorGames', 'qorTeamOpponents', 'advanced'].map((type) => ({
      ...ofWeek,
      type,
    })),
  })
})

const lastSeason = { statsType: 'stats', timeType: 'season-2024' }
const twoWeeks = { statsType: 'stats', timeType: 'twoWeekStats' }

// "twoWeekStats" names no season, so the request falls back to 2025 from `id`. The case of the
// trends sets no period and keeps "week-7" from `usual`. For targets, the id that is sent differs
// from the column's own.
test.each([
  [
    'points of the last season',
    lastSeason,
    'pts',
    { season: '2024', statId: 'pts', type: 'stats' },
  ],
  [
    'yards of the last two weeks',
    twoWeeks,
    '5',
    { season: '2025', statId: '5', type: 'twoWeekStats' },
  ],
  ['a rank', twoWeeks, 'projectedRank', { statId: 'projectedRank', type: 'ranks' }],
  ['targets', lastSeason, 'targets', { statId: 'advancedStat_targets', type: 'advanced' }],
  [
    'trends',
    { statsType: 'researchStats' },
    'percentStarted',
    { ...ofWeek, type: 'researchStats' },
  ],
])('the request for players sorted by %s', (_name, chosen, sortStatId, sort) => {
  const request = playerRequest(id, { filters: { ...usual, ...chosen }, sortStatId })
  expect(request.sort).toMatchObject(sort)
})

test('a team’s players can be listed, and the fewest points allowed come first', () => {
  // The prefix only marks the status as a team in the filters. The request carries the bare id,
  // "12".
  const filters = { ...usual, playerStatus: 'team-12', position: '8' }
  expect(playerRequest(id, { filters, sortStatId: '54' })).toMatchObject({
    playerStatus: '12',
    position: '8',
    sortOrder: 'asc',
  })
})

test('if the table lacks the selected column, it is sorted by points', () => {
  // Column "5" is in the table of position "1" but not in that of position "7", where the sort
  // falls back to points.
  const quarterbacks = { ...usual, position: '1' }
  expect(getSortStatId(quarterbacks, '5')).toBe('5')
  expect(getSortStatId({ ...usual, position: '7' }, '5')).toBe('pts')
})

test.each([
  ['projectedStats', 19, 'week-5'],
  ['stats', 9, 'season-2025'],
  ['researchStats', 1, 'week-5'],
])('the periods of %s', (statsType, count, selected) => {
  const season = { currentWeek: 5, endWeek: 17, season: '2025', startWeek: 1 }
  const options = getTimeFilters(statsType, season)
  expect(options).toHaveLength(count)
  // Comparing the whole list of selected values also proves that exactly one option is selected.
  expect(options.filter((option) => option.selected).map(({ value }) => value)).toEqual([selected])
})
