import {
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native'
import { closeRoute } from './closeRoute'
import type { Jump, RouteName } from './jumps'

export type NavigationContainer = NavigationContainerRef<ParamListBase>

interface Target {
  readonly name: string
  readonly params: object | undefined
}

let container: NavigationContainer | null = null
// Start-up can navigate before the container is ready. The last such navigation is kept here.
let pending: Target | null = null

const open = (name: string, params?: object) => {
  if (container) container.navigate(name, params ?? {})
  else pending = { name, params }
}
const navigate: Jump = open
const push: Jump = (name: string, params?: object) => {
  container?.dispatch(StackActions.push(name, params))
}
const popTo: Jump = (name: string, params?: object) => {
  container?.dispatch(StackActions.popTo(name, params))
}
const replace: Jump = (name: string, params?: object) => {
  container?.dispatch(StackActions.replace(name, params))
}

/** Navigates from anywhere, without a `navigation` object. For parameters, see `SCREENS`. */
export const NavigationService = {
  navigate,
  /** Goes back to a step of the same flow. If that isn't open, it replaces the current one. */
  popTo,
  push,
  replace,
  pop(count: number) {
    container?.dispatch(StackActions.pop(count))
  },
  popToTop() {
    container?.dispatch(StackActions.popToTop())
  },
  /** With `source`, closes that route, even if others have opened above it. */
  goBack(source?: RouteName) {
    const state = container?.getRootState()
    const close = source && state && closeRoute(state, source)
    if (close) container?.dispatch(close)
    else if (!source && container?.canGoBack()) container.goBack()
  },
  reset({ index, routes }: Pick<NavigationState, 'index' | 'routes'>) {
    container?.dispatch((state) => ({ type: 'RESET', payload: { ...state, index, routes } }))
  },
  setTopLevelNavigator(reference: NavigationContainer | null) {
    container = reference
    if (!container || !pending) return
    const { name, params } = pending
    pending = null
    open(name, params)
  },
  getCurrentRef: (): Partial<NavigationContainer> => container ?? {},
  getCurrentRoute: (): Partial<Route<string>> =>
    (container?.isReady() && container.getCurrentRoute()) || {},
  getRootState: (): Partial<NavigationState> => container?.getRootState() ?? {},
}
