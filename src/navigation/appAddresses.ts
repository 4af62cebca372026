import type {
  InitialState,
  LinkingOptions,
  NavigationState,
  ParamListBase,
  PartialState,
} from '@react-navigation/native'
import { addressQuery, readAddressQuery } from '@/platform/system/addressQuery'
import { doesExist, isRecord } from '@/util/values'
import { NAVIGATORS, TABS } from './navigators'
import { findRow, findScreen, firstScreenIn, needsLeague, SCREENS } from './screens'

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

const pickKnown = (name: string, params: Params): Params => {
  const known: Params = findRow(name)?.params ?? {}
  return Object.fromEntries(Object.entries(params).filter(([param]) => param in known))
}

/**
 * The parameters of the screen in view and of the draft room around it. Screens that show the
 * selected league get its id, too, in place of the one that they were opened with.
 */
const shownParams = (steps: readonly Step[], leagueId?: number): Params => {
  const { name = '' } = steps.at(-1) ?? {}
  const shown = Object.assign({}, ...steps.map((step) => findRow(step.name) && step.params))
  const hasOwn = paramsOf(findRow(name)?.params).leagueId
  const showsSelected = !hasOwn && steps.some((step) => needsLeague(step.name))
  return leagueId && showsSelected ? { ...shown, leagueId } : shown
}

/**
 * Returns an address such as "/home", "/team/waivers?leagueId=5", "/settings/" or
 * "/article?title=News". A closing slash stands for a navigator at its first screen.
 */
const addressOf = (state: InitialState, leagueId?: number): string => {
  const steps = stepsTo(state)
  const names = shownNames(steps.map(({ name }) => name))
  const words = names.map(wordOf)
  const isFirstScreen = words.length > 1 && words.at(-1) === firstScreenOf(words.at(-2))
  if (isFirstScreen) words.pop()
  const isFlow = (isFirstScreen || isNavigator(names.at(-1))) && !isWellKnown(words)
  return `/${words.join('/')}${isFlow ? '/' : ''}${addressQuery(shownParams(steps, leagueId))}`
}

/** The first screen of a navigator, below another one, so that the back button goes there. */
const screenBelow = (word: string, above = '', params: Params): Place[] => {
  const name = firstScreenOf(word)
  if (findScreen(above)?.canBeginFlow || above === name) return []
  // The steps of a flow share parameters, such as the team to trade with.
  return [{ name, params: pickKnown(name, params) }]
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
): Place => {
  if (!inner.length && !isFlow) return { name: word, params }
  const name = `${word}-navigator`
  const state = screensOf(word, inner, isFlow, params)
  return findRow(name) ? { name, params: pickKnown(name, params), state } : { name, state }
}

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
 * Adds the screen of an address to the screens that the browser's history has below it. Tabs aren't
 * above each other: the navigators `APP` and `DRAFT_CLIENT` get only the latest one.
 */
const stacked = (below: State, above: State, holder = ''): State => {
  const route = above.routes.at(-1)
  if (!route) return below
  const { name } = route
  const place = below.routes.findLastIndex((held) => held.name === name)
  const open = place === below.routes.length - 1 ? below.routes[place]?.state : undefined
  const state = open && route.state && stacked(open, route.state, name)
  const isReplaced = state || (place >= 0 && (name === MAIN || name === APP))
  const kept = isReplaced ? below.routes.slice(0, place) : below.routes
  const isTab = holder === APP || holder === NAVIGATORS.DRAFT_CLIENT
  const routes = [...(isTab ? [] : kept), state ? { ...route, state } : route]
  return { index: routes.length - 1, routes }
}

export interface Addresses extends LinkingOptions<ParamListBase> {
  /** The state for the last of these addresses. Going back leads to the others. */
  readonly stateOfAll: (addresses: readonly string[]) => State | undefined
}

interface Surroundings {
  /** Whether an address is a deep link, which `src/app/deepLinks` opens. */
  readonly isLink?: (address: string) => boolean
  /** The id of the selected league, which most addresses name. As a number, it needs no quotes there. */
  readonly leagueId?: number
}

/** Converts routes to browser addresses and back. */
export const appAddresses = ({ isLink, leagueId }: Surroundings = {}): Addresses => {
  const read = (address: string) => (isLink?.(address) ? undefined : stateOf(address))
  return {
    getPathFromState: (state) => addressOf(state, leagueId),
    getStateFromPath: read,
    prefixes: [],
    stateOfAll: (addresses) => {
      const last = addresses.at(-1) ?? ''
      // A list or a dialog over a screen has the screen's address.
      const before = addresses.filter((address, place) => address !== addresses[place + 1])
      const states = before.map(read).filter(doesExist)
      return read(last) && states.reduce((below, above) => stacked(below, above))
    },
  }
}
