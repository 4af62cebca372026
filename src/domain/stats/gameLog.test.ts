/*
 * Checks the game log of a team defense with two weeks of stats, and the column filter with a
 * receiver. The week in the sample data without a game id and with 0 games played is expected to
 * be a bye, and the totals are expected to mix sums with averages per game.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { getStatsTableData } from './gameLog'

const season = '2024'
const columns = 'player.excluded.advanced.stats'
const excluded = { Passing: ['*'], Receiving: ['TGT', 'REC %'] }

const player = {
  advancedStats: { [season]: { 7: { opponent: { rankAgainstPosition: 4 }, targets: '6' } } },
  configState: { status: '', bootstrap: {} },
  position: 'DEF',
  qorGames: {
    [season]: { 5: { opponentAbbr: '@MRB', qorGameId: '1' }, 7: { opponentAbbr: 'QLH' } },
  },
  scoringConfig: undefined,
  season,
  stats: {
    [season]: { 7: { 1: '0' }, 5: { 1: '1', 54: '17', 62: '301' } },
    season: { [season]: { 1: '2', 54: '31', 50: '1' } },
  },
}

test('a game log has weeks and totals, which are averages in columns such as "PTS/G"', () => {
  const log = getStatsTableData(player)
  // The stats list week 7 before week 5, but the log has week 5 first.
  expect(log?.weeklyStats.map(({ week, matchup }) => [week, matchup])).toEqual([
    ['5', { opponentAbbr: 'MRB', awayGame: true, byeWeek: false, gamePlayed: true }],
    [
      '7',
      {
        opponentAbbr: 'QLH',
        awayGame: false,
        byeWeek: true,
        gamePlayed: false,
        rankAgainstPosition: 4,
      },
    ],
  ])
  const figures = (row: { positionalStats: readonly { list: readonly object[] }[] } | undefined) =>
    row?.positionalStats[0]?.list.slice(0, 3)
  expect(figures(log?.weeklyStats[0])).toEqual([
    { key: 'Defense.62', stat: '301.00' },
    { key: 'Defense.54', stat: '17.00' },
    { key: 'Defense.50', stat: undefined },
  ])
  // 31 points over 2 games give '15.50', while the touchdowns, whose title doesn't end in "/G",
  // stay a plain total.
  expect(figures(log?.totalStats)).toEqual([
    { key: 'Defense.62', stat: undefined },
    { key: 'Defense.54', stat: '15.50' },
    { key: 'Defense.50', stat: '1' },
  ])
  // There are no games for 2023, so there is no log at all.
  expect(getStatsTableData({ ...player, season: '2023' })).toBeNull()
})

test('the configuration can exclude columns and groups, unless a feature flag includes all', () => {
  const configState = { status: '', bootstrap: { [columns]: JSON.stringify(excluded) } }
  // Builds the log anew on each call, so the flag mocked further down affects the calls after it.
  const groups = () => {
    const log = getStatsTableData({ ...player, configState, position: 'WR' })
    return new Map(log?.positionalTitles.map(({ category, statNames }) => [category, statNames]))
  }
  // Passing would be the last of a receiver's five groups, but '*' removes it as a whole.
  expect([...groups().keys()]).toEqual(['Receiving', 'Brivio', 'Rushing', 'Misc.'])
  expect(groups().get('Receiving')).not.toContain('TGT')
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  expect(groups().get('Receiving')).toContain('TGT')
  expect(groups().has('Passing')).toBe(true)
})
