import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { type Found, type Params, readParams } from './params'
import { findRow, type ScreenRows } from './screens'

/** What a navigator draws for a route. */
export type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

/** What a screen is handed by its route, as its row in the table reads it. */
export type ParamsOf<Key extends keyof ScreenRows> = ScreenRows[Key] extends {
  readonly params: infer Read extends Params
}
  ? Found<Read>
  : object

/** Screens by route name. */
export type ScreensOf<Key extends keyof ScreenRows> = {
  readonly [Name in Key]: ComponentType<ParamsOf<Name>>
}

/** The parameters of a route, as its row reads them: they may come from a browser's address. */
export const paramsOf = <Key extends keyof ScreenRows>(name: Key, sent: unknown) =>
  readParams(findRow(name)?.params ?? {}, sent) as ParamsOf<Key>

const openedBy = <Key extends keyof ScreenRows>(
  name: Key,
  Screen: ComponentType<ParamsOf<Key>>,
): RouteScreen => {
  const isNew = findRow(name)?.anew === true
  return ({ route }) => {
    const params = paramsOf(name, route.params)
    return <Screen {...params} key={isNew ? JSON.stringify(params) : undefined} />
  }
}

/** The screens as their routes open them: each gets the parameters of its row as properties. */
export const withRouteParams = <Key extends keyof ScreenRows>(screens: ScreensOf<Key>) => {
  // Objects forget the names of their members.
  const names = Object.keys(screens) as Key[]
  const opened = names.map((name) => [name, openedBy(name, screens[name])])
  return Object.fromEntries(opened) as Readonly<Record<Key, RouteScreen>>
}

/** A screen whose properties follow from the parameters of its route. */
export const shapedBy = <Sent extends object, Props extends object>(
  shape: (params: Sent) => Props,
  Screen: ComponentType<Props>,
) => {
  const ShapedScreen = (params: Sent) => <Screen {...shape(params)} />
  return ShapedScreen
}
