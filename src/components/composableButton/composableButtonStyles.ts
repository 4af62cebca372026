/*
 * Builds the style sets that `ComposableButton` chooses from by flag. Four of them start from a
 * flat button set, get a row layout and pass through `buttonStyles`; the input set is a
 * single-button set plus an icon margin. They are built once, when the module loads, so a helper
 * or base set must stand above its first use.
 */
import { StyleSheet, type TextStyle } from 'react-native'
import { type ButtonStyles, buttonStyles, vary } from '../button/styles/buttonStyles'
import * as flatSets from '../button/styles/flatButtonStyles'
import * as singleSets from '../button/styles/singleButtonStyles'
import { COLORS } from '../theme/colors'

/** Styles of a button with texts and icons. */
export interface ComposableButtonStyles extends ButtonStyles {
  readonly defaultIcon?: TextStyle
  /** For an icon at the right end. */
  readonly rightIcon?: TextStyle
}

export const composableButtonStyles = StyleSheet.create({
  defaultIcon: { fontSize: 24 },
  rightIcon: { marginLeft: 'auto' },
})

const row = { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' } as const

const inRow = (set: ButtonStyles) => vary(set, { defaultButton: row, disabledButton: row })

/** Centres the text in the space beside the icons. */
const withWideText = (set: ButtonStyles) =>
  vary(inRow(set), { defaultText: { flex: 1 }, disabledText: { flex: 1 } })

const primary = withWideText(flatSets.primaryButtonStyles)

export const inputButtonStyles: ComposableButtonStyles = {
  ...singleSets.inputButtonStyles,
  defaultIcon: { marginRight: 8 },
}

/**
 * Uses `inRow` without the wide text, so the text here gets no `flex: 1` and doesn't push the
 * icons apart. The icon styles are added outside `buttonStyles`.
 */
export const playerButtonStyles: ComposableButtonStyles = {
  ...buttonStyles(
    vary(inRow(flatSets.primaryButtonStyles), {
      defaultButton: { backgroundColor: COLORS.SHERPA_BLUE },
      defaultText: { color: COLORS.ALABASTER },
      pressedButton: { backgroundColor: COLORS.CYPRUS, height: 40, marginVertical: 0 },
      pressedText: { lineHeight: 40 },
    }),
  ),
  defaultIcon: { color: COLORS.ORIENT, marginLeft: 8, marginRight: 8 },
  rightIcon: { color: COLORS.WHITE },
}

export const primaryButtonStyles: ComposableButtonStyles = buttonStyles(primary)

/**
 * Given to the default and the disabled button alike, so that disabling the button doesn't move
 * its content.
 */
const lessRoomOnTheRight = { paddingRight: 8 }
export const primaryIconButtonStyles: ComposableButtonStyles = buttonStyles(
  vary(primary, { defaultButton: lessRoomOnTheRight, disabledButton: lessRoomOnTheRight }),
)

export const secondaryButtonStyles: ComposableButtonStyles = buttonStyles(
  withWideText(flatSets.secondaryButtonStyles),
)
