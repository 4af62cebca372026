/*
 * Holds the style sheets of the feed's cards, put together from a few shared fragments so that
 * headers, small texts and spacing agree between cards. In the spreads, order matters: a later
 * entry overrides an earlier one, so changes for one card stand after the shared part.
 */
import { StyleSheet } from 'react-native'
import { cardTexts } from '../player/cardTexts'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { LETTERING } from '../theme/lettering'

export { avatarBackground } from '../avatar/Avatar'

const PADDING = 12
const GAP = 8

/** Fills a row. Unlike `flex: 1`, it keeps its height in a column. */
const fillsRow = { flexGrow: 1, flexShrink: 1 } as const

const emphasised = { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD } as const
/**
 * Its line height is that of the caption lettering; the header's `time` replaces it with 24.
 */
const small = { ...LETTERING.caption, color: COLORS.SCORPION, letterSpacing: 0.36 } as const

/** The first line of a card, with the event and its time. */
const header = {
  headerText: { ...emphasised, letterSpacing: 0.3 },
  time: { ...small, flexShrink: 0, lineHeight: 24, marginLeft: 'auto', paddingLeft: GAP },
} as const

/** Puts the time level with the manager's name. */
const besideTeam = { lineHeight: small.lineHeight }

export const teamHeaderStyles = StyleSheet.create({
  header: { ...fillsRow, flexDirection: 'row', gap: GAP },
  names: fillsRow,
  managerName: { ...small, maxWidth: 184 },
  team: { flexDirection: 'row' },
  narrowTeam: { columnGap: 4, flexWrap: 'wrap' },
  teamName: { ...LETTERING.strongText, flexShrink: 1 },
  action: { flexShrink: 0, lineHeight: 20 },
})

/**
 * `texts` takes the width that the icon and avatar leave, so long names wrap or shrink inside the
 * row.
 */
export const playerRowStyles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: GAP },
  apart: { marginBottom: PADDING },
  texts: { flex: 1 },
  name: cardTexts.name,
  price: { fontFamily: FONTS.TITILLIUM_WEB_LIGHT },
  teamAndPosition: cardTexts.club,
})

/**
 * Shared by the body of a player flow card and by a team's transaction, which keeps their insets
 * equal.
 */
const block = { gap: GAP, paddingHorizontal: PADDING, paddingTop: 16 }

export const playerFlowCardStyles = StyleSheet.create({
  ...header,
  besideTeam,
  body: block,
})

/**
 * The indent is 32 + 8 = 40: the width of the avatar in `TeamHeader` and the gap after it. It has
 * to change along with that size.
 */
export const teamTransactionStyles = StyleSheet.create({
  block,
  bottom: { marginBottom: 16 },
  // Aligns the icons with the team's name.
  rows: { paddingLeft: 32 + GAP },
  draftPick: { marginTop: PADDING },
})

/**
 * The text may shrink but doesn't grow; the automatic margin of `time` pushes the time to the far
 * end.
 */
export const tradeCardStyles = StyleSheet.create({
  ...header,
  headerIcon: { flexShrink: 0, marginRight: GAP },
  headerText: { ...header.headerText, flexShrink: 1 },
})

/**
 * Here the text takes all the free width itself, which also moves the time to the end.
 */
export const callToActionCardStyles = StyleSheet.create({
  ...header,
  headerIcon: { marginRight: GAP },
  headerText: { ...header.headerText, flex: 1 },
})

export const leagueManagerChangeCardStyles = StyleSheet.create({
  ...header,
  transaction: { marginTop: 4 },
})

/**
 * `besideTeam` must follow `header.time`, or the line height of 24 would win.
 */
export const discussionStyles = StyleSheet.create({
  time: { ...header.time, ...besideTeam },
  topic: { fontSize: 16 },
  respondent: { gap: GAP, marginTop: PADDING },
  replyCount: { ...small, ...emphasised },
  replyButton: { marginTop: PADDING },
})

/**
 * `emphasised` comes last so that its font family is the one that applies.
 */
export const discussionPostStyles = StyleSheet.create({
  post: { alignItems: 'flex-start', flexDirection: 'row', gap: GAP },
  texts: { flex: 1 },
  name: { ...small, ...emphasised },
  time: small,
})
