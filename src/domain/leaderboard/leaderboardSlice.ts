import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface LeaderboardState {
  readonly status: string
}

export const getInitialLeaderboardState = (): LeaderboardState => ({
  status: leaderboardActions.START,
})

export const leaderboardReducer = sliceReducer<LeaderboardState>({
  initial: getInitialLeaderboardState,
  on: { [leaderboardActions.PURGE_ALL]: getInitialLeaderboardState },
  statuses: Object.values(leaderboardActions),
  foreground: pendingOnForeground(
    leaderboardActions,
    ['GET_LEADERBOARD'],
    leaderboardActions.START,
  ),
})
