/*
 * Shows a change in rank as a coloured arrow and a number without a sign.
 */
import { StyleSheet, View } from 'react-native'
import { Arrow } from '@/components/arrow/Arrow'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'

interface Props {
  /** How many ranks a team has climbed since the week before. */
  readonly children: number
}

export const Delta = ({ children: change }: Props) => {
  // No change leaves no trace in the row, not even a 0.
  if (!change) return null
  // The arrow carries the sign: 3 gives an upward JADE arrow and "3", while -2 gives a downward
  // TRINIDAD arrow and "2".
  const color = change > 0 ? READABLE.JADE : READABLE.TRINIDAD
  return (
    <View style={styles.container}>
      <Arrow color={color} size={16} up={change > 0} />
      <Text style={[styles.number, { color }]}>{Math.abs(change)}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flexDirection: 'row' },
  number: LETTERING.label,
})
