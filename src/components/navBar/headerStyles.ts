/*
 * Holds the style sheets for header bars, the draft header, the league switcher, dropdowns, option
 * lists and the sign-in text. Variants such as the dark ones hold only what differs from their
 * base style, so they must come after it in a style list. The shared pieces at the top are plain
 * objects that are spread into the sheets. Everything is computed once, when the module loads.
 */
import { StyleSheet } from 'react-native'
import { windowSize } from '@/platform/system/device'
import { ABOVE_STATUS_LINE } from '../header/navigationStyles'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'
import { rgba } from '../theme/rgba'

/**
 * `as const` keeps the literal types. Without it, the values would widen to `string` and no longer
 * fit the style types where this is spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const centredRow = { ...centred, flexDirection: 'row' } as const
/**
 * Returns a plain object, so it can be spread beside other properties or stand alone as a whole
 * style. It sets no colour.
 */
const semiBold = (fontSize: number) => ({ fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize })

const childrenContainer = { flex: 1, justifyContent: 'center', marginHorizontal: 16 } as const

/**
 * The variants set `elevation` to 0 because `container` sets it to 4, which would otherwise remain
 * under them. `containerColored` has no colour, since the component adds that itself.
 * `notification` is a dot: a radius of 4 is half of its 8 by 8 size, and the offsets of -2 let it
 * stick out of the top right corner.
 */
export const navBarStyles = StyleSheet.create({
  container: { backgroundColor: COLORS.CERULEAN, elevation: 4, flex: 1 },
  containerDark: { backgroundColor: COLORS.BLACK, elevation: 0 },
  containerPremium: { backgroundColor: COLORS.MIDNIGHT, elevation: 0 },
  containerColored: { elevation: 0 },
  childrenContainer,
  notification: {
    backgroundColor: COLORS.VERMILION,
    borderRadius: 4,
    height: 8,
    position: 'absolute',
    right: -2,
    top: -2,
    width: 8,
  },
})

/**
 * The status bar here is taken out of the layout and pinned to the bottom 24 units of its parent,
 * so it takes no room from the children.
 */
export const draftNavBarStyles = StyleSheet.create({
  container: { flex: 1 },
  childrenContainer,
  draftStatusBar: { ...centredRow, bottom: 0, height: 24, left: 0, position: 'absolute', right: 0 },
  draftStatusBarText: {
    ...LETTERING.strongCaption,
    color: COLORS.BLACK,
    letterSpacing: 0.36,
  },
})

/**
 * `clockContainer` has fully round ends, as its radius of 20 is half its height of 40. It grows
 * with its content but never gets narrower than 88. `teamAvatarContainer` is positioned
 * absolutely, starts 12 to the left of its parent's edge and lies above its siblings.
 */
export const draftHeaderStyles = StyleSheet.create({
  container: { ...centred, ...ABOVE_STATUS_LINE },
  clockContainer: { ...centredRow, borderRadius: 20, height: 40, minWidth: 88 },
  clockIcon: { color: COLORS.MINE_SHAFT },
  subtitle: { color: COLORS.MINE_SHAFT, fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 20 },
  title: { ...semiBold(12), color: COLORS.MINE_SHAFT },
  // Leaves room for the second button on the right of the header.
  playerContainer: { flexDirection: 'row', marginRight: 16 },
  playerInfoContainer: { justifyContent: 'center', marginLeft: 8 },
  playerText: { ...LETTERING.strongLead, color: COLORS.BLACK, letterSpacing: 0.48 },
  playerSubText: { ...LETTERING.finePrint, color: COLORS.BLACK, letterSpacing: 0.3 },
  teamAvatarContainer: { left: -12, position: 'absolute', top: 0, zIndex: 1 },
})

/**
 * `textContainer` takes the width that the other items in the row leave. `done` is a circle, with
 * a radius of 12 on a 24 by 24 box.
 */
export const leagueSwitcherStyles = StyleSheet.create({
  dropdownContainer: { height: 40 },
  contentContainer: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 64,
    marginHorizontal: 32,
  },
  textContainer: { flex: 1, marginHorizontal: 16 },
  teamName: { ...semiBold(12), color: COLORS.BLACK },
  teamNameDark: { color: COLORS.WHITE },
  leagueNameContainer: { alignItems: 'center', flexDirection: 'row' },
  leagueLogoImage: { height: 16, marginRight: 4, width: 16 },
  leagueName: { color: COLORS.MINE_SHAFT, fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 10 },
  leagueNameDark: { color: COLORS.SILVER },
  done: { ...centred, backgroundColor: COLORS.CERULEAN, borderRadius: 12, height: 24, width: 24 },
})

/**
 * `labelTextContainer` may shrink, so a long label gives way instead of pushing its neighbours out
 * of the row.
 */
export const dropdownStyles = StyleSheet.create({
  container: { ...centredRow, width: '100%' },
  // The premium look doesn't use this, since its button has its own padding.
  inset: { paddingHorizontal: 16 },
  narrow: { paddingHorizontal: 4 },
  labelTextContainer: { flexShrink: 1 },
  labelText: semiBold(12),
  narrowText: { lineHeight: 16 },
})

export const navBarLeftStyles = StyleSheet.create({
  container: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
})

/**
 * Read once at load, so a later change of the window's size doesn't reach the styles below.
 */
const { height: windowHeight } = windowSize()

/**
 * `optionList` and `optionListBackdropTouchable` set no offsets, so their users have to supply the
 * place. The `opacity` of `backdrop` would also fade any children put inside it.
 * `overScrollHeader` ends exactly where the list begins: in a window 800 high, it is 800 high and
 * starts at -800.
 */
export const optionListStyles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BLACK, opacity: 0.72 },
  optionList: { position: 'absolute' },
  optionListBackdropTouchable: { position: 'absolute' },
  // Visible above the first option in browsers that let a list be pulled past its top.
  overScrollHeader: {
    backgroundColor: COLORS.ALABASTER,
    height: windowHeight,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -windowHeight,
  },
  overScrollHeaderDark: { backgroundColor: rgba(COLORS.BLACK, 0.04) },
  overScrollFooter: { height: 164 },
})

export const optionStyles = StyleSheet.create({
  container: { flexDirection: 'column', height: 64, justifyContent: 'center' },
  selected: { backgroundColor: COLORS.ICEBERG },
  notSelected: { backgroundColor: COLORS.ALABASTER },
  selectedDark: { backgroundColor: COLORS.SHERPA_BLUE },
  notSelectedDark: { backgroundColor: COLORS.MINE_SHAFT },
  bottom: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
})

/**
 * A `lineHeight` equal to the `height` centres the single line vertically. Change the two
 * together.
 */
export const signInTextStyles = StyleSheet.create({
  text: {
    ...semiBold(14),
    color: COLORS.WHITE,
    height: 40,
    letterSpacing: 0.3,
    lineHeight: 40,
    minWidth: 72,
    textAlign: 'center',
  },
})
