/*
 * Builds the style sets of buttons in a header, with an icon or a text. Height is fixed at 40, but
 * width is only a minimum, so longer content can widen a button.
 */
import { COLORS } from '../../theme/colors'
import { rgba } from '../../theme/rgba'
import { boldLabel, buttonStyles } from './buttonStyles'

const box = { height: 40, minWidth: 40 }

const face = {
  ...box,
  alignItems: 'center',
  borderRadius: 8,
  flexDirection: 'row',
  justifyContent: 'center',
} as const

/**
 * A pressed face of 36 with a margin of 2 on each side still takes up 40. The minimum width must
 * shrink along with the height, or a narrow button would get wider when pressed.
 */
const nav = (color: string, pressedColor: string) =>
  buttonStyles({
    defaultContainer: box,
    defaultButton: { ...face, backgroundColor: color },
    pressedButton: { backgroundColor: pressedColor, height: 36, margin: 2, minWidth: 36 },
    disabledContainer: box,
    disabledButton: face,
  })

export const navButtonStyles = nav(rgba(COLORS.BLACK, 0.04), rgba(COLORS.BLACK, 0.35))
export const navDarkButtonStyles = nav(rgba(COLORS.WHITE, 0.06), COLORS.TRANSPARENT)
/**
 * Both colours are the same, so a press shows only in the smaller face.
 */
export const navVeloraButtonStyles = nav(COLORS.SPRING_GREEN, COLORS.SPRING_GREEN)

export const navTextButtonStyles = buttonStyles({
  defaultContainer: box,
  defaultButton: { ...face, backgroundColor: rgba(COLORS.WHITE, 0.06), paddingHorizontal: 16 },
  defaultText: { ...boldLabel, color: COLORS.WHITE, lineHeight: 40 },
  pressedButton: { backgroundColor: rgba(COLORS.WHITE, 0.35) },
  disabledContainer: box,
  disabledButton: face,
})
