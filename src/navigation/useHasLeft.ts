import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { startTransition, useContext, useEffect, useState } from 'react'

type State = NavigationState | PartialState<NavigationState>

const holds = ({ routes }: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state && holds(route.state, key)))

/**
 * Tells a screen that another one covers it, once that one has been drawn. A screen that closes is
 * never told, since it disappears anyway.
 */
export const useHasLeft = (isInView: boolean) => {
  const container = useContext(NavigationContainerRefContext)
  const route = useContext(NavigationRouteContext)
  const [hasLeft, setLeft] = useState(!isInView)
  if (isInView && hasLeft) setLeft(false)
  useEffect(() => {
    if (isInView) return
    const open = container?.getRootState()
    const isClosing = open && route && !holds(open, route.key)
    if (!isClosing) startTransition(() => setLeft(true))
  }, [container, isInView, route])
  return hasLeft
}
