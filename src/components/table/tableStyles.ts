import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'

/** The colour of stripes, lines and shadows. */
export const FAINT = rgba(COLORS.BLACK, 0.04)
const HIGHLIGHT = { backgroundColor: rgba(COLORS.CERULEAN, 0.16) }
const STRIPE = { backgroundColor: FAINT }

export const cellStyles = StyleSheet.create({
  container: { justifyContent: 'center', paddingHorizontal: 8 },
  selected: HIGHLIGHT,
})

export const rowStyles = StyleSheet.create({
  container: { flexDirection: 'row' },
  even: STRIPE,
  header: { backgroundColor: COLORS.WHITE },
  odd: {},
  selected: HIGHLIGHT,
})

/** Styles of `FixedColumn`. */
export const fixedColumnStyles = StyleSheet.create({
  container: { backgroundColor: COLORS.WHITE, zIndex: 1 },
  even: STRIPE,
  selected: HIGHLIGHT,
  innerContainer: { overflow: 'hidden' },
  cells: { flexDirection: 'row' },
  shadow: { height: '100%', position: 'absolute', right: -16, top: 0, width: 16 },
})

/** Styles of `FixedRow`. */
export const fixedRowStyles = StyleSheet.create({
  // Above the fixed columns of the rows below.
  container: { zIndex: 2 },
  background: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
  shadow: { bottom: -16, height: 16, left: 0, position: 'absolute', width: '100%' },
})

/** Gradient from the edge of a fixed column or row outwards. */
export const shadowColors = [FAINT, COLORS.TRANSPARENT] as const
