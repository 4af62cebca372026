/*
 * Checks where projected points come from: the player's own line wins, then the held line of the
 * week, or that of the season without a week.
 */
import { getProjectedPoints } from './figures'

const season = '2024'

test.each([
  ['those in the player’s own data, even if 0', { pts: 0 }, 7, 0],
  ['those in the week’s statistics', {}, 7, 12.5],
  ['those in the season’s statistics', {}, undefined, 180],
])('projected points are %s', (_name, own, week, points) => {
  // No `playerId` is passed, so the person id has to lead to player 5.
  const playerState = {
    globalEntityIds: { person: '5' },
    players: { 5: { projectedStats: { week: { [season]: { 7: own } } } } },
  }
  const projectedStats = {
    [season]: { 7: { 5: { pts: '12.5' } } },
    season: { [season]: { 5: { pts: 180 } } },
  }
  const playerStatsState = { projectedStats }
  const query = { playerState, playerStatsState, qorGlobalEntityId: 'person', season, week }
  expect(getProjectedPoints(query)).toBe(points)
})
