import type { PropsWithChildren } from 'react'
import { type DimensionValue, View } from 'react-native'

export interface RowSideProps {
  /** Puts the children side by side instead of below each other. */
  readonly horizontal?: boolean | undefined
  readonly width?: DimensionValue | undefined
  /** `true` takes an equal share of the room that is left, a number that many shares. */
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
