/*
 * Builds the style sets of buttons with a transparent face and a border. `outlined` is the common
 * base, `text` stretches it to the full width, and the exported sets change colours for other
 * backgrounds. Line heights depend on the border, which takes its width from the face.
 */
import { COLORS } from '../../theme/colors'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, boldLabel, buttonStyles, vary } from './buttonStyles'

/**
 * The face is 40 high and its border takes 2 at the top and bottom, which leaves 36 for the text.
 */
const label = { ...boldLabel, lineHeight: 36 }

const face = { borderRadius: 8, height: 40, paddingHorizontal: 16 }
const fullWidth = { width: '100%' } as const
const fullWidthCentred = { ...fullWidth, alignItems: 'center', justifyContent: 'center' } as const

/**
 * The same sum gives 32 for the pressed face of 36. The disabled face has no border, so its line
 * height is the full 40.
 */
const outlined: ButtonStyles = {
  defaultButton: {
    ...face,
    backgroundColor: COLORS.TRANSPARENT,
    borderColor: rgba(COLORS.BLACK, 0.04),
    borderWidth: 2,
  },
  defaultText: { ...label, color: COLORS.SCORPION },
  pressedButton: { height: 36, marginVertical: 2 },
  pressedText: { lineHeight: 32 },
  disabledButton: { ...face, ...fullWidth, backgroundColor: COLORS.WESTAR },
  disabledText: { ...label, color: COLORS.SILVER, lineHeight: 40 },
}

const text = vary(outlined, {
  defaultContainer: fullWidth,
  defaultButton: fullWidthCentred,
  disabledContainer: fullWidth,
  disabledButton: fullWidthCentred,
})
export const textButtonStyles = buttonStyles(text)

/**
 * Here the disabled face has a border again, so its line height must go back from 40 to 36.
 */
export const textDarkButtonStyles = buttonStyles(
  vary(text, {
    defaultButton: { borderColor: rgba(COLORS.WHITE, 0.12) },
    defaultText: { color: COLORS.ALABASTER },
    disabledButton: {
      backgroundColor: COLORS.TRANSPARENT,
      borderColor: rgba(COLORS.WHITE, 0.04),
      borderWidth: 2,
    },
    disabledText: { lineHeight: 36 },
  }),
)

/**
 * Derived from `outlined`, not from `text`, so the active button isn't stretched to the full
 * width.
 */
export const textReverseButtonStyles = buttonStyles(
  vary(outlined, { defaultContainer: { height: 40 }, defaultText: { color: COLORS.WHITE } }),
)
