/*
 * Holds the looks of the tab bar, its labels and its indicator. The premium entries contain only
 * colours and have to be applied after the normal ones, which supply sizes and fonts.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { shadow } from '../theme/shadow'

/**
 * Both the default height of `TopTabBar` and the height that `TabView` passes to `BelowBar`.
 */
export const TOP_TABS_HEIGHT = 48

/**
 * `as const` keeps 'center' from widening to `string`, which `textAlign` wouldn't accept.
 */
const label = { fontSize: 14, letterSpacing: 1, textAlign: 'center' } as const

export const styles = StyleSheet.create({
  tabBar: {
    ...shadow({ offset: { height: 2, width: 0 }, opacity: 0.16, radius: 2 }),
    backgroundColor: COLORS.WHITE,
    height: TOP_TABS_HEIGHT,
    marginBottom: 0,
  },
  tabBarPremium: { backgroundColor: COLORS.MIDNIGHT },
  tabBarIndicator: {
    backgroundColor: COLORS.CERULEAN,
    bottom: 0,
    height: 5,
    position: 'absolute',
  },
  tabBarIndicatorPremium: { backgroundColor: COLORS.SPRING_GREEN },
  tabBarLabelNormal: {
    ...label,
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_REGULAR,
    marginHorizontal: 2,
  },
  tabBarLabelSelected: {
    ...label,
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  },
  tabBarLabelNormalPremium: { color: COLORS.SILVER },
  tabBarLabelSelectedPremium: { color: COLORS.WHITE },
})
