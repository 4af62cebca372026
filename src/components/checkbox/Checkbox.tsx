import { type Insets, Pressable, StyleSheet, View } from 'react-native'
import { spacePress } from '@/platform/system/keyboard'
import { fingertip } from '@/platform/views/fingertip'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

interface Props {
  /** Default: "Select", or "Unselect" if the box is disabled and empty. */
  readonly accessibilityLabel?: string | undefined
  readonly checked?: boolean | undefined
  readonly disabled?: boolean | undefined
  readonly hitSlop?: Insets | undefined
  readonly testID?: string | undefined
  /** Gets the state before the press, not the new one. */
  readonly onValueChange?: ((wasChecked: boolean) => void) | undefined
}

/** How far outside a card's checkbox a tap still ticks it. */
export const CHECKBOX_REACH = { bottom: 24, left: 48, right: 48, top: 24 }

const SELECT = 'Select'
const TICK = { accessibilityLabel: SELECT, name: ICON_TYPES.CHECK_SIMPLE }
const DASH = { accessibilityLabel: 'Unselect', name: ICON_TYPES.VUZAZAD_REMOVE }

const glyphOf = (checked: boolean, disabled: boolean) => {
  if (checked) return TICK
  return disabled ? DASH : undefined
}

export const Checkbox = ({
  accessibilityLabel,
  checked = false,
  disabled = false,
  hitSlop,
  onValueChange,
  testID,
}: Props) => {
  const glyph = glyphOf(checked, disabled)
  const press = () => {
    if (!disabled) onValueChange?.(checked)
  }
  return (
    <Pressable
      {...spacePress(press)}
      // `glyph` has a label of its own.
      accessibilityLabel={accessibilityLabel ?? (glyph ? undefined : SELECT)}
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      {...(hitSlop ? { hitSlop } : fingertip(BOX))}
      onPress={press}
      style={[styles.box, checked && styles.checked, disabled && styles.disabled]}
      testID={testID}
    >
      {hitSlop ? <View style={[styles.reach, outwards(hitSlop)]} /> : null}
      {glyph ? <Icon {...glyph} color={COLORS.WHITE} size={20} /> : null}
    </Pressable>
  )
}

const BORDER = 2

/** Browsers have no `hitSlop`. Instead, a child that extends beyond the box takes the presses. */
const outwards = ({ bottom = 0, left = 0, right = 0, top = 0 }: Insets) => ({
  bottom: -bottom - BORDER,
  left: -left - BORDER,
  right: -right - BORDER,
  top: -top - BORDER,
})

const BOX = { height: 24, width: 24 }

const styles = StyleSheet.create({
  box: {
    ...BOX,
    alignItems: 'center',
    backgroundColor: COLORS.ALABASTER,
    borderColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 6,
    borderWidth: BORDER,
    justifyContent: 'center',
  },
  checked: { backgroundColor: COLORS.CERULEAN },
  disabled: { backgroundColor: COLORS.MERCURY, borderColor: COLORS.MERCURY },
  reach: { position: 'absolute' },
})
