import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { type ComponentProps, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeague } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { textParams } from '@/navigation/textParams'
import { useShown } from '@/navigation/useShown'
import type { RouteScreen } from '@/navigation/withRouteParams'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk, RootState } from '@/store/types'

const turnTo =
  (leagueId: string): AppThunk =>
  (dispatch, getState) => {
    if (getLeague({ leagueId, leagueState: getState().leagueState })) {
      dispatch(setLeagueId(leagueId))
    }
  }

const connector = connect(
  ({ selectedState }: RootState) => ({ leagueId: getSelectedLeagueId(selectedState) }),
  { turnTo },
)

const leagueOf = textParams('leagueId')

/**
 * Keeps the league in a screen's address. By the time that a browser loads the page anew, another
 * window may have turned to another league, and that one would be changed instead.
 */
export const withLeagueInAddress = (Screen: RouteScreen): RouteScreen => {
  type Props = ConnectedProps<typeof connector> & ComponentProps<RouteScreen>
  const ScreenOfLeague = ({ leagueId, turnTo, ...screen }: Props) => {
    const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
    const [addressed] = useState(leagueOf(screen.route.params).leagueId)
    useShown(addressed !== '', () => turnTo(addressed))
    useShown(true, () => setParams({ leagueId }), [leagueId])
    return <Screen {...screen} />
  }
  return connector(ScreenOfLeague)
}
