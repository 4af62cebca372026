import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { type Found, type Params, readParams } from './params'
import { findRow, type ScreenRows } from './screens'

export type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

/** The properties that a screen gets from its route. */
export type ParamsOf<Key extends keyof ScreenRows> = ScreenRows[Key] extends {
  readonly params: infer Read extends Params
}
  ? Found<Read>
  : object

/** Screens by route name. */
export type ScreensOf<Key extends keyof ScreenRows> = {
  readonly [Name in Key]: ComponentType<ParamsOf<Name>>
}

/** Checks a route's parameters, since they can come from a browser's address. */
export const paramsOf = <Key extends keyof ScreenRows>(name: Key, sent: unknown) =>
  readParams(findRow(name)?.params ?? {}, sent) as ParamsOf<Key>

const openedBy = <Key extends keyof ScreenRows>(
  name: Key,
  Screen: ComponentType<ParamsOf<Key>>,
): RouteScreen => {
  const isNew = findRow(name)?.restarts === true
  return ({ route }) => {
    const params = paramsOf(name, route.params)
    return <Screen {...params} key={isNew ? JSON.stringify(params) : undefined} />
  }
}

/** Gives each screen the parameters of its route as properties. */
export const withRouteParams = <Key extends keyof ScreenRows>(screens: ScreensOf<Key>) => {
  // Object.keys loses the type of the names.
  const names = Object.keys(screens) as Key[]
  const opened = names.map((name) => [name, openedBy(name, screens[name])])
  return Object.fromEntries(opened) as Readonly<Record<Key, RouteScreen>>
}

/** Wraps a screen: `shape` turns the route's parameters into its properties. */
export const shapedBy = <Sent extends object, Props extends object>(
  shape: (params: Sent) => Props,
  Screen: ComponentType<Props>,
) => {
  const ShapedScreen = (params: Sent) => <Screen {...shape(params)} />
  return ShapedScreen
}
