/*
 * Feeds several replies to the reducer in turn, to check that tables are kept apart by tournament.
 */
import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import type { AppAction } from '@/store/types'
import { getInitialLeaderboardState, leaderboardReducer } from './leaderboardSlice'

const table = (siteId: string, ...teamIds: number[]): AppAction => {
  const leaderboards = { [siteId]: teamIds.map((team_id) => ({ team_id })) }
  return {
    type: leaderboardActions.GET_LEADERBOARD_SUCCESS,
    payload: { response: { games: { 9: { leaderboards } } } },
  }
}

test('a new leaderboard replaces only that of the same tournament', () => {
  // The second table for 45 replaces the first, so team 1 is gone rather than merged in. Ids sent
  // as numbers come out as texts.
  const { leaderboards } = [table('45', 1, 2), table('46', 3), table('45', 2)].reduce(
    leaderboardReducer,
    getInitialLeaderboardState(),
  )
  expect(leaderboards).toMatchObject({ 45: [{ team_id: '2' }], 46: [{ team_id: '3' }] })
})
