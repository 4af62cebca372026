import { Children, Fragment, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

interface Props {
  readonly children?: ReactNode
  readonly separatorStyle?: StyleProp<ViewStyle>
  readonly style?: StyleProp<ViewStyle>
}

/** Sets its children apart from each other; those that aren't there leave no gap. */
export const List = ({ children, separatorStyle, style }: Props) => (
  <View style={style}>
    {Children.toArray(children).map((child, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: only the place of a separator tells it apart.
      <Fragment key={index}>
        {index > 0 ? <View style={separatorStyle} /> : null}
        {child}
      </Fragment>
    ))}
  </View>
)
