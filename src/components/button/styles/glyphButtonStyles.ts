/*
 * Builds the style sets of buttons that show a single icon on a square or round face. Helpers take
 * the size, so that container, face and disabled state agree. Most faces are positioned absolutely
 * within a container of fixed size, and `vary` derives the switched-on, transparent and round
 * versions from plain sets.
 */
import { COLORS } from '../../theme/colors'
import { rgba } from '../../theme/rgba'
import { type ButtonStyles, buttonStyles, vary } from './buttonStyles'

// Square and round buttons with one icon.

const PRESSED_INSET = 2
/**
 * An absolute face takes no space in the layout, so each set that uses this must give its
 * container a size.
 */
const onTop = { left: 0, position: 'absolute', top: 0 } as const
const faint = rgba(COLORS.BLACK, 0.04)

const faceOf = (size: number) =>
  ({
    alignItems: 'center',
    borderRadius: 8,
    height: size,
    justifyContent: 'center',
    width: size,
  }) as const

const outline = { borderColor: faint, borderWidth: 2 }
/**
 * Laid over `outline`, the zero width removes the border. The face has a fixed size, so it stays
 * as large as before.
 */
const chosen = { backgroundColor: rgba(COLORS.CERULEAN, 0.16), borderWidth: 0 }

/** As large as the active button, but without its colours. */
const disabled = (size: number) => ({
  disabledContainer: { height: size, width: size },
  disabledButton: faceOf(size),
})

/**
 * `outline` has no size or position, so it can follow the other two without undoing them.
 */
const toggle: ButtonStyles = {
  ...disabled(40),
  defaultContainer: { height: 40, width: 40 },
  defaultButton: { ...faceOf(40), ...onTop, ...outline, backgroundColor: COLORS.WHITE },
}
export const toggleButtonStyles = buttonStyles(toggle)
export const toggleButtonOnStyles = buttonStyles(vary(toggle, { defaultButton: chosen }))

const watch = vary(toggle, {
  defaultButton: { backgroundColor: COLORS.TRANSPARENT },
})
export const watchOffButtonStyles = buttonStyles(watch)
export const watchOnButtonStyles = buttonStyles(vary(watch, { defaultButton: chosen }))

const icon = (size: number): ButtonStyles => {
  // The inset applies on both sides, so a face of 40 shrinks to 36 and one of 32 to 28, each still
  // centred in its container.
  const pressedSize = size - 2 * PRESSED_INSET
  return {
    defaultContainer: { height: size, width: size },
    defaultButton: { ...faceOf(size), ...onTop, backgroundColor: faint },
    pressedButton: {
      backgroundColor: rgba(COLORS.BLACK, 0.08),
      height: pressedSize,
      left: PRESSED_INSET,
      top: PRESSED_INSET,
      width: pressedSize,
    },
    ...disabled(size),
  }
}
export const iconButtonStyles = buttonStyles(icon(40))
export const closeButtonStyles = iconButtonStyles
export const closeButtonSmallStyles = buttonStyles(icon(32))

/**
 * Half of 40, which makes a circle. It suits only that size, and the disabled face needs it
 * separately.
 */
const round = { borderRadius: 20 }
export const iconButtonRoundStyles = buttonStyles(
  vary(icon(40), { defaultButton: round, disabledButton: round }),
)

/**
 * The face is in the normal flow here and gives the button its size, so there is no default
 * container. A press changes only the colour.
 */
const sort = (pressedColor: string) =>
  buttonStyles({
    ...disabled(40),
    defaultButton: faceOf(40),
    pressedButton: { backgroundColor: pressedColor },
  })
export const sortButtonStyles = sort(faint)
export const sortReverseButtonStyles = sort(rgba(COLORS.WHITE, 0.08))
