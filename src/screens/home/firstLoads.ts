import { getRecentState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { readAhead } from '@/components/onDemand/onDemand'
import { allWorked } from '@/store/allWorked'
import { networkError } from '@/store/errorSlice'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { FRESH_FOR } from './freshFor'
import { areLeaguesKnown } from './getHome'

/** Loads the data of the league cards. */
export const loadLeagueCards = () =>
  sectionLoad(async (dispatch, getState) => {
    const { leagueState, userState } = getState()
    const params = {
      settingsTtl: FRESH_FOR,
      userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
    }
    const hasCome = await allWorked([
      dispatch(getRecentState()),
      !isLoggedIn(userState) || dispatch(getUserLeaguesAndSettings(params, { quietly: true })),
    ])
    return hasCome && areLeaguesKnown(getState())
  })

type MoreLoads = typeof import('./belowFirstView')

/**
 * Runs a load whose code is only fetched after the first view. If the code doesn't arrive, the
 * device counts as offline.
 */
const loadMore =
  (choose: (loads: MoreLoads) => AppThunk<Promise<boolean>>): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const loads = await import('./belowFirstView').catch(() => null)
    if (loads) return dispatch(choose(loads))
    dispatch(networkError())
    return false
  }

export const loadPlayoffs = () => loadMore((loads) => loads.loadPlayoffs())

export const loadStories =
  (offset?: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const hasCome = await dispatch(loadMore((loads) => loads.loadStories(offset)))
    // The code of other screens is read ahead only now, so that it doesn't delay home's news.
    readAhead()
    return hasCome
  }
