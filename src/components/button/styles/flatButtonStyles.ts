/*
 * Builds the style sets of buttons with a flat face and no edge below it. They all go back to
 * `flat`: `vary` lays changes over it entry by entry, so that a new value wins and the other
 * properties stay. Disabled entries spell out the whole face and label, while pressed entries hold
 * only differences. Sets remain plain objects while others are derived from them, and
 * `buttonStyles` then makes the style sheets.
 */
import { COLORS } from '../../theme/colors'
import { FONTS } from '../../theme/fonts'
import { READABLE } from '../../theme/readable'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, boldLabel, buttonStyles, vary } from './buttonStyles'

/**
 * The line height equals the height of the face, which centres a single line of text vertically.
 * Whoever changes one must change the other, also for the pressed state (36 and 36).
 */
const label = { ...boldLabel, color: COLORS.WHITE, lineHeight: 40 }

const face = { borderRadius: 8, height: 40, paddingHorizontal: 16 }

// A pressed button looks a little smaller, but takes the same space.
const flat: ButtonStyles = {
  defaultButton: face,
  defaultText: label,
  pressedButton: { height: 36, marginVertical: 2 },
  pressedText: { lineHeight: 36 },
  disabledButton: { ...face, backgroundColor: COLORS.ALABASTER },
  disabledText: { ...label, color: COLORS.SILVER },
}

/**
 * Full-width buttons. The container and the face both need the width, and again for the disabled
 * state, whose entries are separate. The disabled colours come from `flat`, whatever colours are
 * passed.
 */
const wide = (color: string, pressedColor: string, textColor: string = COLORS.WHITE) =>
  buttonStyles(
    vary(flat, {
      defaultContainer: { width: '100%' },
      defaultButton: { backgroundColor: color, width: '100%' },
      defaultText: { color: textColor },
      pressedButton: { backgroundColor: pressedColor },
      disabledContainer: { width: '100%' },
      disabledButton: { width: '100%' },
    }),
  )

export const primaryButtonStyles = wide(COLORS.CERULEAN, COLORS.DEEP_CERULEAN, READABLE.ON_BRIGHT)
export const secondaryButtonStyles = wide(COLORS.SCORPION, COLORS.TUNDORA)
export const secondaryReverseButtonStyles = wide(rgba(COLORS.BLACK, 0.08), rgba(COLORS.BLACK, 0.16))
export const urgentButtonStyles = wide(COLORS.TRINIDAD, COLORS.FIRE, READABLE.ON_BRIGHT)

/**
 * Has no width, unlike the sets from `wide`, and no pressed colour: a press shows only in the
 * smaller face.
 */
export const promoButtonStyles = buttonStyles(
  vary(flat, {
    defaultButton: { backgroundColor: COLORS.CERULEAN },
    defaultText: { color: READABLE.ON_BRIGHT },
  }),
)

const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * Exported as a plain set, too, so that it can be the base of further variations.
 */
export const tertiaryButton = vary(flat, {
  defaultContainer: { height: 40 },
  defaultButton: { ...centred, backgroundColor: rgba(COLORS.BLACK, 0.04) },
  defaultText: { color: COLORS.EMPEROR },
  pressedButton: { backgroundColor: rgba(COLORS.BLACK, 0.08) },
  disabledContainer: { height: 40 },
  disabledButton: centred,
})
export const tertiaryButtonStyles = buttonStyles(tertiaryButton)

const plainLabel = { color: COLORS.BLACK, fontFamily: FONTS.QUENTA_MEDIUM, letterSpacing: 0 }

/**
 * The pressed colour repeats the default one, to replace the darker grey inherited from
 * `tertiaryButton`. The disabled label also gets `plainLabel`, so it is black instead of silver.
 */
const coloured = (backgroundColor: string) =>
  vary(tertiaryButton, {
    defaultButton: { backgroundColor },
    defaultText: plainLabel,
    pressedButton: { backgroundColor },
    disabledText: plainLabel,
  })

const SMALL = 32
const smallFace = { borderRadius: 4, height: SMALL, paddingHorizontal: 0 }

/**
 * Turns a set of 40 high buttons into one of 32. The pressed height and margin must be reset as
 * well: with the inherited 36 and 2, a pressed button would grow to 40 in all.
 */
const small = (set: ButtonStyles) =>
  vary(set, {
    defaultContainer: { height: SMALL, width: '100%' },
    defaultButton: smallFace,
    defaultText: { lineHeight: SMALL },
    pressedButton: { height: SMALL, marginVertical: 0 },
    pressedText: { lineHeight: SMALL },
    disabledContainer: { height: SMALL, width: '100%' },
    disabledButton: smallFace,
    disabledText: { lineHeight: SMALL },
  })

const semigray = coloured(rgba(COLORS.BLACK, 0.04))
export const semigrayButtonStyles = buttonStyles(semigray)
export const semigrayButtonSmallStyles = buttonStyles(small(semigray))

const orange = coloured(COLORS.FLUSH_ORANGE)
export const orangeButtonStyles = buttonStyles(orange)
export const orangeButtonSmallStyles = buttonStyles(small(orange))

export const greenButtonStyles = buttonStyles(coloured(COLORS.SPRING_GREEN))
