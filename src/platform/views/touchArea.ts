import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export interface Press {
  readonly activeOpacity: number
  /** In ms, from the touch to `onPressIn`. */
  readonly delayPressIn?: number | undefined
  readonly style: StyleProp<ViewStyle>
}

/** Phones draw this much faster than `TouchableOpacity`, which animates its opacity. */
export const TouchArea = Pressable

/** Properties with which a `TouchArea` becomes transparent while it is pressed. */
export const fadedByPress = ({ activeOpacity, delayPressIn, style }: Press) => ({
  style:
    activeOpacity === 1
      ? style
      : ({ pressed }: { readonly pressed: boolean }) =>
          pressed ? [style, { opacity: activeOpacity }] : style,
  unstable_pressDelay: delayPressIn,
})
