/*
 * Takes the place of the join form when an invitation can no longer be used. The card shows a text
 * chosen by the reason, and its button leads to the screen for joining another league.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { readAsAlert } from '@/platform/system/screenReader'
import type { Lateness } from './invitedLeague'

interface Props {
  /**
   * Forms the last part of the text's key: `isFull` reads `inviteFriendsScreen.isFull`. A new kind
   * of `Lateness` therefore needs a text with exactly the same name.
   */
  readonly reason: Lateness
}

/** Says why nobody can join the league. */
export const LateInvitation = ({ reason }: Props) => (
  <Card>
    <View {...readAsAlert} style={styles.note}>
      <Text sentences style={styles.text}>
        {i18nService.t(`inviteFriendsScreen.${reason}`)}
      </Text>
      <Button onPress={() => NavigationService.navigate(SCREENS.JOIN_LEAGUE.KEY)} primary>
        {i18nService.t('inviteFriendsScreen.joinAnother')}
      </Button>
    </View>
  </Card>
)

const styles = StyleSheet.create({
  note: { gap: 16, padding: 16 },
  text: { ...LETTERING.lead, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
