/*
 * Holds the styles of a card with a team, its league and a footer. Shared fragments are spread
 * first in an entry, and the keys after them win. The footer's entries work towards one height,
 * some with a fixed height and others with padding.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'

/**
 * `as const` keeps the literal types. As plain strings, the values wouldn't fit React Native's
 * style types.
 */
const centredRow = {
  alignItems: 'center',
  flexDirection: 'row',
  justifyContent: 'center',
} as const

// The footer's lines are as high as its buttons, so that cards side by side have the same height.
const BUTTON_HEIGHT = 40

/**
 * The base of both `detail` and `toggleLabel` below. `toggleLabel` sets `textAlign` after the
 * spread, so its text is on the left.
 */
const detail = {
  ...LETTERING.caption,
  color: COLORS.SCORPION,
  textAlign: 'center',
} as const

/**
 * `trophy` and `toggle` take `BUTTON_HEIGHT`, but `detail` and `finalDetail` get their height from
 * padding and the text itself. A change of lettering can therefore make their footers differ from
 * the others.
 */
export const styles = StyleSheet.create({
  avatar: centredRow,
  tag: {
    backgroundColor: COLORS.ALABASTER,
    borderRadius: 10,
    left: 8,
    paddingHorizontal: 8,
    position: 'absolute',
    top: 8,
  },
  tagText: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    lineHeight: 20,
  },
  teamName: {
    ...LETTERING.heading,
    paddingHorizontal: 8,
    textAlign: 'center',
  },
  league: { ...centredRow, gap: 8, paddingBottom: 6, paddingHorizontal: 8 },
  leagueLogo: { height: 24, width: 24 },
  leagueName: { flexShrink: 1, fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD },
  disabledTeamName: { color: COLORS.BOULDER },
  disabledLeagueName: { color: COLORS.BOULDER, fontFamily: FONTS.TITILLIUM_WEB_REGULAR },
  buttonPair: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
  image: centredRow,
  footerImage: { height: 40, width: 160 },
  detail: { ...detail, paddingVertical: 12 },
  finalDetail: { ...LETTERING.text, color: COLORS.MINE_SHAFT, paddingVertical: 10 },
  trophy: { ...centredRow, gap: 8, height: BUTTON_HEIGHT },
  trophyText: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 16,
  },
  toggle: {
    ...centredRow,
    height: BUTTON_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  toggleLabel: { ...detail, textAlign: 'left' },
})
