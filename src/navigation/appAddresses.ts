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
import { findRow, findScreen, firstScreenIn, SCREENS } from './screens'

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

/** The routes from the root to the one in view, even if its navigator isn't drawn yet. */
export const stepsTo = (state: InitialState): Step[] => {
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

/** Tab → its first screen. */
const FIRST_SCREENS = new Map<string, string>(TABS.map((tab) => [wordOf(tab), firstScreenIn(tab)]))

/** In most other navigators, the first screen has the navigator's name. */
const firstScreenOf = (word = '') =>
  word === wordOf(NAVIGATORS.MVPD) ? SCREENS.MVPD_LANDING.KEY : (FIRST_SCREENS.get(word) ?? word)

/** Whether this is the address of home or a tab, which needs no closing slash. */
const isWellKnown = ([word = '', ...inner]: readonly string[]) =>
  inner.length === 0 && (word === HOME || FIRST_SCREENS.has(word))

/** Leaves out the main navigators: addresses of their screens begin with "home" or the tab. */
const shownNames = (names: readonly string[]) => {
  if (names[0] !== MAIN) return names
  return names[1] === APP ? names.slice(2) : [HOME, ...names.slice(1)]
}

/**
 * Returns an address such as "/home", "/team/waivers", "/settings/" or
 * "/compare-players?playerId=7". A closing slash stands for a navigator at its first screen.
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

/** The first screen of a navigator, below another one, so that the back button goes there. */
const screenBelow = (word: string, above = '', params: Params): Place[] => {
  const name = firstScreenOf(word)
  if (findScreen(above)?.canBeginFlow || above === name) return []
  // The steps of a flow share parameters, such as the team to trade with.
  const known: Params = findRow(name)?.params ?? {}
  const shared = Object.entries(params).filter(([param]) => param in known)
  return [{ name, params: Object.fromEntries(shared) }]
}

const screensOf = (word: string, inner: readonly string[], isFlow: boolean, params: Params) => {
  const routes: Place[] = inner.length
    ? [...screenBelow(word, inner[0], params), placeOf(inner, isFlow, params)]
    : [{ name: firstScreenOf(word), params }]
  // Without `index`, a navigator with tabs would open its first tab.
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

/** The state for an address, with home below it. Navigators ignore names that they don't know. */
const stateOf = (address: string): State | undefined => {
  const [path = '', query = ''] = address.split('?')
  const words = path.split('/').filter(Boolean)
  const [first = '', ...inner] = words
  if (!first) return undefined
  const params = readAddressQuery(query)
  // Typed addresses usually lack the closing slash.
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
 * Converts routes to browser addresses and back. Addresses that `isLink` accepts are deep links,
 * which `src/app/deepLinks` opens.
 */
export const appAddresses = (
  isLink: (address: string) => boolean = () => false,
): LinkingOptions<ParamListBase> => ({
  getPathFromState: addressOf,
  getStateFromPath: (address) => (isLink(address) ? undefined : stateOf(address)),
  prefixes: [],
})
