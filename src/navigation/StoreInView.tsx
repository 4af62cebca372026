import { type PropsWithChildren, use, useLayoutEffect, useMemo } from 'react'
import { ReactReduxContext, type ReactReduxContextValue } from 'react-redux'

/** The store for one screen. Changes reach its components once the screen is in view. */
const restingStore = (around: ReactReduxContextValue) => {
  const waiting = new Set<() => void>()
  let isInView = true

  // Components around the screen are notified first, since they may change its props.
  const addNestedSub = (listener: () => void) => {
    const leave = around.subscription.addNestedSub(() => {
      if (isInView) listener()
      else waiting.add(listener)
    })
    return () => {
      leave()
      waiting.delete(listener)
    }
  }
  return {
    setInView: (isShown: boolean) => {
      isInView = isShown
      if (!isShown) return
      const late = [...waiting]
      waiting.clear()
      for (const listener of late) listener()
    },
    value: { ...around, subscription: { ...around.subscription, addNestedSub } },
  }
}

interface Props {
  readonly isInView: boolean
}

/**
 * `children` follow the store only while they are in view. When they come back, they update before
 * the user sees them.
 */
export const StoreInView = ({ children, isInView }: PropsWithChildren<Props>) => {
  const around = use(ReactReduxContext)
  const resting = useMemo(() => around && restingStore(around), [around])
  useLayoutEffect(() => resting?.setInView(isInView), [isInView, resting])
  return resting ? (
    <ReactReduxContext value={resting.value}>{children}</ReactReduxContext>
  ) : (
    children
  )
}
