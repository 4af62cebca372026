import { type PropsWithChildren, use, useLayoutEffect, useMemo } from 'react'
import { Provider, ReactReduxContext, type ReactReduxContextValue } from 'react-redux'

/** The store as a screen hears it: news that come out of view wait, and then count as one. */
const restingStore = ({ store, subscription }: ReactReduxContextValue) => {
  const waiting = new Set<() => void>()
  let isInView = true

  const subscribe = (listener: () => void) => {
    // Whatever is around the screen is told first, as it may hand it something else.
    const leave = subscription.addNestedSub(() => {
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
    store: { ...store, subscribe },
  }
}

interface Props {
  readonly isInView: boolean
}

/**
 * What is drawn inside follows the store only while it is in view. Back there, it has caught up
 * before the user sees it.
 */
export const StoreInView = ({ children, isInView }: PropsWithChildren<Props>) => {
  const around = use(ReactReduxContext)
  const resting = useMemo(() => around && restingStore(around), [around])
  useLayoutEffect(() => resting?.setInView(isInView), [isInView, resting])
  return resting ? <Provider store={resting.store}>{children}</Provider> : children
}
