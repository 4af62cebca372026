import { Pressable, StyleSheet, View } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  /** Default: "Select". */
  readonly accessibilityLabel?: string | undefined
  readonly checked?: boolean | undefined
  readonly disabled?: boolean | undefined
  readonly testID?: string | undefined
  /** Gets the state before the press, not the new one. */
  readonly onValueChange?: ((wasChecked: boolean) => void) | undefined
}

export const RadioButton = ({
  accessibilityLabel = 'Select',
  checked = false,
  disabled = false,
  onValueChange,
  testID,
}: Props) => {
  // Android only uses `accessibilityState`, and browsers only `aria-pressed`.
  const position = { accessibilityState: { selected: checked }, 'aria-pressed': checked }
  return (
    <Pressable
      {...position}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      disabled={disabled}
      {...fingertip(RING)}
      onPress={() => onValueChange?.(checked)}
      style={[styles.ring, checked && styles.checked, disabled && styles.disabled]}
      testID={testID}
    >
      {checked ? (
        <View style={[styles.dot, disabled && styles.disabledDot]} testID="checkedRadioButton" />
      ) : null}
    </Pressable>
  )
}

const RING = { height: 24, width: 24 }

const styles = StyleSheet.create({
  ring: {
    ...RING,
    alignItems: 'center',
    backgroundColor: COLORS.ALABASTER,
    borderColor: rgba(COLORS.BLACK, 0.08),
    borderRadius: 12,
    borderWidth: 2,
    justifyContent: 'center',
  },
  checked: { backgroundColor: COLORS.CERULEAN },
  disabled: { backgroundColor: COLORS.MERCURY, borderColor: COLORS.MERCURY },
  dot: { backgroundColor: COLORS.WHITE, borderRadius: 5, height: 10, width: 10 },
  disabledDot: { backgroundColor: COLORS.SILVER },
})
