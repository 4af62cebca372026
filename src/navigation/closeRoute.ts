import type { NavigationAction, NavigationState } from '@react-navigation/native'

interface Step {
  /** A navigator's state. Its route at `index` is the wanted one, or holds it. */
  readonly state: NavigationState
  readonly index: number
}

/** The steps from the root to the topmost route with this name. */
const stepsTo = (state: NavigationState, name: string): Step[] | undefined => {
  for (let index = state.routes.length - 1; index >= 0; index--) {
    const route = state.routes[index]
    const inner = route?.state?.stale === false ? stepsTo(route.state, name) : undefined
    if (inner || route?.name === name) return [{ state, index }, ...(inner ?? [])]
  }
  return undefined
}

/**
 * Returns the action that closes a route and the screens inside it. Routes that opened above it
 * stay. For the first screen of a flow, the action closes the flow.
 */
export const closeRoute = (root: NavigationState, name: string): NavigationAction | undefined => {
  const last = stepsTo(root, name)?.findLast(
    ({ index, state }) => state.type === 'stack' && index > 0,
  )
  const source = last?.state.routes[last.index]?.key
  return last && source ? { type: 'GO_BACK', source, target: last.state.key } : undefined
}
