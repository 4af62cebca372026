import { type PropsWithChildren, use, useLayoutEffect, useMemo } from 'react'
import { Provider, ReactReduxContext, type ReactReduxContextValue } from 'react-redux'

/** The store as a screen hears it: news that come out of view wait, and then count as one. */
const restingStore = ({ store, subscription }: ReactReduxContextValue) => {
  const listeners = new Set<() => void>()
  let isInView = true
  let hasNews = false

  const tell = () => {
    hasNews = !isInView
    if (isInView) for (const listener of listeners) listener()
  }
  const subscribe = (listener: () => void) => {
    // Whatever is around the screen is told first, as it may hand it something else.
    const leave = subscription.addNestedSub(tell)
    listeners.add(listener)
    return () => {
      leave()
      listeners.delete(listener)
    }
  }
  return {
    setInView: (isShown: boolean) => {
      isInView = isShown
      if (hasNews) tell()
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
