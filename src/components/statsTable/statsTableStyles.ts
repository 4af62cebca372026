import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { listedRow } from '@/platform/views/longList'
import { LayoutContext } from '../layout/LayoutProvider'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { rgba } from '../theme/rgba'

export const ROW_HEIGHT = 64
export const HEADER_ROW_HEIGHT = 40

export interface PlayerColumnSize {
  readonly hasPictures: boolean
  /**
   * How far the table scrolls before the column becomes fixed. By then, its buttons and headshots
   * are out of view.
   */
  readonly travel: number
  readonly width: number
}

const USUAL: PlayerColumnSize = { hasPictures: true, travel: 126, width: 264 }
/** Without the players' pictures, so that the first figures are in view. */
const NARROW: PlayerColumnSize = { hasPictures: false, travel: 58, width: 186 }

/** The size of the players' column, which depends on the window. */
export const usePlayerColumnSize = () =>
  useContext(LayoutContext).formFactor.narrowWidth ? NARROW : USUAL

/** The font of the headers, which are measured for the columns' widths. */
export const HEADER_FONT = {
  fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
  fontSize: 12,
  lineHeight: 12,
}

const PADDING = 16
const ACTION = { height: 40, width: 40 }

export const statsTableStyles = StyleSheet.create({
  content: { minWidth: '100%' },
  headerText: { ...HEADER_FONT, color: COLORS.SCORPION, lineHeight: 16 },
  playerHeader: {
    height: HEADER_ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: PADDING,
  },
})

export const statsTableRowStyles = StyleSheet.create({
  row: listedRow(ROW_HEIGHT),
  statCell: { alignItems: 'flex-end', height: ROW_HEIGHT, position: 'absolute' },
  value: { color: COLORS.SCORPION, fontFamily: FONTS.TITILLIUM_WEB_REGULAR, textAlign: 'right' },
  player: {
    alignItems: 'center',
    flexDirection: 'row',
    height: ROW_HEIGHT,
    paddingLeft: PADDING,
  },
  undroppable: {
    ...ACTION,
    alignItems: 'center',
    backgroundColor: COLORS.MERCURY,
    borderRadius: 8,
    justifyContent: 'center',
  },
  noAction: ACTION,
})

/** Styles of the screen on which players are added. */
export const addPlayersScreenStyles = StyleSheet.create({
  tableContainer: { backgroundColor: COLORS.WHITE, minHeight: 146 },
  loadingOverlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: rgba(COLORS.WHITE, 0.5),
    paddingTop: 96,
  },
  loadingMore: { opacity: 0, paddingVertical: 8 },
  isLoadingMore: { opacity: 1 },
  mostAddedPlayer: { width: 128 },
  sponsor: { height: 46 },
})

/** Styles of the card with the filters for players. */
export const playerFilterCardStyles = StyleSheet.create({
  searchAndTypes: { flexDirection: 'column' },
  // The types move below the search in a window that has no room for both.
  searchAndTypesOnTablet: { columnGap: 16, flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  searchOnTablet: { flexBasis: 240, flexGrow: 1, flexShrink: 1, maxWidth: 288 },
  dropdowns: { flexDirection: 'row', gap: 8 },
  dropdown: { flex: 1 },
})
