import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { type ComponentType, type PropsWithChildren, useLayoutEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { isLeagueManager } from '@/domain/league/roles'
import { getLeague } from '@/domain/league/selectors'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { readAsAlert } from '@/platform/system/screenReader'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** Selects the league of the address. Without one, the user's first league if none is selected. */
const turnTo =
  (addressed: string): AppThunk =>
  (dispatch, getState) => {
    const { leagueState, selectedState } = getState()
    if (getLeague({ leagueId: addressed, leagueState })) dispatch(setLeagueId(addressed))
    else if (!getSelectedLeagueId(selectedState)) dispatch(selectOwnLeague())
  }

/**
 * Until the selected league has loaded, nobody's role is known. Every signed-in user then sees the
 * screen, which reports a failed load itself.
 */
const isWelcome = (state: RootState) => {
  const league = getSelectedLeague(state)
  if (league) return isLeagueManager({ league, userId: getUserId(state.userState) })
  return isLoggedIn(state.userState) && getSelectedLeagueId(state.selectedState) !== ''
}

const connector = connect(
  (state: RootState) => ({
    isWelcome: isWelcome(state),
    leagueId: getSelectedLeagueId(state.selectedState),
  }),
  { turnTo },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

const ForManagers = connector(({ children, isWelcome, leagueId, turnTo }: Props) => {
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const { params } = useRoute()
  // The address keeps the league's id. Otherwise, reloading the page could open the tools for
  // another league that the user has selected in a second window.
  const [addressed] = useState(textOrEmpty(valueAt(params, 'leagueId')))
  // A layout effect, so that the notice below isn't drawn before a league is selected.
  useLayoutEffect(() => {
    turnTo(addressed)
  }, [addressed, turnTo])
  useShown(true, () => setParams({ leagueId }), [leagueId])
  if (isWelcome) return children
  return (
    <ScreenContainer column>
      <Text {...readAsAlert} style={styles.text}>
        Only the commissioner can change league settings.
      </Text>
    </ScreenContainer>
  )
})

/**
 * Shows a screen only to the league's commissioners. Other users who open a link to it see a notice
 * instead.
 */
export const forManagers =
  <Props extends object>(Screen: ComponentType<Props>) =>
  (props: Props) => (
    <ForManagers>
      <Screen {...props} />
    </ForManagers>
  )

const styles = StyleSheet.create({
  text: { ...LETTERING.lead, padding: 24, textAlign: 'center' },
})
