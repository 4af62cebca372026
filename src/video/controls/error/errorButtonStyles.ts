/*
 * Builds four pairs of button styles once, on loading, and picks one by the player's width, so
 * equal sizes get the same objects on every call.
 */
import { type ButtonStyles, buttonStyles } from '@/components/button/styles/buttonStyles'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'

/**
 * The padding follows the text: 14 for a font size of 18, and 8 for 12.
 */
const look = (backgroundColor: string, fontSize: number): ButtonStyles =>
  buttonStyles({
    defaultContainer: { marginHorizontal: 4 },
    defaultButton: { backgroundColor, borderRadius: 4, padding: fontSize - 4 },
    defaultText: {
      color: THEME_COLORS.WHITE,
      fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
      fontSize,
      textAlign: 'center',
    },
    pressedButton: { opacity: 0.6 },
  })

const looks = (fontSize: number) => ({
  main: look(THEME_COLORS.BLUE_QOR_DIGITAL, fontSize),
  other: look(THEME_COLORS.MINE_SHAFT, fontSize),
})

const SMALLEST = looks(12)

/**
 * Must stay sorted from wide to narrow, since `find` takes the first match: a width of 800 skips
 * 1080 and gets 16.
 */
const LOOKS = [
  { from: 1080, ...looks(18) },
  { from: 750, ...looks(16) },
  { from: 230, ...looks(14) },
]

/** The two buttons of a failure: they grow with its texts, and stay side by side. */
export const errorButtonStyles = (width: number) =>
  LOOKS.find(({ from }) => width >= from) ?? SMALLEST
