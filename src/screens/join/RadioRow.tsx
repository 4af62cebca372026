/*
 * Puts a radio button and its label into a `ChoiceRow`, with one handler for both.
 */
import { StyleSheet } from 'react-native'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { ChoiceRow } from './ChoiceRow'

interface Props {
  readonly checked: boolean
  readonly label: string
  readonly onPress: () => void
}

/**
 * The button calls the same `onPress` as the row, so the handler should select this option and not
 * expect a new value.
 */
export const RadioRow = ({ checked, label, onPress }: Props) => (
  <ChoiceRow onPress={onPress}>
    <RadioButton accessibilityLabel={label} checked={checked} onValueChange={onPress} />
    <Text style={styles.label}>{label}</Text>
  </ChoiceRow>
)

/**
 * `flexShrink` lets a long label wrap inside the row.
 */
const styles = StyleSheet.create({
  label: { ...LETTERING.lead, color: COLORS.MINE_SHAFT, flexShrink: 1 },
})
