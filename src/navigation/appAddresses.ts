import type {
  InitialState,
  LinkingOptions,
  NavigationState,
  ParamListBase,
  PartialState,
} from '@react-navigation/native'
import { addressQuery, readAddressQuery } from '@/platform/system/addressQuery'
import { isRecord } from '@/util/values'
import { NAVIGATORS, TABS } from './navigators'
import { firstScreenIn, SCREENS } from './screens'

type Params = Readonly<Record<string, unknown>>
type State = PartialState<NavigationState>
type Place = State['routes'][number]

interface Step {
  readonly name: string
  readonly params: Params
}

const { APP, MAIN } = NAVIGATORS
const HOME = SCREENS.HOME.KEY
const NAVIGATOR_NAMES: readonly string[] = Object.values(NAVIGATORS)

const paramsOf = (value: unknown): Params => (isRecord(value) ? value : {})

/** The routes from the root to the one in view. A navigator yet to be drawn names its screen. */
const stepsTo = (state: InitialState): Step[] => {
  const route = state.routes[state.index ?? state.routes.length - 1]
  if (!route) return []
  const { name } = route
  const params = paramsOf(route.params)
  if (route.state) return [{ name, params }, ...stepsTo(route.state)]
  if (typeof params.screen !== 'string') return [{ name, params }]
  const target = { name: params.screen, params: paramsOf(params.params) }
  return [{ name, params }, ...stepsTo({ routes: [target] })]
}

const isNavigator = (name = '') => name.endsWith('-navigator')
const wordOf = (name: string) => name.replace(/-navigator$/, '')

/** By the tabs' words. Everywhere else the first screen bears its navigator's name. */
const FIRST_SCREENS = new Map<string, string>(TABS.map((tab) => [wordOf(tab), firstScreenIn(tab)]))
const firstScreenOf = (word = '') => FIRST_SCREENS.get(word) ?? word

/** Home and the tabs need no closing slash to be known as places with screens of their own. */
const isWellKnown = ([word = '', ...inner]: readonly string[]) =>
  inner.length === 0 && (word === HOME || FIRST_SCREENS.has(word))

/** What holds the whole app goes without saying: its screens lie below home or below their tab. */
const shownNames = (names: readonly string[]) => {
  if (names[0] !== MAIN) return names
  return names[1] === APP ? names.slice(2) : [HOME, ...names.slice(1)]
}

/**
 * "/home", "/team/waivers", "/settings/", "/compare-players?playerId=7". A navigator and its first
 * screen are said once, by one name; a closing slash tells them from a lone screen.
 */
const addressOf = (state: InitialState): string => {
  const steps = stepsTo(state)
  const names = shownNames(steps.map(({ name }) => name))
  const words = names.map(wordOf)
  const isFirstScreen = words.length > 1 && words.at(-1) === firstScreenOf(words.at(-2))
  if (isFirstScreen) words.pop()
  const isFlow = (isFirstScreen || isNavigator(names.at(-1))) && !isWellKnown(words)
  return `/${words.join('/')}${isFlow ? '/' : ''}${addressQuery(steps.at(-1)?.params ?? {})}`
}

/** The screens of one navigator: its first one stays below, so that back leads there. */
const screensOf = (word: string, inner: readonly string[], isFlow: boolean, params: Params) => {
  const name = firstScreenOf(word)
  const routes: Place[] = inner.length
    ? [{ name }, placeOf(inner, isFlow, params)]
    : [{ name, params }]
  // Tabs would open on the first.
  return { index: routes.length - 1, routes }
}

const placeOf = (
  [word = '', ...inner]: readonly string[],
  isFlow: boolean,
  params: Params,
): Place =>
  inner.length || isFlow
    ? { name: `${word}-navigator`, state: screensOf(word, inner, isFlow, params) }
    : { name: word, params }

/** Home lies below whatever an address opens. Names that a navigator doesn't know, it leaves out. */
const stateOf = (address: string): State | undefined => {
  const [path = '', query = ''] = address.split('?')
  const words = path.split('/').filter(Boolean)
  const [first = '', ...inner] = words
  if (!first) return undefined
  const params = readAddressQuery(query)
  // Who types an address leaves out its closing slash.
  const isTypedFlow = inner.length === 0 && NAVIGATOR_NAMES.includes(`${first}-navigator`)
  const isFlow = path.endsWith('/') || isWellKnown(words) || isTypedFlow
  if (first === HOME) {
    return { routes: [{ name: MAIN, state: screensOf(HOME, inner, isFlow, params) }] }
  }
  const place = placeOf(words, isFlow, params)
  if (!FIRST_SCREENS.has(first)) return { routes: [{ name: MAIN }, place] }
  const main: State = { routes: [{ name: HOME }, { name: APP, state: { routes: [place] } }] }
  return { routes: [{ name: MAIN, state: main }] }
}

/**
 * How the app's places are written in a browser's address bar. What `isLink` knows is no place of
 * its own: the app's links open it.
 */
export const appAddresses = (
  isLink: (address: string) => boolean = () => false,
): LinkingOptions<ParamListBase> => ({
  getPathFromState: addressOf,
  getStateFromPath: (address) => (isLink(address) ? undefined : stateOf(address)),
  prefixes: [],
})
