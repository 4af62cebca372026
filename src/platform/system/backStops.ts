import type { NavigationState, PartialState } from '@react-navigation/native'
import { isRecord, replaceAt } from '@/util/values'

/** A step of the browser's back button: a screen, or a layer over the app. */
export interface BackStop {
  /** Identifies the stop. A screen's key gets longer when a nested navigator is drawn. */
  readonly key: string
  /** The app's navigation state at this screen. Missing for layers. */
  readonly state?: NavigationState | undefined
}

type State = NavigationState | PartialState<NavigationState>

const isDrawn = (state: State | undefined): state is NavigationState => state?.stale === false

/** Takes the screens of navigators that aren't drawn yet from `kept`. */
export const withUndrawn = (drawn: NavigationState, kept: State | undefined): NavigationState => ({
  ...drawn,
  routes: drawn.routes.map((route, place) => {
    const { name, state } = kept?.routes[place] ?? {}
    if (name !== route.name || !state) return route
    return { ...route, state: isDrawn(route.state) ? withUndrawn(route.state, state) : state }
  }),
})

const keyOf = ({ index, routes }: NavigationState): string => {
  const route = routes[index]
  return `${route?.key}/${isDrawn(route?.state) ? keyOf(route.state) : ''}`
}

const stateBefore = (state: NavigationState): NavigationState | undefined => {
  const { history, index, routes } = state
  const route = routes[index]
  const inner = isDrawn(route?.state) && stateBefore(route.state)
  if (route && inner) {
    return { ...state, routes: replaceAt(routes, index, { ...route, state: inner }) }
  }
  if (!history) {
    return index > 0 ? { ...state, index: index - 1, routes: routes.slice(0, index) } : undefined
  }
  // In tabs, going back opens the previous tab.
  const last = history.at(-2)
  const tab = routes.findIndex(({ key }) => isRecord(last) && last.key === key)
  return tab < 0 ? undefined : { ...state, history: history.slice(0, -1), index: tab }
}

/** All screens that the back button passes, from the first to the current one. */
export const stopsTo = (state: NavigationState): BackStop[] => {
  const before = stateBefore(state)
  return [...(before ? stopsTo(before) : []), { key: keyOf(state), state }]
}

export const isSameStop = (one: BackStop, other: BackStop | undefined) =>
  other !== undefined && (one.key.startsWith(other.key) || other.key.startsWith(one.key))

/** Whether `screen` is the entry's screen, with an error view in place of a nested navigator. */
export const isCovered = (screen: BackStop | undefined, entry: BackStop | undefined) =>
  screen !== undefined && screen.key !== entry?.key && Boolean(entry?.key.startsWith(screen.key))

/**
 * Compares the browser's entries with the app's screens and layers. `held` are the entries to keep,
 * `missing` those to add. Screens below that of the first entry have no entries.
 */
export const compareStops = (
  entries: readonly BackStop[],
  screens: readonly BackStop[],
  layers: readonly BackStop[],
) => {
  const first = screens.findLastIndex((screen) => isSameStop(screen, entries[0]))
  const stops = [...screens.slice(first), ...layers]
  const change = stops.findIndex((stop, index) => !isSameStop(stop, entries[index]))
  const count = change < 0 ? stops.length : change
  return { held: stops.slice(0, count), missing: stops.slice(count) }
}
