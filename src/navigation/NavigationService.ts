import {
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native'
import { closeRoute } from './closeRoute'

export type NavigationContainer = NavigationContainerRef<ParamListBase>

interface Target {
  readonly name: string
  readonly params: object | undefined
}

let container: NavigationContainer | null = null
// Start-up may ask for a screen before there is a container; the last request waits for it.
let pending: Target | null = null

/** Navigates from anywhere: screens, links and pushes need no navigation object of their own. */
export const NavigationService = {
  navigate(name: string, params?: object) {
    if (container) container.navigate(name, params ?? {})
    else pending = { name, params }
  },
  push(name: string, params?: object) {
    container?.dispatch(StackActions.push(name, params))
  },
  replace(name: string, params?: object) {
    container?.dispatch(StackActions.replace(name, params))
  },
  pop(count: number) {
    container?.dispatch(StackActions.pop(count))
  },
  popToTop() {
    container?.dispatch(StackActions.popToTop())
  },
  /** With the name of a route, closes that one, even if others have opened above it. */
  goBack(source?: string) {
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
    NavigationService.navigate(name, params)
  },
  getCurrentRef: (): Partial<NavigationContainer> => container ?? {},
  getCurrentRoute: (): Partial<Route<string>> => container?.getCurrentRoute() ?? {},
  getRootState: (): Partial<NavigationState> => container?.getRootState() ?? {},
}
