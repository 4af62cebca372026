import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { rowStyles } from './tableStyles'

interface Props {
  readonly even?: boolean | undefined
  readonly header?: boolean | undefined
  readonly odd?: boolean | undefined
  readonly selected?: boolean | undefined
}

/** A line of cells; its last look that applies covers the others. */
export const Row = ({ children, even, header, odd, selected }: PropsWithChildren<Props>) => (
  <View
    style={[
      rowStyles.container,
      even && rowStyles.even,
      header && rowStyles.header,
      odd && rowStyles.odd,
      selected && rowStyles.selected,
    ]}
    testID="tableRow"
  >
    {children}
  </View>
)
