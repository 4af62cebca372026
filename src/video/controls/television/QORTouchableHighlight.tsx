import {
  type ComponentRef,
  type ReactNode,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { type Direction, focusLinks } from '@/platform/views/focusLinks'
import { NEIGHBOURS, type Neighbours } from './neighbours'
import { useRemoteControl } from './RemoteControl'

type Replaced = 'children' | 'nativeID' | 'onBlur' | 'onFocus' | 'onPress' | 'ref' | 'style'

interface Props extends Omit<PressableProps, Replaced> {
  readonly activeOpacity?: number | undefined
  /** The control itself doesn't show that it has the focus; its children have to. */
  readonly children?: ReactNode | ((state: { readonly isFocused: boolean }) => ReactNode)
  /** The arrow keys don't move the focus away. */
  readonly isFocusBlocked?: boolean | undefined
  /** Other controls name this id as their neighbour. */
  readonly nativeID: string
  /** Next controls for each arrow key; needed if the control isn't one of the player's own. */
  readonly neighbours?: Neighbours | undefined
  readonly onBlur?: (() => void) | undefined
  readonly onFocus?: (() => void) | undefined
  readonly onPress?: (() => void) | undefined
  /** Called with `true` on a press, and with `false` when the control loses the focus. */
  readonly setIsFocusBlocked?: ((isBlocked: boolean) => void) | undefined
  readonly style?: StyleProp<ViewStyle>
  readonly underlayColor?: string | undefined
}

/** A control that a television's remote control can focus and press. */
export const QORTouchableHighlight = (props: Props) => {
  const {
    activeOpacity = 1,
    children,
    disabled,
    isFocusBlocked,
    nativeID,
    neighbours = NEIGHBOURS[nativeID],
    onBlur,
    onFocus,
    onPress,
    setIsFocusBlocked,
    style,
    underlayColor = THEME_COLORS.TRANSPARENT,
    ...others
  } = props
  const remote = useRemoteControl()
  const view = useRef<ComponentRef<typeof View>>(null)
  const [hasFocus, setHasFocus] = useState(false)
  const [isHovered, setIsHovered] = useState(false)
  // Neighbours may be mounted later.
  useSyncExternalStore(remote.subscribe, remote.getChanges)
  useEffect(() => {
    if (view.current && !disabled) return remote.add(nativeID, view.current)
  }, [disabled, nativeID, remote])

  const findNeighbour = (direction: Direction) =>
    (isFocusBlocked ? undefined : remote.find(neighbours?.[direction])) ?? view.current
  const lookOf = ({ pressed }: { readonly pressed: boolean }): StyleProp<ViewStyle> => [
    style,
    pressed && { backgroundColor: underlayColor, opacity: activeOpacity },
  ]
  return (
    <Pressable
      role="button"
      testID="touchableHighlight"
      {...others}
      {...focusLinks(findNeighbour)}
      disabled={disabled}
      focusable={!disabled}
      nativeID={nativeID}
      onBlur={() => {
        setHasFocus(false)
        remote.leave(nativeID)
        onBlur?.()
        setIsFocusBlocked?.(false)
      }}
      onFocus={() => {
        setHasFocus(true)
        remote.enter(nativeID)
        onFocus?.()
      }}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      onPress={() => {
        setIsFocusBlocked?.(true)
        remote.remember(nativeID)
        onPress?.()
      }}
      ref={view}
      style={lookOf}
    >
      {typeof children === 'function' ? children({ isFocused: hasFocus || isHovered }) : children}
    </Pressable>
  )
}
