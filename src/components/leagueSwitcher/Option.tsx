/*
 * A pressable row that reports its own `value` and takes its background from the selected and dark
 * states. Its `label` isn't drawn here: `Dropdown` reads it from the element's props.
 */
import type { ReactNode } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { optionStyles as styles } from '../navBar/headerStyles'

export interface OptionProps {
  readonly value: string
  /** The header's title while the option is selected. */
  readonly label: string
  /** Whether this is the last option. */
  readonly bottom?: boolean
  readonly dark?: boolean
  readonly children?: ReactNode
  // `Dropdown` fills in the next two.
  readonly selected?: boolean
  /**
   * Optional, because the caller writes the option without it. Until it is filled in, a press does
   * nothing.
   */
  readonly onValueChange?: (value: string) => void
}

/**
 * Returns exactly one ground, so the light and dark styles are never mixed.
 */
const groundOf = (selected: boolean, dark: boolean) => {
  if (dark) return selected ? styles.selectedDark : styles.notSelectedDark
  return selected ? styles.selected : styles.notSelected
}

export const Option = ({
  bottom = false,
  children,
  dark = false,
  onValueChange,
  selected = false,
  value,
}: OptionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected }}
    onPress={() => onValueChange?.(value)}
  >
    <View style={[styles.container, groundOf(selected, dark), bottom && styles.bottom]}>
      {children}
    </View>
  </TouchableOpacity>
)
