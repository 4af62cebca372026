/*
 * Holds the styles of the watch screen's layouts, card lists, video, landing page and network
 * picker. Shared fragments for centring and for light text are spread into many entries, where a
 * later property overrides an earlier one. The card measures are exported as well, so that other
 * code can calculate with the same numbers as the sheet.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

/** Width of the column next to the picture in wide windows. */
const MATCHUP_COLUMN_WIDTH = 384
/**
 * Three cards side by side take 3 × 160 for the cards, 2 × 8 between them and 2 × 8 at the edges,
 * 512 in all.
 */
export const CARD_WIDTH = 160
export const CARD_GAP = 8

/**
 * `as const` keeps the literal types. Widened to string, these values would no longer fit the
 * style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * Spread after the lettering, so that this colour and alignment win over any set there.
 */
const onDark = { color: COLORS.WHITE, textAlign: 'center' } as const

/**
 * Some numbers depend on each other. The picker's close button covers 8 to 48 points from the
 * right edge, and the title ends 56 points from it, 16 of padding plus 40 of margin, so a long
 * title stays clear of the button. At 16:9, a video 360 wide is 202.5 high, and the height limit
 * of 409 corresponds to a width of about 727.
 */
export const watchScreenStyles = StyleSheet.create({
  activityIndicatorContainer: { ...centred, padding: 32 },
  screenContainerLoading: { ...centred, backgroundColor: COLORS.COD_GRAY, flex: 1 },

  oneColumnViewContainer: { backgroundColor: COLORS.COD_GRAY, flex: 1 },
  splitViewContainer: { backgroundColor: COLORS.BLACK, flex: 1, flexDirection: 'row' },
  splitViewGamesContainer: { flex: 1 },
  splitViewMatchupContainer: { backgroundColor: COLORS.COD_GRAY, width: MATCHUP_COLUMN_WIDTH },
  screenContainer: { backgroundColor: COLORS.TRANSPARENT, flex: 1 },

  gamesListContainer: { flexGrow: 0 },
  gamesListContentContainer: { gap: CARD_GAP, padding: CARD_GAP },
  gamesListCardContainer: { width: CARD_WIDTH },
  tabletGamesListContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: CARD_GAP,
    padding: CARD_GAP,
  },
  leagueSwitcherContainer: { ...centred, height: 40 },
  carouselContainer: { paddingBottom: 8 },

  videoContainer: {
    alignSelf: 'center',
    aspectRatio: 16 / 9,
    backgroundColor: COLORS.BLACK,
    maxHeight: 409,
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    width: '100%',
  },
  fullScreenContainer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  fullScreenVideoContainer: { backgroundColor: COLORS.BLACK, height: '100%', width: '100%' },
  videoError: { ...centred, backgroundColor: COLORS.BLACK, flex: 1, gap: 16, padding: 16 },
  videoErrorText: { ...LETTERING.text, ...onDark },

  landingContainer: { height: 296, justifyContent: 'flex-end', width: '100%' },
  tabletLandingContainer: { height: 355, justifyContent: 'flex-end', width: '100%' },
  contentContainer: { gap: 8, padding: 16, width: '100%' },
  tabletContentContainer: { alignSelf: 'center', gap: 8, paddingVertical: 16, width: 343 },
  headlineText: { ...LETTERING.title, ...onDark },
  bodyText: { ...LETTERING.text, ...onDark },
  signInButtonContainer: { alignSelf: 'center', maxWidth: 343, width: '100%' },
  footnoteText: { ...LETTERING.finePrint, ...onDark },

  networkPickerBackdrop: { backgroundColor: rgba(COLORS.BLACK, 0.5), ...StyleSheet.absoluteFill },
  networkPicker: {
    alignSelf: 'center',
    backgroundColor: COLORS.SHARK,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    padding: 16,
    width: '100%',
  },
  networkPickerTitle: { ...LETTERING.subheading, ...onDark, marginHorizontal: 40 },
  networkPickerSubtitle: { ...LETTERING.strongText, ...onDark },
  networkPickerOptions: { gap: 8, marginTop: 16 },
  networkPickerOption: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.WHITE, 0.06),
    borderRadius: 8,
    flexDirection: 'row',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  networkPickerOptionSelected: { backgroundColor: COLORS.SCORPION },
  networkPickerOptionText: { ...LETTERING.strongText, color: COLORS.WHITE, flex: 1 },
  networkPickerLogo: { height: 16, width: 80 },
  networkPickerCheck: { width: 18 },
  networkPickerClose: { ...centred, height: 40, position: 'absolute', right: 8, top: 8, width: 40 },
})
