import { Children, Fragment, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  readonly children?: ReactNode
  readonly separatorStyle?: StyleProp<ViewStyle>
  readonly style?: StyleProp<ViewStyle>
}

/** Puts a separator between its children. Missing children, such as `null`, get none. */
export const List = ({ children, separatorStyle, style }: Props) => (
  <View style={style}>
    {Children.toArray(children).map((child, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: separators have no other id than their index.
      <Fragment key={index}>
        {index > 0 ? <View style={separatorStyle} /> : null}
        {child}
      </Fragment>
    ))}
  </View>
)
