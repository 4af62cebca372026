import { type PropsWithChildren, useLayoutEffect, useState } from 'react'
import type { AppStore } from './getStore'
import { startPersistence } from './persistence'

/** Draws nothing until the stored data is restored. */
export const PersistenceGate = ({ children, store }: PropsWithChildren<{ store: AppStore }>) => {
  const [isRestored, setRestored] = useState(false)
  // A layout effect starts this before the empty frame is painted.
  useLayoutEffect(() => {
    startPersistence(store).then(() => setRestored(true))
  }, [store])
  return isRestored ? children : null
}
