import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'

/**
 * A screen that takes what `read` finds in its route's parameters as its own properties. It begins
 * anew when they change: a link may lead from one article or discussion to another.
 */
export const withRouteParams = <Props extends object>(
  Screen: ComponentType<Props>,
  read: (params: unknown) => Props,
) => {
  const RouteScreen = ({ route }: { readonly route: Route<string> }) => {
    const props = read(route.params)
    return <Screen {...props} key={JSON.stringify(props)} />
  }
  return RouteScreen
}
