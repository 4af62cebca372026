import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { type PropsWithChildren, type ReactNode, useContext } from 'react'
import { useHasLeft } from '@/navigation/useHasLeft'
import type { FocusProps } from '@/navigation/withNavigationFocus'

type Props = PropsWithChildren<{
  /** Shown instead of the children while the screen is out of view. */
  readonly room?: ReactNode
}>

export const BaseNavigationFocus = ({ children, isFocused, room = null }: FocusProps & Props) =>
  isFocused ? children : room

/** Draws its children only while their screen is in view. */
export const NavigationFocus = (props: Props) => (
  <BaseNavigationFocus {...props} isFocused={!useHasLeft(useIsFocused())} />
)

/** Like `NavigationFocus`, but outside of any screen the children always show. */
export const MaybeNavigationFocus = (props: Props) =>
  useContext(NavigationContext) ? <NavigationFocus {...props} /> : props.children
