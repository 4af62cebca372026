import { useDispatch, useSelector } from 'react-redux'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { getSelectedId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { setLeagueId } from '@/store/selectedSlice'
import type { RootState } from '@/store/types'

const getLeagueToTurnTo = (state: RootState) => {
  const { teamId, userId } = getSelectedId(state)
  const [own] = getLeagueTeamsByUserId({ leagueState: state.leagueState, userId })
  return teamId || !own ? '' : own.league.id
}

/**
 * Selects the user's first league if the selected one has no team of theirs, as after opening a
 * link. Returns false until that league is selected.
 */
export const useOwnLeague = () => {
  const dispatch = useDispatch()
  const leagueToTurnTo = useSelector(getLeagueToTurnTo)
  useShown(leagueToTurnTo !== '', () => dispatch(setLeagueId(leagueToTurnTo)))
  return leagueToTurnTo === ''
}
