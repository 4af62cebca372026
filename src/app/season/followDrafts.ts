import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { lookAnew } from '@/api/vuzazad/actions/lookAnew'
import { getUserId } from '@/auth/userSelectors'
import { DOORS_OPEN, isLeaguePostDraft } from '@/domain/league/roles'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import type { AppThunk, RootState } from '@/store/types'

/** How the user's drafts stand, as far as they may be open or over by now. */
const draftsUnderWay = ({ gameState, leagueState, userState }: RootState) => {
  const now = Number(gameState.vuzazad?.serverTime)
  return getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    .filter(({ league }) => !isLeaguePostDraft({ league }))
    .filter(({ league }) => Date.parse(league.draftDateTime ?? '') - DOORS_OPEN <= now)
    .map(({ league: { draftStatus, id } }) => `${id} ${draftStatus}`)
    .join()
}

/** Nobody tells a user outside its room when a draft opens and when it ends. */
export const followDrafts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = draftsUnderWay(getState())
  if (!before) return
  const { userLeaguesCacheBuster } = getState().leagueState
  await dispatch(getUserLeagues({ userLeaguesCacheBuster }, 'quietly'))
  if (draftsUnderWay(getState()) !== before) dispatch(lookAnew())
}
