/*
 * Holds the styles of cards for both themes, which `CardWords` looks up by the name of the current
 * theme. The first table has the full styles with fonts and measures, the second only colours for
 * some of the same names. Names with "Inverted" or "OnDark" carry nothing but a colour, because
 * they are laid over a base style such as `series` or `headline` and must leave its font alone.
 */
import { FONTS } from '@/components/theme/fonts'
import { COLORS_DARK } from '@/components/theme/tokens/darkColors'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { combineStyles } from '../theme/styleTables'

/**
 * Shared by the series title, both headlines and the copy in the second table, so these texts have
 * one colour there, while the first table tells them apart.
 */
const LIGHT_TEXT = { color: COLORS_DARK.ALABASTER }

/** An inverted card is dark in the light theme and light in the dark one. */
export const cardStyles = combineStyles(
  {
    container: { backgroundColor: THEME_COLORS.WHITE },
    inverted: { backgroundColor: THEME_COLORS.BLACK },
    selected: { backgroundColor: THEME_COLORS.GREY_HEADLINE },
    series: {
      color: THEME_COLORS.GREY_BODY_COPY,
      fontFamily: FONTS.QUENTA_MEDIUM,
      fontSize: 10,
      lineHeight: 12,
    },
    seriesInverted: { color: THEME_COLORS.GREY_WARM },
    seriesOnDark: { color: THEME_COLORS.GREY_WARM },
    headline: {
      color: THEME_COLORS.GREY_CHARCOAL,
      fontFamily: FONTS.QUENTA_BOLD,
      fontSize: 20,
      lineHeight: 24,
    },
    smallHeadline: {
      color: THEME_COLORS.GREY_HEADLINE,
      fontFamily: FONTS.QUENTA_BOLD,
      fontSize: 14,
      lineHeight: 20,
      marginTop: 4,
    },
    miniHeadline: { fontFamily: FONTS.QUENTA_REGULAR, lineHeight: 15, minHeight: 60 },
    copy: {
      color: THEME_COLORS.GREY_GUNMETAL,
      fontFamily: FONTS.QUENTA_LIGHT,
      fontSize: 12,
      lineHeight: 24,
    },
    textInverted: { color: THEME_COLORS.WHITE },
    textOnDark: { color: THEME_COLORS.WHITE },
  },
  {
    container: { backgroundColor: COLORS_DARK.GRAY },
    copy: LIGHT_TEXT,
    headline: LIGHT_TEXT,
    inverted: { backgroundColor: COLORS_DARK.MERCURY },
    selected: { backgroundColor: COLORS_DARK.GRAY },
    series: LIGHT_TEXT,
    seriesInverted: { color: COLORS_DARK.EMPEROR },
    smallHeadline: LIGHT_TEXT,
    textInverted: { color: COLORS_DARK.DARK_GRAY },
  },
)
