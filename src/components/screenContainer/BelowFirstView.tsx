import { type PropsWithChildren, useDeferredValue } from 'react'

/** Draws what lies below a screen's first view right after it, so that the user sees that one sooner. */
export const BelowFirstView = ({ children }: PropsWithChildren) =>
  useDeferredValue(true, false) ? children : null
