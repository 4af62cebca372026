import type { PropsWithChildren } from 'react'
import { type DimensionValue, View } from 'react-native'

export interface ColumnProps {
  /** Puts the children side by side instead of below each other. */
  readonly horizontal?: boolean | undefined
  readonly width?: DimensionValue | undefined
  /** `true` takes an equal share of the room that is left, a number that many shares. */
  readonly flex?: boolean | number | `${number}` | undefined
}

const sharesOf = (flex: NonNullable<ColumnProps['flex']>) => (flex === true ? 1 : Number(flex))

export const Column = ({
  children,
  flex = false,
  horizontal,
  testID,
  width,
}: PropsWithChildren<ColumnProps & { readonly testID: string }>) => (
  <View
    style={[
      { flexDirection: horizontal ? 'row' : 'column' },
      width ? { width } : null,
      flex === false ? null : { flex: sharesOf(flex) },
    ]}
    testID={testID}
  >
    {children}
  </View>
)
