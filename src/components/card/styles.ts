import { StyleSheet } from 'react-native'
import { COLORS } from '../theme/colors'
import { rgba } from '../theme/rgba'
import { shadow } from '../theme/shadow'

export const cardStyles = StyleSheet.create({
  container: { position: 'relative' },
  containerFloating: shadow({ offset: { height: 2, width: 0 }, radius: 4 }),
  content: { overflow: 'hidden', width: '100%' },
  raised: { height: '100%', position: 'absolute', width: '100%' },
  selected: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.TRANSPARENT },
})

export const cardItemStyles = StyleSheet.create({
  body: {},
  divider: { borderBottomColor: rgba(COLORS.BLACK, 0.04), borderBottomWidth: 1 },
  footer: {},
  header: {},
})

export const sectionHeaderStyles = StyleSheet.create({
  container: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    height: 48,
    justifyContent: 'space-between',
  },
})

export const leftStyles = StyleSheet.create({ container: { left: 0 } })
export const rightStyles = StyleSheet.create({ container: { right: 0 } })
