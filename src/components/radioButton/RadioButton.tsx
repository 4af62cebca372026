/*
 * Draws a ring, with a dot when checked, and reports presses. It holds no state, so the dot
 * changes only when the parent answers `onValueChange` with a new `checked`. Shape and colours
 * live in separate style sheets, and a caller's `style` takes the place of the colours.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { fingertip } from '@/platform/views/fingertip'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

type Part = 'container' | 'containerChecked' | 'containerDisabled' | 'dot' | 'dotDisabled'

interface Props {
  /** Default: "Select". */
  readonly accessibilityLabel?: string | undefined
  readonly checked?: boolean | undefined
  readonly disabled?: boolean | undefined
  /** The look of the ring (`container`) and the dot. Default: the app's colours. */
  readonly style?: { readonly [Name in Part]?: StyleProp<ViewStyle> } | undefined
  readonly testID?: string | undefined
  /** Gets the state before the press, not the new one. */
  readonly onValueChange?: ((wasChecked: boolean) => void) | undefined
}

/**
 * `THEME` is a default for the whole `style` object and isn't merged with it: a caller who gives
 * only `dot` gets a ring without the app's colours.
 */
export const RadioButton = ({
  accessibilityLabel = 'Select',
  checked = false,
  disabled = false,
  onValueChange,
  style = THEME,
  testID,
}: Props) => {
  // Android only uses `accessibilityState`, and browsers only `aria-pressed`.
  const position = { accessibilityState: { selected: checked }, 'aria-pressed': checked }
  // Later styles win, so a button both checked and disabled has the disabled colours: a mercury
  // ring and a silver dot.
  return (
    <Pressable
      {...position}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      disabled={disabled}
      {...fingertip(RING)}
      onPress={() => onValueChange?.(checked)}
      style={[
        styles.ring,
        style.container,
        checked && style.containerChecked,
        disabled && style.containerDisabled,
      ]}
      testID={testID}
    >
      {checked ? (
        <View
          style={[styles.dot, style.dot, disabled && style.dotDisabled]}
          testID="checkedRadioButton"
        />
      ) : null}
    </Pressable>
  )
}

/**
 * Also gives `fingertip` the size of the drawn ring, so the two stay equal. The radius of 12 below
 * is half of it and has to change with it.
 */
const RING = { height: 24, width: 24 }

const styles = StyleSheet.create({
  ring: {
    ...RING,
    alignItems: 'center',
    borderRadius: 12,
    borderWidth: 2,
    justifyContent: 'center',
  },
  dot: { borderRadius: 5, height: 10, width: 10 },
})

const THEME = StyleSheet.create({
  container: { backgroundColor: COLORS.ALABASTER, borderColor: rgba(COLORS.BLACK, 0.08) },
  containerChecked: { backgroundColor: COLORS.CERULEAN },
  containerDisabled: { backgroundColor: COLORS.MERCURY, borderColor: COLORS.MERCURY },
  dot: { backgroundColor: COLORS.WHITE },
  dotDisabled: { backgroundColor: COLORS.SILVER },
})
