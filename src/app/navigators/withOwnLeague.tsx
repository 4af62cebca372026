import { useEffect } from 'react'
import { connect } from 'react-redux'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import type { AppThunk } from '@/store/types'
import { withCompanion } from '../withCompanion'

const showOwnLeague = (): AppThunk => (dispatch) => {
  if (!dispatch(selectOwnLeague())) NavigationService.navigate(SCREENS.HOME.KEY)
}

const OwnLeague = connect(null, { showOwnLeague })((props: { showOwnLeague: () => void }) => {
  // The navigators around it, where they are new as well, take no jump before they are mounted.
  useEffect(() => queueMicrotask(props.showOwnLeague), [props.showOwnLeague])
  return null
})

/** For what shows a league. Without any, the user finds at home how to sign in or to join one. */
export const withOwnLeague = withCompanion(OwnLeague)
