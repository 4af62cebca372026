import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'

/** What a navigator draws for a route. */
export type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

interface Options {
  /** Other parameters begin the screen anew, instead of reaching it where it stands. */
  readonly anew?: boolean
}

/** A screen that takes what `read` finds in its route's parameters as its own properties. */
export const withRouteParams = <Props extends object>(
  Screen: ComponentType<Props>,
  read: (params: unknown) => Props,
  { anew = false }: Options = {},
) => {
  const ScreenOfRoute = ({ route }: { readonly route: Route<string> }) => {
    const props = read(route.params)
    return <Screen {...props} key={anew ? JSON.stringify(props) : undefined} />
  }
  return ScreenOfRoute
}
