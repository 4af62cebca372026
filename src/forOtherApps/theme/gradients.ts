import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'

const { BLACK, GREY_BACKGROUND, WHITE, WOODSMOKE } = THEME_COLORS

export const GRADIENTS = {
  streamCardGradient: [rgba(WOODSMOKE, 0), rgba(WOODSMOKE, 0.3), rgba(WOODSMOKE, 0.75)],
  progressBarGradient: [rgba(BLACK, 0), rgba(BLACK, 0.3), rgba(BLACK, 0.7)],
  qorPlusGradientBlack: [rgba(BLACK, 0.2), rgba(WHITE, 0)],
  qorPlusGradient: [THEME_COLORS.BLUE_QOR_OFFSET, THEME_COLORS.BLUE_QOR],
  qorPlusBackgroundGradient: ['#22374f', '#1b454b'],
  qorPlusDarkBackgroundGradient: ['#07283a', '#013336'],
  brivioGradient: [THEME_COLORS.RED_QOR_OFFSET, THEME_COLORS.RED_QOR],
  verticalBarGradient: [THEME_COLORS.BLUE_QOR_DIGITAL, THEME_COLORS.QOR_PLUS_GREEN],
  promoCardGradient: [rgba(WHITE, 0.5), rgba(BLACK, 0.5)],
  sectionNavBarCardGradient: ['#0c1721', '#162b28'],
  bgMidDark: ['#43505E', '#021427'],
  blueGradient: [THEME_COLORS.VEGA_BLUE, THEME_COLORS.CRAYOLA],
  reverseBlueGradient: ['#3372FF', THEME_COLORS.VEGA_BLUE],
  blackToClear: [BLACK, rgba(BLACK, 0)],
  greyToClear: [GREY_BACKGROUND, rgba(GREY_BACKGROUND, 0)],
} as const
