import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'

interface Props {
  readonly name: string
  readonly value: string
}

/** A rule as text, for members who can't change it. A disabled field would be too pale to read. */
export const RuleValue = ({ name, value }: Props) => (
  <View accessible style={styles.row}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  name: { ...LETTERING.text, flex: 1 },
  value: { ...LETTERING.strongText, flexShrink: 1, textAlign: 'right' },
})
