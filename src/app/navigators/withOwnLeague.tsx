import { useEffect } from 'react'
import { connect } from 'react-redux'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { leaveIfGone } from '@/screens/league/leaveLeague'
import type { AppThunk } from '@/store/types'
import { withCompanion } from '../withCompanion'

const showOwnLeague = (): AppThunk => (dispatch) => {
  if (dispatch(leaveIfGone())) return
  if (!dispatch(selectOwnLeague())) NavigationService.navigate(SCREENS.HOME.KEY)
}

const OwnLeague = connect(null, { showOwnLeague })((props: { showOwnLeague: () => void }) => {
  // Deferred, because navigators mounted at the same time can't navigate yet.
  useEffect(() => queueMicrotask(props.showOwnLeague), [props.showOwnLeague])
  return null
})

/**
 * Selects a league if none is selected. Home opens if the user has no league, or if the one they
 * opened is gone.
 */
export const withOwnLeague = withCompanion(OwnLeague)
