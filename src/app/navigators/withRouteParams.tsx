import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'

/** A screen that takes what `read` finds in its route's parameters as its own properties. */
export const withRouteParams = <Props extends object>(
  Screen: ComponentType<Props>,
  read: (params: unknown) => Props,
) => {
  const RouteScreen = ({ route }: { readonly route: Route<string> }) => (
    <Screen {...read(route.params)} />
  )
  return RouteScreen
}
