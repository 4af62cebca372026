import type { PropsWithChildren } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { cellStyles } from './tableStyles'

type Placement = Pick<
  ViewStyle,
  'alignItems' | 'flexDirection' | 'height' | 'justifyContent' | 'width'
>

export interface CellProps extends Placement, Pick<ViewProps, 'accessibilityRole'> {
  /** Highlights the cell, for example in the column that sorts the table. */
  readonly selected?: boolean | undefined
  readonly accessibilitySort?: 'ascending' | 'descending' | 'none' | undefined
  readonly style?: StyleProp<ViewStyle>
}

export const Cell = ({
  accessibilityRole,
  accessibilitySort,
  alignItems = 'center',
  children,
  flexDirection,
  height = 48,
  justifyContent = 'center',
  selected = false,
  style,
  width,
}: PropsWithChildren<CellProps>) => (
  <View
    accessibilityRole={accessibilityRole}
    aria-sort={accessibilitySort}
    style={[
      cellStyles.container,
      selected && cellStyles.selected,
      {
        alignItems,
        flexDirection,
        // With 0, the content sets the size.
        height: height || undefined,
        justifyContent,
        width: width || undefined,
      },
      style,
    ]}
    testID="tableCell"
  >
    {children}
  </View>
)
