/*
 * Draws a switch beside its translated explanation and keeps no state, so the form around it owns
 * `value` and has to pass the changed one back in.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { i18nService } from '@/i18n/i18nService'

interface Props {
  /**
   * These props are spread onto `ToggleWithWords` as they are, so the names have to match its own.
   */
  readonly accessibilityLabel: string
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

/** A switch for emails about the league's events. */
export const EventEmails = (toggle: Props) => (
  <View style={styles.row}>
    <ToggleWithWords {...toggle}>
      <Text style={styles.text}>{i18nService.t('createLeagueScreen.notifyEventsText')}</Text>
    </ToggleWithWords>
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  text: { ...LETTERING.caption, color: COLORS.BOULDER },
})
