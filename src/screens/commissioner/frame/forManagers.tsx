import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { isLeagueManager } from '@/domain/league/roles'
import { getSelectedLeague, getSelectedLeagueId } from '@/domain/selected/selectors'
import { readAsAlert } from '@/platform/system/screenReader'
import type { RootState } from '@/store/types'
import { getUserId, isLoggedIn } from '@/store/userSelectors'

/**
 * Until the selected league has loaded, nobody's role is known. Every signed-in user then sees the
 * screen, which reports a failed load itself.
 */
const isWelcome = (state: RootState) => {
  const league = getSelectedLeague(state)
  if (league) return isLeagueManager({ league, userId: getUserId(state.userState) })
  return isLoggedIn(state.userState) && getSelectedLeagueId(state.selectedState) !== ''
}

const connector = connect((state: RootState) => ({ isWelcome: isWelcome(state) }))

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

const ForManagers = connector(({ children, isWelcome }: Props) => {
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
