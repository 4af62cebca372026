import type { NavigationState, PartialState, Route } from '@react-navigation/native'
import { NavigationService } from './NavigationService'

type State = Partial<NavigationState> | PartialState<NavigationState>

const routesIn = ({ index = 0, routes }: State): readonly Partial<Route<string>>[] => {
  const route = routes?.[index]
  return route ? [route, ...routesIn(route.state ?? {})] : []
}

/** The navigators in view and the screen inside them, the outermost first. */
export const routesInView = () => routesIn(NavigationService.getRootState())

/**
 * For a request whose answer opens another screen: call this before the request. The returned
 * function tells whether the user is still on the same screen.
 */
export const rememberPlace = () => {
  const { key } = NavigationService.getCurrentRoute()
  return () => !key || routesInView().some((route) => route.key === key)
}
