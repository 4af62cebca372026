import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { leaveIfGone } from '@/screens/league/leaveLeague'
import type { AppThunk, RootState } from '@/store/types'

const showOwnLeague = (): AppThunk => (dispatch) => {
  if (dispatch(leaveIfGone())) return
  if (!dispatch(selectOwnLeague())) NavigationService.navigate(SCREENS.HOME.KEY)
}

const connector = connect(
  ({ selectedState }: RootState) => ({ hasLeague: getSelectedLeagueId(selectedState) !== '' }),
  { showOwnLeague },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

/**
 * For screens that show the selected league. If none is selected, the user's first one is, and the
 * screens wait for it. Home opens if the user has no league, or if the one they opened is gone.
 */
export const OwnLeague = connector(({ children, hasLeague, showOwnLeague }: Props) => {
  // Deferred, because navigators mounted at the same time can't navigate yet.
  useShown(useIsFocused(), () => queueMicrotask(showOwnLeague), [hasLeague])
  return hasLeague ? children : <ScreenLoading />
})
