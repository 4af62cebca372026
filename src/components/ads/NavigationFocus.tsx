import { NavigationContext } from '@react-navigation/native'
import { type PropsWithChildren, useContext } from 'react'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'

export const BaseNavigationFocus = ({ children, isFocused }: PropsWithChildren<FocusProps>) =>
  isFocused ? children : null

/** Draws its children only while the screen around them is the one in view. */
export const NavigationFocus = withNavigationFocus(BaseNavigationFocus)

/** The same where there may be no screen around; then the children always show. */
export const MaybeNavigationFocus = ({ children }: PropsWithChildren) =>
  useContext(NavigationContext) ? <NavigationFocus>{children}</NavigationFocus> : children
