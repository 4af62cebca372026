import { memo, type PropsWithChildren } from 'react'
import type { FocusProps } from './withNavigationFocus'

/** Draws its children again only while the screen is in view. Leaving the screen changes nothing. */
export const WhileInView = memo(
  ({ children }: PropsWithChildren<FocusProps>) => children,
  (_before, now) => !now.isFocused,
)
