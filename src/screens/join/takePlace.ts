import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getError, getErrors } from '@/store/errors'
import type { AppThunk, RootState } from '@/store/types'

interface Place {
  /** Finds the league or automatic draft among the user's own, and returns its id. */
  readonly find: (state: RootState) => string | undefined
  readonly request: AppThunk<Promise<boolean>>
}

const isUnanswered = ({ leagueState: state }: RootState) =>
  !getErrors({ state }).length || getError({ key: 'alreadyJoined', state }) !== undefined

/**
 * Gets the user a place in a league or an automatic draft. Resolves with its id ("" if the reply
 * has none), or `undefined` after a failure. If the reply got lost, the user's leagues show whether
 * the request worked, so that another try doesn't take a second place.
 */
export const takePlace =
  ({ find, request }: Place): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const known = find(getState())
    if (await dispatch(request)) return getState().leagueState.joinedLeagueId ?? ''
    if (!isUnanswered(getState())) return undefined
    const hasCome = await dispatch(
      getUserLeagues({ userLeaguesCacheBuster: Date.now() }, { quietly: true }),
    )
    const found = hasCome ? find(getState()) : undefined
    return found === known ? undefined : found
  }
