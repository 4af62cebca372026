import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'

export const HEADER_HEIGHT = 56
export const DRAFT_HEADER_HEIGHT = 80
export const HEADER_ICON_SIZE = 24
export const HEADER_ICON_COLOR_LIGHT = COLORS.WHITE
export const HEADER_ICON_COLOR_DARK = COLORS.MIDNIGHT
/** A swipe back can start up to this distance from the left edge. */
export const GESTURE_RESPONSE_DISTANCE_HORIZONTAL = 50
/** Tabs extend this far over each neighbour, so that five long labels fit on a narrow phone. */
export const TAB_BAR_REACH = 2
export const TAB_BAR_ICON_SIZE = 24
export const TAB_BAR_ICON_FOCUSED_SIZE = 32
export const TAB_BAR_ACTIVE_TINT_COLOR = COLORS.MINE_SHAFT
export const TAB_BAR_INACTIVE_TINT_COLOR = COLORS.BOULDER

const HEADER_INSET = 16
/** Width of a header's icon button with its margins. */
export const HEADER_ICON_ROOM = 40 + 2 * HEADER_INSET

const headerRow = { flexDirection: 'row', marginHorizontal: HEADER_INSET } as const

const headerTitle = {
  borderBottomWidth: 0,
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 16,
  letterSpacing: 0.8,
  textAlign: 'center',
} as const

export const navigationStyles = StyleSheet.create({
  headerIconContainer: headerRow,
  headerButtonContainer: headerRow,
  saveButtonContainer: { ...headerRow, width: 104 },
  headerTitleDark: { ...headerTitle, color: COLORS.MIDNIGHT },
  headerTitleLight: { ...headerTitle, color: COLORS.WHITE },
  headerTitleContainerStyle: {},
  headerDark: { borderBottomWidth: 0 },
  headerImageContainer: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  // The margins keep the logo clear of "SIGN IN", which is wider than an icon.
  headerImage: { flexShrink: 1, height: 40, marginHorizontal: HEADER_INSET, width: 180 },
  veloraLogo: { height: 24, width: 168 },
  veloraPavix: { height: 40, marginRight: 9, width: 29 },
  headerVeloraPavix: { height: 40, marginHorizontal: HEADER_INSET, width: 30 },
  veloraTitle: {
    color: COLORS.BLACK,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 24,
    fontWeight: '600',
    letterSpacing: 0.2,
    lineHeight: 32,
    textTransform: 'uppercase',
  },
  veloraButtonContainer: { marginRight: 8 },
  activityIndicatorContainer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    justifyContent: 'center',
  },
  tabBarItem: { height: 56, marginHorizontal: -TAB_BAR_REACH },
  tabBarLabel: {
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    letterSpacing: 0.2,
    marginLeft: 0,
  },
  narrowTabBarLabel: { fontSize: 10, letterSpacing: 0 },
})

/** In a draft, the status line covers the bottom of the header, so the buttons move up. */
export const ABOVE_STATUS_LINE = { top: -12 } as const

export const draftNavigationStyles = StyleSheet.create({
  headerIconContainer: { ...headerRow, ...ABOVE_STATUS_LINE },
})
