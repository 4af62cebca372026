import type { PropsWithChildren } from 'react'
import { type DimensionValue, View } from 'react-native'

export interface RowSideProps {
  /** Puts the children side by side. Default: below each other. */
  readonly horizontal?: boolean | undefined
  readonly width?: DimensionValue | undefined
  /** Share of the remaining width, as in a style. `true` is 1. */
  readonly flex?: boolean | number | `${number}` | undefined
}

const sharesOf = (flex: NonNullable<RowSideProps['flex']>) => (flex === true ? 1 : Number(flex))

export const RowSide = ({
  children,
  flex = false,
  horizontal,
  testID,
  width,
}: PropsWithChildren<RowSideProps & { readonly testID: string }>) => (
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
