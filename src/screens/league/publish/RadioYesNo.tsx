/*
 * Renders a two-way choice as a pair of rows, No above Yes, and holds no state of its own. The
 * parent passes the current value, and a press only reports the chosen boolean through
 * onValueChange; the checked button moves when the parent passes a new value.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { pressArea } from '@/components/button/pressArea'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'

interface Props {
  readonly accessibilityLabel: string
  readonly disabled?: boolean | undefined
  readonly value: boolean
  readonly onValueChange: (value: boolean) => void
}

/**
 * The order here is the order on screen. The labels also serve as list keys, so they must differ.
 */
const CHOICES = [
  { label: 'No', isYes: false },
  { label: 'Yes', isYes: true },
] as const

export const RadioYesNo = ({ accessibilityLabel, disabled, onValueChange, value }: Props) => (
  <View>
    {CHOICES.map(({ isYes, label }) => {
      // Shared by the row and its radio button, so that a press on either reports the same answer.
      // The No row reports false.
      const choose = () => onValueChange(isYes)
      return (
        <Pressable
          {...pressArea}
          disabled={disabled}
          key={label}
          onPress={choose}
          style={styles.row}
        >
          <RadioButton
            accessibilityLabel={`${accessibilityLabel}: ${label}`}
            checked={value === isYes}
            disabled={disabled}
            onValueChange={choose}
          />
          <Text style={[styles.text, disabled && styles.disabled]}>{label}</Text>
        </Pressable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16, minHeight: 48 },
  text: { ...LETTERING.text, color: COLORS.MINE_SHAFT },
  disabled: { color: COLORS.BOULDER },
})
