import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import {
  DEFAULT_CONTAINER_MAX_WIDTH,
  NARROW_CONTAINER_MAX_WIDTH,
} from '@/config/constants/containerWidths'
import { isTablet } from '@/platform/system/device'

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

/** As wide as the screen, up to what reads well on this device. */
export const columnWidth = {
  maxWidth: isTablet() ? DEFAULT_CONTAINER_MAX_WIDTH : NARROW_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const

const MARGIN = 8

/** Of a flow's screens: what stands in it is as wide as the button in the footer below. */
export const flowColumn = {
  ...columnWidth,
  alignSelf: 'center',
  maxWidth: columnWidth.maxWidth + 2 * MARGIN,
  padding: MARGIN,
} as const

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    flex: 1,
    justifyContent: isTablet() ? 'center' : 'flex-start',
    padding: MARGIN,
  },
  noPadding: { padding: 0 },
  column: { ...columnWidth, flex: 1 },
  narrow: { maxWidth: NARROW_CONTAINER_MAX_WIDTH },
})
