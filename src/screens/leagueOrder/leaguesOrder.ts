import { editLeaguesOrder } from '@/api/vuzazad/actions/commissioner'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { leagueActions } from '@/store/actionTypes/league'
import { createApiThunk } from '@/store/apiThunk'
import { sectionLoad } from '@/store/sectionLoad'
import { warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { createQueue } from '@/util/coordination'

/** Runs requests one at a time, so that an older order can't arrive last. */
const inTurn = createQueue()

export const loadLeagues = () =>
  createApiThunk({
    key: leagueActions.GET_USER_LEAGUES_SUCCESS,
    // Callers share a load that is still running, but not the result of a finished one.
    manner: { fresh: true },
    thunk: (dispatch, getState) =>
      inTurn(() => {
        const { userLeaguesCacheBuster } = getState().leagueState
        return dispatch(sectionLoad(getUserLeagues({ userLeaguesCacheBuster }, { quietly: true })))
      }),
  })

/** Resolves once the store has the saved order, or the save has failed. */
export const saveLeaguesOrder =
  (leagueIds: readonly string[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const order = leagueIds.map((leagueId, index) => ({ leagueId, order: index + 1 }))
    if (await inTurn(() => dispatch(editLeaguesOrder(JSON.stringify(order))))) return
    dispatch(warnOnce({ message: 'Your new order couldn’t be saved. Please try again.' }))
  }
