import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { getError, getErrors } from '@/store/errors'
import type { AppThunk, RootState } from '@/store/types'

interface Place {
  /** Looks among the user's leagues for the place that he has asked for. */
  readonly find: (state: RootState) => string | undefined
  readonly request: AppThunk<Promise<boolean>>
}

const isUnanswered = ({ leagueState: state }: RootState) =>
  !getErrors({ state }).length || getError({ key: 'alreadyJoined', state }) !== undefined

/**
 * Gets the user a place in a league; resolves with the league's id, or with nothing when he has none.
 * An answer may get lost on its way. His leagues tell then, or he would take a second place.
 */
export const takePlace =
  ({ find, request }: Place): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const known = find(getState())
    if (await dispatch(request)) return getState().leagueState.joinedLeagueId ?? ''
    if (!isUnanswered(getState())) return undefined
    const hasCome = await dispatch(
      getUserLeagues({ userLeaguesCacheBuster: Date.now() }, 'quietly'),
    )
    const found = hasCome ? find(getState()) : undefined
    return found === known ? undefined : found
  }
