import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Toggle } from '@/components/toggle/Toggle'
import { i18nService } from '@/i18n/i18nService'

interface Props {
  readonly accessibilityLabel: string
  readonly onValueChange: (value: boolean) => void
  readonly value: boolean
}

/** Whether the user hears of his new league's events by e-mail. */
export const EventEmails = (toggle: Props) => (
  <View style={styles.row}>
    <Text style={styles.text}>{i18nService.t('createLeagueScreen.notifyEventsText')}</Text>
    <Toggle {...toggle} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  text: { ...LETTERING.caption, color: COLORS.BOULDER, flexShrink: 1 },
})
