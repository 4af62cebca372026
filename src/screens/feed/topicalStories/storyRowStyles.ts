import { StyleSheet } from 'react-native'
import { narrowColumn } from '@/components/card/cardColumn'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { rgba } from '@/components/theme/rgba'

const heading = {
  ...LETTERING.label,
  color: COLORS.SCORPION,
  letterSpacing: 0.3,
} as const

const TILE = { height: 192, width: 108 }

/** Styles of the row of shows above the news. */
export const topicalStoriesStyles = StyleSheet.create({
  container: { ...narrowColumn, paddingVertical: 8 },
  title: { ...heading, paddingBottom: 8, paddingHorizontal: 8 },
  tiles: { gap: 8, paddingHorizontal: 8 },
  tile: {
    ...TILE,
    backgroundColor: COLORS.MIDNIGHT_BLUE,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: TILE,
  shade: { bottom: 0, height: 80, left: 0, position: 'absolute', right: 0 },
  caption: { alignItems: 'center', bottom: 0, left: 0, position: 'absolute', right: 0 },
  showName: {
    color: COLORS.WHITE,
    fontFamily: FONTS.QUENTADISPLAYC_BOLD_ITALIC,
    fontSize: 13,
    lineHeight: 16,
    minHeight: 46,
    paddingHorizontal: 4,
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.6),
    textShadowOffset: { height: 1, width: 0 },
    textShadowRadius: 2,
  },
})

const AVATAR = 68

/** Width of the ring, and of the gap between it and the picture. */
const RING = 2

/** Styles of the row of players with stories, above a lineup. */
export const playerStoriesStyles = StyleSheet.create({
  heading,
  // Two avatars and the number of other players.
  group: { alignItems: 'center', borderRadius: 36, flexDirection: 'row', padding: RING },
  avatar: {
    backgroundColor: COLORS.WHITE,
    borderRadius: AVATAR / 2,
    // Leaves out the margin below `Avatar`.
    height: AVATAR,
    padding: RING,
  },
  overlappingAvatar: { marginLeft: -18 },
  count: {
    color: READABLE.ON_BRIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 14,
    marginLeft: 4,
    marginRight: 10,
  },
  name: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    maxWidth: 126,
    textAlign: 'center',
  },
})
