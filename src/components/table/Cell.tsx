import type { PropsWithChildren } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { cellStyles } from './tableStyles'

type Placement = Pick<
  ViewStyle,
  'alignItems' | 'flexDirection' | 'height' | 'justifyContent' | 'width'
>

interface CellLook extends Placement {
  /** Highlights the cell, for example in the column that sorts the table. */
  readonly selected?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>
}

export interface CellProps extends CellLook, Pick<ViewProps, 'accessibilityRole' | 'role'> {
  readonly accessibilitySort?: 'ascending' | 'descending' | 'none' | undefined
}

/** The style of a cell, for cells that aren't a plain `Cell`. */
export const cellLook = ({
  alignItems = 'center',
  flexDirection,
  height = 48,
  justifyContent = 'center',
  selected,
  style,
  width,
}: CellLook) => [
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
]

export const Cell = ({
  accessibilityRole,
  accessibilitySort,
  children,
  role,
  ...look
}: PropsWithChildren<CellProps>) => (
  <View
    accessibilityRole={accessibilityRole}
    aria-sort={accessibilitySort}
    role={role}
    style={cellLook(look)}
    testID="tableCell"
  >
    {children}
  </View>
)
