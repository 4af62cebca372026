import { type PropsWithChildren, useLayoutEffect, useState } from 'react'
import type { AppStore } from './getStore'
import { startPersistence } from './persistence'

/** Draws nothing until the store holds what the last run stored. */
export const PersistenceGate = ({ children, store }: PropsWithChildren<{ store: AppStore }>) => {
  const [isRestored, setRestored] = useState(false)
  // Nobody needs to see the empty frame first.
  useLayoutEffect(() => {
    startPersistence(store).then(() => setRestored(true))
  }, [store])
  return isRestored ? children : null
}
