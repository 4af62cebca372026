/*
 * Style sheets shared by the components of a card and its section header.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { shadow } from '../theme/shadow'

/**
 * `raised` is positioned absolutely so that it takes no space in the layout. `content` clips its
 * children to the round corners, so both kinds of shadow belong outside it.
 */
export const cardStyles = StyleSheet.create({
  container: { position: 'relative' },
  containerFloating: shadow({ offset: { height: 2, width: 0 }, radius: 4 }),
  content: { overflow: 'hidden', width: '100%' },
  raised: { height: '100%', position: 'absolute', width: '100%' },
  selected: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.TRANSPARENT },
})

export const cardItemStyles = StyleSheet.create({
  divider: { borderBottomColor: rgba(COLORS.BLACK, 0.04), borderBottomWidth: 1 },
})

export const sectionHeaderStyles = StyleSheet.create({
  container: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    height: 48,
    justifyContent: 'space-between',
  },
})
