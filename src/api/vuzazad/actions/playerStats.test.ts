/*
 * Checks which endpoints a load of week points calls, and that a week's statistics fail to load
 * unless the reply's game has a `state`. The feature flag is mocked to pick the branch, and the
 * requests and actions recorded by the test helpers are compared with the expected ones.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { backend, openStore, requests } from '@/testing/fakeBackend'
import { currentGameId } from '@/testing/league/sampleReply'
import { getPlayerWeekPoints, getPlayerWeekStats } from './playerStats'

const ofWeek = { positionCategories: ['O', 'K'], season: '2025', week: 7 }
const query = 'season=2025&week=7&positionCategories=O,K'

test.each([
  [
    'the points if the server counts them',
    { arePointsSent: true, includeLiveProjectedStats: true },
    ['leagues/7/projectedpoints?season=2025&week=7', 'leagues/7/points?season=2025&week=7'],
  ],
  [
    'statistics if the app counts the points',
    { arePointsSent: false },
    [`players/weekprojectedstats?${query}`, `players/weekstats?${query}`],
  ],
  [
    'live projections, too, if the caller asks for them',
    { arePointsSent: false, includeLiveProjectedStats: true },
    [
      `players/weekprojectedstats?${query}`,
      `players/weekstats?${query}`,
      `players/weekliveprojectedstats?${query}`,
    ],
  ],
])('a load of points requests %s', async (_name, { arePointsSent, ...params }, sent) => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(arePointsSent)
  backend({})
  const { dispatch } = openStore()
  await dispatch(getPlayerWeekPoints({ ...ofWeek, ...params, leagueId: '7' }))
  // Both sides are sorted because the loads start together and their order doesn't matter.
  expect(requests().sort()).toEqual([...sent].sort())
})

test('statistics without the season’s state fail to load', async () => {
  const reply = (game: object) => ({ games: { [currentGameId]: game } })
  // The game is there but has only `players`, so the check for `state` fails.
  backend({ 'players/weekstats': reply({ players: {} }) })
  const { actions, dispatch } = openStore()
  const params = { ...ofWeek, positionCategories: [], statUpdateId: 12 }
  await dispatch(getPlayerWeekStats(params))
  // The empty `positionCategories` adds nothing to the query.
  expect(requests()).toEqual(['players/weekstats?season=2025&week=7&statUpdateId=12'])
  expect(actions[1]).toEqual({
    type: 'PLAYER_STATS_GET_WEEK_STATS_FAILURE',
    payload: new Error('playersWeekStats missing game state'),
  })

  const statsResponse = reply({ state: { statUpdateId: 13 } })
  backend({ 'players/weekstats': statsResponse })
  await dispatch(getPlayerWeekStats(params))
  // Each load records two actions, so the second load's result is at index 3, after pending,
  // failure and pending.
  expect(actions[3]).toEqual({
    type: 'PLAYER_STATS_GET_WEEK_STATS_SUCCESS',
    payload: { params, statsResponse },
  })
})
