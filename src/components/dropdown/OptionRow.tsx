/*
 * Draws one row of a dropdown's list: a label, an optional detail below it, and a check mark if
 * the option is the current one. The row keeps no state. Its parent says whether it is current and
 * hears of presses, and the check mark and `aria-checked` follow the same flag.
 */
import { type LayoutChangeEvent, Pressable, StyleSheet, View } from 'react-native'
import { spacePress } from '@/platform/system/keyboard'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { customDropdownStyles as styles } from './dropdownStyles'

export interface DropdownOption<Value> {
  readonly label: string
  readonly value: Value
  /** A second line in the list. */
  readonly detail?: string | undefined
  /** The text on the dropdown's button, if it differs from the label. */
  readonly shortLabel?: string | undefined
}

interface Props {
  /**
   * The row reads only the texts and never the value, so options with any type of value fit.
   */
  readonly option: DropdownOption<unknown>
  readonly isCurrent: boolean
  readonly onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  readonly onPress: () => void
}

export const OptionRow = ({ isCurrent, onLayout, onPress, option: { detail, label } }: Props) => (
  <Pressable
    {...spacePress(onPress)}
    accessibilityLabel={`${label} option`}
    accessibilityRole="radio"
    aria-checked={isCurrent}
    onLayout={onLayout}
    onPress={onPress}
    style={({ pressed }) => [styles.option, pressed && ownStyles.pressed]}
  >
    <View style={ownStyles.texts}>
      <Text style={styles.optionLabel}>{label}</Text>
      {detail ? <Text style={styles.optionDetail}>{detail}</Text> : null}
    </View>
    {isCurrent ? (
      <View style={styles.check}>
        <Icon color={COLORS.WHITE} name={ICON_TYPES.CHECK_SIMPLE} size={16} />
      </View>
    ) : null}
  </Pressable>
)

/**
 * A long label wraps within the space left over, instead of pushing the check mark out of the row.
 */
const ownStyles = StyleSheet.create({ pressed: { opacity: 0.2 }, texts: { flexShrink: 1 } })
