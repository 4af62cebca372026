/*
 * Holds the static styles that the comparison screen's cards, search area, sections and cells take
 * by name. Figures share one fixed width and weekly opponents another, so values stay in line from
 * row to row whatever their text. Spread order matters: a shared lettering or fragment comes
 * first, and the properties written after it win. `dimStat` holds just a colour, so a cell must
 * list it after its base style for the dimming to show.
 */
import { StyleSheet } from 'react-native'
import { narrowColumn } from '@/components/card/cardColumn'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'

/**
 * Width of one player's figure. The large, small and labelled variants all use it, so a change
 * here keeps their columns aligned.
 */
const VALUE_WIDTH = 80
/**
 * Width of one player's opponent in a week. The cell and the BYE text both use it, so a bye takes
 * as much room as a game.
 */
const WEEK_WIDTH = 100

/**
 * `as const` keeps the literal type 'center'; widened to `string`, it would no longer fit a text
 * style.
 */
const centred = { textAlign: 'center' } as const
/**
 * Face of the large figures. It sets no size, so `statValue` adds 20 and `rankHexagonText` adds
 * 26.
 */
const rankFace = { color: COLORS.MINE_SHAFT, fontFamily: FONTS.EXO2_BOLD_ITALIC }

/** Styles of the screen and its sections. */
export const compareStyles = StyleSheet.create({
  sectionList: { backgroundColor: COLORS.WESTAR },
  sectionListContentContainer: { ...narrowColumn, paddingBottom: 16 },
  adPresByContainer: { alignItems: 'center', height: 46, justifyContent: 'center' },
  comparePlayerCardsContainer: {
    flexDirection: 'row',
    gap: 4,
    justifyContent: 'center',
    paddingBottom: 8,
    paddingHorizontal: 8,
  },
  searchContainer: { ...narrowColumn, backgroundColor: COLORS.WHITE, gap: 16, paddingVertical: 16 },
  searchField: { paddingHorizontal: 16 },
  emptyResultsText: { ...LETTERING.text, ...centred, color: COLORS.SCORPION, padding: 24 },

  comparisonContainer: {
    backgroundColor: COLORS.WHITE,
    marginBottom: 8,
    minHeight: 100,
    width: '100%',
  },
  comparisonHeader: {
    ...LETTERING.subheading,
    ...centred,
    marginBottom: 24,
    marginTop: 16,
    textTransform: 'uppercase',
  },
  comparisonToggle: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    position: 'absolute',
    right: 16,
    top: 12,
    width: 88,
  },
  lineChartContainer: {
    backgroundColor: COLORS.ALABASTER,
    marginHorizontal: 16,
    marginVertical: 8,
    // Leaves room for the highest value's label above the chart.
    paddingTop: 20,
  },

  statValue: { ...rankFace, ...centred, fontSize: 20, width: VALUE_WIDTH },
  statValueSmall: {
    ...LETTERING.subheading,
    ...centred,
    color: COLORS.MINE_SHAFT,
    width: VALUE_WIDTH,
  },
  dimStat: { color: COLORS.BOULDER },
  labeledStat: { alignItems: 'center', width: VALUE_WIDTH },
  statLabel: { ...LETTERING.caption, ...centred, color: COLORS.SCORPION },
  statLabelCaps: {
    ...LETTERING.finePrint,
    ...centred,
    color: COLORS.SCORPION,
    textTransform: 'uppercase',
  },

  matchupHeader: { alignItems: 'center', width: 150 },
  matchupSpacer: { width: 54 },
  matchupText: { ...LETTERING.strongLead, ...centred },
  matchupTime: { ...LETTERING.caption, ...centred, color: COLORS.SCORPION },
  matchupStat: { alignItems: 'center', width: WEEK_WIDTH },
  matchupBye: { ...LETTERING.strongText, ...centred, marginVertical: 18, width: WEEK_WIDTH },
  scheduleText: { ...LETTERING.strongCaption, ...centred },

  rankHexagonContainer: { height: 72, width: 82 },
  rankHexagonLabel: { ...LETTERING.finePrint, ...centred, color: COLORS.SCORPION },
  rankHexagonText: { ...rankFace, ...centred, fontSize: 26, lineHeight: 32 },
})
