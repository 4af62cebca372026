import type { NavigationState, PartialState } from '@react-navigation/native'
import { isRecord, replaceAt } from '@/util/values'

/** Where the back button can lead: a screen, or what lies open over the app. */
export interface BackStop {
  /** Stays the same while it is open; it grows when a navigator inside is drawn at last. */
  readonly key: string
  /** The whole app as it stands there. What lies over the app has none. */
  readonly state?: NavigationState | undefined
}

type State = NavigationState | PartialState<NavigationState>

const isDrawn = (state: State | undefined): state is NavigationState => state?.stale === false

/** What is drawn leaves out the screens of a navigator that is still on its way; `kept` has them. */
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
  // Tabs lead back to the one that was open before.
  const last = history.at(-2)
  const tab = routes.findIndex(({ key }) => isRecord(last) && last.key === key)
  return tab < 0 ? undefined : { ...state, history: history.slice(0, -1), index: tab }
}

/** The screens that going back passes, from the first one to the one in view. */
export const stopsTo = (state: NavigationState): BackStop[] => {
  const before = stateBefore(state)
  return [...(before ? stopsTo(before) : []), { key: keyOf(state), state }]
}

export const isSameStop = (one: BackStop, other: BackStop | undefined) =>
  other !== undefined && (one.key.startsWith(other.key) || other.key.startsWith(one.key))

/** The very screen, of which an error view in its place has left only the beginning. */
export const isCovered = (screen: BackStop | undefined, entry: BackStop | undefined) =>
  screen !== undefined && screen.key !== entry?.key && Boolean(entry?.key.startsWith(screen.key))

/**
 * The stops that a browser should hold: those that its entries hold already, and the ones that are
 * missing after them. Its first entry is where the page was opened, which needn't be the first
 * screen; what lies below that one has no entry.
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
