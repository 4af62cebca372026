/*
 * Lays out cells side by side and colours the row by its flags. Later styles win: `selected`
 * replaces the white of `header`, which replaces the stripe of `even`, and the caller's `style`
 * comes last.
 */
import type { PropsWithChildren } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { rowStyles } from './tableStyles'

interface Props extends Pick<ViewProps, 'role'> {
  /**
   * Stripes aren't derived from the row's position, so the caller has to pass this.
   */
  readonly even?: boolean | undefined
  readonly header?: boolean | undefined
  readonly odd?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>
}

/** A row of cells. */
export const Row = ({
  children,
  even,
  header,
  odd,
  role,
  selected,
  style,
}: PropsWithChildren<Props>) => (
  <View
    role={role}
    style={[
      rowStyles.container,
      even && rowStyles.even,
      header && rowStyles.header,
      odd && rowStyles.odd,
      selected && rowStyles.selected,
      style,
    ]}
    testID="tableRow"
  >
    {children}
  </View>
)
