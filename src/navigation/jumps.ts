import type { NAVIGATORS, Navigator, Tab } from './navigators'
import type { Handed, Params } from './params'
import type { ScreenIn, ScreenRows } from './screens'

/** A screen or navigator that can be opened. */
export type RouteName = keyof ScreenRows | Navigator

/** Opens a route. Screens take the parameters of their rows in `SCREENS`. */
export type Jump = <Name extends RouteName>(name: Name, ...args: ArgsOf<Name>) => void

/** A route that opens without parameters. */
export type PlainRoute = {
  [Name in RouteName]: [] extends ArgsOf<Name> ? Name : never
}[RouteName]

/** The arguments after a route's name; optional if the route needs no parameters. */
type ArgsOf<Name extends RouteName> = Name extends keyof ScreenRows
  ? ArgsOfScreen<ScreenRows[Name]>
  : Name extends Navigator
    ? [] extends ArgsOf<RouteIn<Name>>
      ? [to?: Inside<Name>]
      : [to: Inside<Name>]
    : never

type ArgsOfScreen<Row> = Row extends { readonly params: infer Read extends Params }
  ? Partial<Handed<Read>> extends Handed<Read>
    ? [params?: Handed<Read>]
    : [params: Handed<Read>]
  : [params?: Readonly<Record<string, never>>]

type RouteIn<Holder extends Navigator> = Holder extends typeof NAVIGATORS.APP
  ? Tab
  : ScreenIn<Holder> | (Holder extends typeof NAVIGATORS.MAIN ? typeof NAVIGATORS.APP : never)

type Inside<Holder extends Navigator> = Target<RouteIn<Holder>> | Routes

/** A route inside a navigator. */
export type Target<Name extends RouteName> = Name extends RouteName
  ? {
      readonly screen: Name
      /** `false` opens it above the navigator's first screen. */
      readonly initial?: boolean
      readonly pop?: boolean
    } & (ArgsOf<Name> extends readonly [infer To]
      ? { readonly params: To }
      : { readonly params?: ArgsOf<Name>[0] })
  : never

/** Replaces all routes of a navigator. */
interface Routes {
  readonly state: {
    readonly index: number
    readonly routes: readonly { readonly name: string; readonly params?: object | undefined }[]
  }
}
