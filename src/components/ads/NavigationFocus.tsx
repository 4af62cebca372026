import { NavigationContext } from '@react-navigation/native'
import { type PropsWithChildren, type ReactNode, useContext } from 'react'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'

interface Props {
  /** Shown instead of the children while the screen is out of view. */
  readonly room?: ReactNode
}

export const BaseNavigationFocus = ({
  children,
  isFocused,
  room = null,
}: PropsWithChildren<FocusProps & Props>) => (isFocused ? children : room)

/** Draws its children only while their screen is in view. */
export const NavigationFocus = withNavigationFocus(BaseNavigationFocus)

/** Like `NavigationFocus`, but outside of any screen the children always show. */
export const MaybeNavigationFocus = ({ children, room }: PropsWithChildren<Props>) =>
  useContext(NavigationContext) ? (
    <NavigationFocus room={room}>{children}</NavigationFocus>
  ) : (
    children
  )
