import { type PropsWithChildren, useDeferredValue } from 'react'

/** Draws its children after the rest of the screen, so that the visible part appears sooner. */
export const BelowFirstView = ({ children }: PropsWithChildren) =>
  useDeferredValue(true, false) ? children : null
