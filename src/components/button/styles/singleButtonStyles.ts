/*
 * Style sets for the call-to-action, input, overflow and tab buttons, each put through
 * `buttonStyles`. The parts that the default and disabled states share stand in plain constants,
 * which both states reuse or spread before adding their own colors. A change to such a constant
 * therefore affects both states.
 */
import { COLORS } from '../../theme/colors'
import { FONTS } from '../../theme/fonts'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, buttonStyles, vary } from './buttonStyles'

// Styles that don't fit into the other files.

const ctaFace = { borderRadius: 4, paddingHorizontal: 16, paddingVertical: 4 }

/**
 * The disabled face repeats the padding and corners of `ctaFace` but sets no background, so the
 * turquoise belongs to the default face only.
 */
export const ctaButtonStyles = buttonStyles({
  defaultButton: { ...ctaFace, backgroundColor: COLORS.BRIGHT_TURQUOISE },
  defaultText: {
    color: COLORS.MIDNIGHT,
    fontFamily: FONTS.QUENTA_REGULAR,
    fontSize: 14,
    fontWeight: '500',
    lineHeight: 24,
    textAlign: 'center',
  },
  pressedButton: { top: 3 },
  disabledButton: ctaFace,
  disabledText: { lineHeight: 24 },
})

/**
 * The border counts towards the height in React Native: 40 less 2 above and 2 below leaves 36, the
 * height of `inputFace`. Change these three numbers together.
 */
const inputBox = {
  backgroundColor: COLORS.ALABASTER,
  borderColor: rgba(COLORS.BLACK, 0.04),
  borderRadius: 8,
  borderWidth: 2,
  height: 40,
}
/**
 * Without `as const`, values such as 'row' would widen to `string`, which the style types don't
 * accept.
 */
const inputFace = {
  alignItems: 'center',
  borderRadius: 8,
  flexDirection: 'row',
  height: 36,
  justifyContent: 'flex-start',
  paddingHorizontal: 16,
  width: '100%',
} as const
const inputLabel = { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 14, letterSpacing: 1 }

export const inputButtonStyles = buttonStyles({
  defaultContainer: inputBox,
  defaultButton: inputFace,
  defaultText: { ...inputLabel, color: COLORS.MINE_SHAFT },
  disabledContainer: inputBox,
  disabledButton: inputFace,
  disabledText: { ...inputLabel, color: COLORS.SILVER },
})

/**
 * 4 higher than `overflowFace`. While pressed, the face gets a margin of 2, and 2 + 24 + 2 fills
 * these 28 exactly.
 */
const overflowBox = { alignSelf: 'center', height: 28, width: 36 } as const
const overflowFace = {
  alignItems: 'center',
  borderRadius: 8,
  height: 24,
  justifyContent: 'center',
} as const

export const overflowButtonStyles = buttonStyles({
  defaultContainer: overflowBox,
  defaultButton: { ...overflowFace, backgroundColor: rgba(COLORS.WHITE, 0.08) },
  defaultText: { color: COLORS.SCORPION, textAlign: 'center' },
  pressedButton: { backgroundColor: rgba(COLORS.WHITE, 0.35), margin: 2 },
  disabledContainer: overflowBox,
  disabledButton: { ...overflowFace, backgroundColor: COLORS.ALABASTER },
  disabledText: { color: COLORS.SILVER },
})

const tabBox = { borderRadius: 4, height: 40, width: 104 }
const tabFace = {
  borderRadius: 4,
  height: 40,
  justifyContent: 'center',
  width: '100%',
} as const
const tabLabel = {
  fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
  fontSize: 14,
  letterSpacing: 1,
  lineHeight: 24,
  textAlign: 'center',
} as const

const tab: ButtonStyles = {
  defaultContainer: tabBox,
  defaultButton: { ...tabFace, backgroundColor: rgba(COLORS.BLACK, 0.04) },
  defaultText: { ...tabLabel, color: COLORS.SCORPION },
  disabledContainer: tabBox,
  disabledButton: { ...tabFace, backgroundColor: COLORS.WESTAR },
  disabledText: { ...tabLabel, color: COLORS.SILVER },
}
export const tabButtonStyles = buttonStyles(tab)
/**
 * Overrides only the background of the default face. The box, the labels and the disabled colors
 * are those passed in with `tab`.
 */
export const tabReverseButtonStyles = buttonStyles(
  vary(tab, { defaultButton: { backgroundColor: COLORS.TRANSPARENT } }),
)
