import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { fieldText, unitOf } from './scoringField'

interface Props {
  readonly name: string
  readonly statId: number
  readonly value: string
}

/** What one statistic is worth, for those who can't change it: a shut field is too pale to read. */
export const RuleGroupValue = ({ name, statId, value }: Props) => (
  <View accessible style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.value}>
      {fieldText({ isFocused: false, unit: unitOf(statId, value), value })}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  name: { ...LETTERING.text, flex: 1 },
  value: LETTERING.strongText,
})
