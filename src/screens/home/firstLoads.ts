import { getState as getGameState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { isLoggedIn } from '@/auth/userSelectors'
import { networkError } from '@/store/errorSlice'
import type { AppThunk } from '@/store/types'

/** What the league cards need. */
export const loadLeagueCards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { leagueState, userState } = getState()
  const { userLeaguesCacheBuster } = leagueState
  await Promise.all([
    dispatch(getGameState()),
    isLoggedIn(userState) && dispatch(getUserLeaguesAndSettings({ userLeaguesCacheBuster })),
  ])
}

type MoreLoads = typeof import('./belowFirstView')

/** Their code is read after the first view; without it the connection is gone. */
const loadMore =
  (choose: (loads: MoreLoads) => AppThunk<Promise<void>>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const loads = await import('./belowFirstView').catch(() => null)
    if (loads) await dispatch(choose(loads))
    else dispatch(networkError())
  }

/** What the league cards can do without at first. */
export const loadTheRest = () => loadMore((loads) => loads.loadTheRest())

/** The next page of the stories. */
export const loadNextStories = () => loadMore((loads) => loads.loadContentData())
