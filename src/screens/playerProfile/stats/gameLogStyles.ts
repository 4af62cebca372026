/*
 * Holds the sizes and text styles that the lines of the game log share. Common parts are plain
 * objects, which are spread into the styles before a style's own values, so that the later values
 * win: a title takes the cell's padding and alignment, then drops the right padding and aligns
 * left.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { STAT_WIDTH } from './columnWidths'

export const CELL_HEIGHT = 40
/**
 * Together with the week's 48 this makes the first column 176 wide.
 */
const OPPONENT_WIDTH_EXPANDED = 128
/** Width of the first column, with week and opponent, before the table scrolls. */
export const FIXED_COLUMN_WIDTH_EXPANDED = STAT_WIDTH + OPPONENT_WIDTH_EXPANDED

/**
 * A line height equal to the cell's height centres a single line of text vertically. Without
 * flexShrink 0, a narrow row could squeeze the cells out of line with their headings.
 */
const cell = {
  flexShrink: 0,
  lineHeight: CELL_HEIGHT,
  paddingHorizontal: 8,
  textAlign: 'right',
} as const
const heading = { ...LETTERING.strongCaption, color: COLORS.SCORPION }
const figure = { ...LETTERING.text, color: COLORS.SCORPION, letterSpacing: 1 }
const strong = {
  ...LETTERING.text,
  color: COLORS.MINE_SHAFT,
  fontFamily: FONTS.TITILLIUM_WEB_BOLD,
  letterSpacing: 0.42,
}

export const gameLogStyles = StyleSheet.create({
  title: { ...heading, ...cell, letterSpacing: 0.36, paddingRight: 0, textAlign: 'left' },
  heading: { ...heading, ...cell },
  figure: { ...figure, ...cell },
  points: { ...strong, ...cell },
  week: { width: STAT_WIDTH },
  opponent: { alignItems: 'center', flexDirection: 'row', paddingLeft: 4 },
  opponentParts: { gap: 4 },
  opponentHeading: heading,
  opponentText: strong,
  bye: { color: COLORS.FIRE },
  groupStart: { borderLeftColor: COLORS.GALLERY, borderLeftWidth: 1 },
})
