/*
 * Holds the line chart's styles and the paddings that its component also needs for calculating
 * positions. Absolute children ignore the container's padding, so the component adds these
 * constants to their offsets itself.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'
import { rgba } from '../theme/rgba'

export const LINE_CHART_LEFT_PADDING = 49
/**
 * The week labels, 16 high, stand in this strip.
 */
export const LINE_CHART_BOTTOM_PADDING = 24
export const LINE_CHART_RULE_COLOR = rgba(COLORS.BLACK, 0.04)

/**
 * `left` and `width` of `xLabel` suit the "WK" caption, and each week number overrides them.
 */
export const lineChartStyles = StyleSheet.create({
  container: {
    paddingBottom: LINE_CHART_BOTTOM_PADDING,
    paddingLeft: LINE_CHART_LEFT_PADDING,
    paddingRight: 5,
  },
  xLabel: {
    ...LETTERING.finePrint,
    bottom: 0,
    color: COLORS.SCORPION,
    height: 16,
    left: 0,
    letterSpacing: 0.3,
    position: 'absolute',
    textAlign: 'center',
    width: LINE_CHART_LEFT_PADDING,
  },
  yLabelContainer: {
    borderBottomColor: LINE_CHART_RULE_COLOR,
    borderBottomWidth: 1,
    left: 0,
    position: 'absolute',
    width: 24,
  },
  yLabel: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.EXO2_SEMI_BOLD_ITALIC,
    fontSize: 10,
    letterSpacing: 0.21,
    lineHeight: 20,
    textAlign: 'right',
  },
})
