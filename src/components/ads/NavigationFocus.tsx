import { NavigationContext } from '@react-navigation/native'
import { type PropsWithChildren, type ReactNode, useContext } from 'react'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'

interface Props {
  /** Keeps the place of the children meanwhile. */
  readonly room?: ReactNode
}

export const BaseNavigationFocus = ({
  children,
  isFocused,
  room = null,
}: PropsWithChildren<FocusProps & Props>) => (isFocused ? children : room)

/** Draws its children only while the screen around them is the one in view. */
export const NavigationFocus = withNavigationFocus(BaseNavigationFocus)

/** The same where there may be no screen around; then the children always show. */
export const MaybeNavigationFocus = ({ children, room }: PropsWithChildren<Props>) =>
  useContext(NavigationContext) ? (
    <NavigationFocus room={room}>{children}</NavigationFocus>
  ) : (
    children
  )
