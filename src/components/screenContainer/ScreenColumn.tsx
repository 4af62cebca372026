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
  /** Style of the column or, without `column`, of a view around the content. */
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

/** Full width, up to the widest column for this device. */
export const columnWidth = {
  maxWidth: isTablet() ? DEFAULT_CONTAINER_MAX_WIDTH : NARROW_CONTAINER_MAX_WIDTH,
  width: '100%',
} as const

const MARGIN = 8

/** For a flow's screens. Makes the content as wide as the button in the footer. */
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
