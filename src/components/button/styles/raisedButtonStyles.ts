/*
 * Builds the style sets of buttons that seem to stand out from the page. Face and underlay have
 * the same size and are both absolute; the underlay sits a few points lower, so that only its
 * bottom shows as an edge. A press moves the face down by that offset and collapses the underlay.
 * Disabled buttons have no edge, and their face takes up its height. `square` makes the icon
 * buttons and `wide` the labelled ones.
 */
import type { TextStyle } from 'react-native'
import { COLORS } from '../../theme/colors'
import { FONTS } from '../../theme/fonts'
import { READABLE } from '../../theme/readable'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, buttonStyles, vary } from './buttonStyles'

// Buttons with a darker edge below the face. A pressed face covers the edge.

const DISABLED_FACE = rgba(COLORS.BLACK, 0.04)
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const onTop = { left: 0, position: 'absolute', top: 0 } as const

/**
 * The edge is 3 lower than the face, so `faceHeight` + 3 must fit into `boxHeight`, or the edge
 * would stick out of the container: 37 + 3 = 40, and 29 + 3 = 32.
 */
interface SquareSizes {
  readonly width: number
  readonly boxHeight: number
  readonly faceHeight: number
}

const SQUARE: SquareSizes = { width: 40, boxHeight: 40, faceHeight: 37 }
const SMALL_SQUARE: SquareSizes = { width: 32, boxHeight: 32, faceHeight: 29 }

const square = (
  color: string,
  lipColor: string,
  { width, boxHeight, faceHeight }: SquareSizes = SQUARE,
): ButtonStyles => {
  // Shared by the face and the underlay, so that their corners and sides line up. The underlay's
  // own `top` must come after this, because `onTop` sets it to 0.
  const face = { ...onTop, borderRadius: 8, height: faceHeight, width }
  return {
    defaultContainer: { height: boxHeight, width },
    defaultButton: { ...face, ...centred, backgroundColor: color },
    defaultUnderlay: { ...face, backgroundColor: lipColor, top: 3 },
    pressedButton: { top: 3 },
    pressedUnderlay: { height: 0 },
    disabledContainer: { height: boxHeight, width },
    disabledButton: {
      ...centred,
      backgroundColor: DISABLED_FACE,
      borderRadius: 8,
      height: boxHeight,
      width: '100%',
    },
  }
}

export const addButtonStyles = buttonStyles(square(COLORS.JADE, COLORS.FUN_GREEN))
export const addButtonSmallStyles = buttonStyles(
  square(COLORS.JADE, COLORS.FUN_GREEN, SMALL_SQUARE),
)
export const swapButtonStyles = buttonStyles(square(COLORS.CERULEAN, COLORS.DEEP_CERULEAN))
export const tradeButtonStyles = buttonStyles(square(COLORS.MANGO_TANGO, COLORS.ROSE_OF_SHARON))
export const waiverButtonStyles = buttonStyles(
  square(COLORS.MANGO_TANGO, COLORS.ROSE_OF_SHARON, { width: 40, boxHeight: 44, faceHeight: 40 }),
)
export const waiverButtonSmallStyles = buttonStyles(
  square(COLORS.MANGO_TANGO, COLORS.ROSE_OF_SHARON, SMALL_SQUARE),
)
/**
 * Only the disabled height differs: it is that of the active face, without the 3 for the edge.
 */
export const dropButtonStyles = buttonStyles(
  vary(square(COLORS.TRINIDAD, COLORS.FIRE), { disabledButton: { height: 37 } }),
)

const cancel = square(COLORS.ORIENT, COLORS.SHERPA_BLUE)
export const cancelButtonStyles = buttonStyles(cancel)

const inRow = { flexDirection: 'row' } as const
/**
 * The row direction is needed twice, because the disabled face doesn't inherit from the default
 * one.
 */
export const compareButtonStyles = buttonStyles(
  vary(cancel, {
    defaultButton: inRow,
    disabledButton: inRow,
    // The two icons overlap.
    icon: { marginHorizontal: -7 },
  }),
)

const label: TextStyle = { fontSize: 14, lineHeight: 40, textAlign: 'center' }

/**
 * The container is 44 high: 40 for the face and 4 for the edge. The disabled face fills all 44 and
 * isn't absolute, so its container needs no height, but its label needs a line height of 44. The
 * text styles come last and can override the common label.
 */
const wide = (color: string, lipColor: string, text: TextStyle, disabledText: TextStyle) => {
  const face = { ...onTop, borderRadius: 8, height: 40, width: '100%' } as const
  return {
    defaultContainer: { height: 44, width: '100%' },
    defaultButton: { ...face, backgroundColor: color, paddingHorizontal: 16 },
    defaultUnderlay: { ...face, backgroundColor: lipColor, top: 4 },
    defaultText: { ...label, ...text },
    pressedButton: { top: 4 },
    pressedUnderlay: { height: 0 },
    disabledContainer: { width: '100%' },
    disabledButton: {
      backgroundColor: DISABLED_FACE,
      borderRadius: 8,
      height: 44,
      paddingHorizontal: 16,
    },
    disabledText: { ...label, color: COLORS.SILVER, lineHeight: 44, ...disabledText },
  } satisfies ButtonStyles
}

const convertLabel = { fontFamily: FONTS.EXO2_BLACK_ITALIC, letterSpacing: 1.2 }
/**
 * The disabled label gets the font without the black, so it stays silver.
 */
export const convertButtonStyles = buttonStyles(
  wide(COLORS.GOLD, COLORS.CORN, { ...convertLabel, color: COLORS.BLACK }, convertLabel),
)

const disabledLiveLabel = { fontFamily: FONTS.QUENTA_SEMI_BOLD_ITALIC }
/**
 * Kept as a plain set, because the lower version below is derived from it.
 */
const watchLive = wide(
  COLORS.TRINIDAD,
  COLORS.FIRE,
  { color: READABLE.ON_BRIGHT, fontFamily: FONTS.QUENTA_SEMI_BOLD },
  disabledLiveLabel,
)
export const watchLiveButtonStyles = buttonStyles(watchLive)

/**
 * Height of the container, the face and the underlay alike. The underlay starts at 4 and so ends
 * at 32, which is 4 below the container; the bottom margin of 4 keeps that space free.
 */
const LOW = 28
export const watchLiveBrivioButtonStyles = buttonStyles(
  vary(watchLive, {
    defaultContainer: { height: LOW, marginBottom: 4 },
    defaultButton: { height: LOW, paddingHorizontal: 12 },
    defaultUnderlay: { height: LOW },
    defaultText: { fontFamily: FONTS.EXO2_BLACK_ITALIC, letterSpacing: 1.05, lineHeight: 30 },
    disabledButton: { alignSelf: 'flex-start', height: LOW },
    disabledText: { lineHeight: LOW },
  }),
)
