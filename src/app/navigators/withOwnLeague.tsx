import { useEffect } from 'react'
import { connect } from 'react-redux'
import { getUserId } from '@/auth/userSelectors'
import { getLeague, getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { withCompanion } from '../withCompanion'

const selectOwnLeague = (): AppThunk => (dispatch, getState) => {
  const { leagueState, selectedState, userState } = getState()
  const { leagueId } = selectedState
  const [own] = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
  // The league may have been deleted, but not while none is known, as without a connection.
  if (leagueId && (!own || getLeague({ leagueId, leagueState }))) return
  if (own) dispatch(setLeagueId(own.league.id))
  else NavigationService.navigate(SCREENS.HOME.KEY)
}

const OwnLeague = connect(null, { selectOwnLeague })((props: { selectOwnLeague: () => void }) => {
  useEffect(props.selectOwnLeague, [])
  return null
})

/**
 * The tabs show a league. Who comes by an address has picked none yet: his first one it is. Without
 * any he finds at home how to sign in or to join one.
 */
export const withOwnLeague = withCompanion(OwnLeague)
