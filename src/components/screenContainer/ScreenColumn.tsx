import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { isTablet } from '@/platform/device'
import { columnWidth } from './columnWidth'

export interface ScreenColumnProps {
  /** Centres the content in a column of limited width. */
  readonly column?: boolean | undefined
  readonly narrow?: boolean | undefined
  readonly noPadding?: boolean | undefined
  /** Of the column; without one, of a view around the content. */
  readonly containerStyle?: StyleProp<ViewStyle>
}

export const ScreenColumn = (props: PropsWithChildren<ScreenColumnProps>) => {
  const { children, column, containerStyle, narrow, noPadding } = props
  if (!column) return containerStyle ? <View style={containerStyle}>{children}</View> : children
  return (
    <View style={[styles.area, noPadding && styles.noPadding]}>
      <View style={[styles.column, narrow && styles.narrow, containerStyle]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    flex: 1,
    justifyContent: isTablet() ? 'center' : 'flex-start',
    padding: 8,
  },
  noPadding: { padding: 0 },
  column: { ...columnWidth, flex: 1 },
  narrow: { maxWidth: NARROW_CONTAINER_MAX_WIDTH },
})
