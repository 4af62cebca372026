import type { NavigationAction, NavigationState } from '@react-navigation/native'

interface Step {
  /** The navigator, and the place of its route on the way. */
  readonly state: NavigationState
  readonly index: number
}

/** The way from the root to the uppermost route of that name. */
const stepsTo = (state: NavigationState, name: string): Step[] | undefined => {
  for (let index = state.routes.length - 1; index >= 0; index--) {
    const route = state.routes[index]
    const inner = route?.state?.stale === false ? stepsTo(route.state, name) : undefined
    if (inner || route?.name === name) return [{ state, index }, ...(inner ?? [])]
  }
  return undefined
}

/**
 * Closes that route alone, with whatever it holds: what has opened above it since stays. The first
 * screen of a flow takes the flow along.
 */
export const closeRoute = (root: NavigationState, name: string): NavigationAction | undefined => {
  const last = stepsTo(root, name)?.findLast(
    ({ index, state }) => state.type === 'stack' && index > 0,
  )
  const source = last?.state.routes[last.index]?.key
  return last && source ? { type: 'GO_BACK', source, target: last.state.key } : undefined
}
