import type { AppThunk } from '@/store/types'

/**
 * Gets the user a place in a league or an automatic draft. Resolves with its id ("" if the reply has
 * none), or `undefined` after a failure.
 */
export const takePlace =
  (request: AppThunk<Promise<boolean>>): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) =>
    (await dispatch(request)) ? (getState().leagueState.joinedLeagueId ?? '') : undefined
