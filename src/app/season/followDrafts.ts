import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { DOORS_OPEN, isLeaguePostDraft } from '@/domain/league/roles'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { reloadScreens } from '@/store/reloadScreens'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

/** State of the user's drafts that may have opened or ended since the last load. */
const draftsUnderWay = ({ gameState, leagueState, userState }: RootState) => {
  const now = Number(gameState.vuzazad?.serverTime)
  return getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    .filter(({ league }) => !isLeaguePostDraft({ league }))
    .filter(({ league }) => Date.parse(league.draftDateTime ?? '') - DOORS_OPEN <= now)
    .map(({ league: { draftStatus, id } }) => `${id} ${draftStatus}`)
    .join()
}

/** Reloads the screens if a draft of the user has opened or ended. */
export const followDrafts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = draftsUnderWay(getState())
  if (!before) return
  const { userLeaguesCacheBuster } = getState().leagueState
  await dispatch(getUserLeagues({ userLeaguesCacheBuster }, { quietly: true }))
  if (draftsUnderWay(getState()) !== before) dispatch(reloadScreens())
}
