import {
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native'
import {
  type BackStop,
  compareStops,
  isCovered,
  isSameStop,
  stopsTo,
  withUndrawn,
} from './backStops'

type App = NavigationContainerRef<ParamListBase>
type Addresses = LinkingOptions<ParamListBase>

interface Entry extends BackStop {
  /** Stands in the browser's entry, too. */
  readonly id: string
  /** The browser's own name for the entry, where it has names. */
  readonly slot: string | undefined
}

/** What lies open over the app: a player, a list, a dialog. */
interface Layer {
  readonly key: string
  /** Missing where only an answer closes it. */
  readonly close: (() => void) | undefined
}

/** Within that time, in milliseconds, a browser has gone back to another entry. */
const LONGEST_WAY = 3000

/** What the browser's entries are, since the page was opened. */
let entries: readonly Entry[] = []
let layers: readonly Layer[] = []
let app: App | undefined
let addresses: Addresses = { prefixes: [] }
/** Set while the browser is on its way to another entry. */
let arrival: ReturnType<typeof setTimeout> | undefined
let isDue = false
let lastId = 0

// An entry from before the page was loaded anew is unknown.
const newId = () => `${performance.timeOrigin} ${++lastId}`

const shownSlot = () => window.navigation?.currentEntry?.key

const shownEntry = () =>
  entries.findIndex(({ id, slot }) =>
    slot ? slot === shownSlot() : id === window.history.state?.id,
  )

const screensOf = (container: App | undefined) => {
  const state = container?.getRootState()
  return state ? stopsTo(withUndrawn(state, container?.getState())) : []
}

/** The app's state at the address of the page. */
export const stateInAddress = ({ config, getStateFromPath: read = getStateFromPath }: Addresses) =>
  read(window.location.pathname + window.location.search, config)

const addressOf = ({ state }: BackStop) =>
  state && (addresses.getPathFromState ?? getPathFromState)(state, addresses.config)

const write = (method: 'pushState' | 'replaceState', stop: BackStop, screen: BackStop): Entry => {
  const id = newId()
  window.history[method]({ id }, '', addressOf(stop) ?? addressOf(screen))
  return { ...stop, id, slot: shownSlot() }
}

/**
 * When the page was loaded anew, the browser still holds the entries of the screens below, and of
 * the one in view, if something lay over it.
 */
const recallEntries = (screens: readonly BackStop[]) => {
  const held = (window.navigation?.entries() ?? []).filter(({ sameDocument }) => sameDocument)
  for (;;) {
    const [first] = entries
    const { key = '', url } = held[held.findIndex(({ key }) => key === first?.slot) - 1] ?? {}
    const last = screens.findLastIndex((screen) => isSameStop(screen, first))
    const recalled = screens
      .slice(Math.max(0, last - 1), last + 1)
      .find((screen) => url === window.location.origin + addressOf(screen))
    if (!recalled) return
    entries = [{ ...recalled, id: '', slot: key }, ...entries]
  }
}

const arrive = () => {
  clearTimeout(arrival)
  arrival = undefined
  settleSoon()
}

const awaitArrival = () => {
  clearTimeout(arrival)
  arrival = setTimeout(arrive, LONGEST_WAY)
}

const goTo = (place: number) => {
  awaitArrival()
  const slot = entries[place]?.slot
  // Pages in frames have entries between these, which counted steps would end on.
  if (slot) window.navigation.traverseTo(slot).finished?.catch(arrive)
  else window.history.go(place - shownEntry())
}

/** Makes the browser's entries those that its back button should lead through. */
const settle = () => {
  isDue = false
  const screens = screensOf(app)
  const inView = screens.at(-1)
  if (arrival || !inView) return
  if (shownEntry() < 0) entries = [write('replaceState', inView, inView)]
  recallEntries(screens)
  const position = shownEntry()
  // Whoever tries again finds his screens where they were.
  if (isCovered(inView, entries[position])) return
  const { held, missing } = compareStops(entries.slice(0, position + 1), screens, layers)
  const isReplaced = missing.length > 0 && position === held.length
  const place = isReplaced ? position : Math.max(0, held.length - 1)
  if (place < position) return goTo(place)

  const stops = [...held, ...missing]
  const below = entries.slice(0, place).map((entry, index) => ({ ...entry, ...stops[index] }))
  const written = stops
    .slice(place)
    .map((stop, index) => write(index ? 'pushState' : 'replaceState', stop, inView))
  const ahead = written.length > 1 ? [] : entries.slice(place + 1)
  // A browser forgets the oldest ones.
  entries = [...below, ...written, ...ahead].slice(-window.history.length)
}

/** Once for all that changes at one press. */
const settleSoon = () => {
  if (isDue) return
  isDue = true
  queueMicrotask(settle)
}

const goBack = () => {
  const layer = layers.at(-1)
  if (!layer) return app?.goBack()
  if (!layer.close) return
  layers = layers.slice(0, -1)
  layer.close()
}

/** Where the user has gone by the browser's buttons, the app goes too. */
const followBrowser = () => {
  if (arrival) return arrive()
  const entry = entries[shownEntry()]
  const screens = screensOf(app)
  const stops = isCovered(screens.at(-1), entry) ? [] : [...screens, ...layers]
  const stop = stops.findLastIndex((open) => isSameStop(open, entry))
  if (!entry) {
    entries = []
    app?.resetRoot(stateInAddress(addresses))
  } else if (stop >= 0) {
    for (let step = stop + 1; step < stops.length; step++) goBack()
  } else if (entry.state) {
    app?.resetRoot(entry.state)
  }
  settleSoon()
}

/** Leads the browser's back and forward buttons through the screens of the app. */
export const followApp = (container: App, used: Addresses) => {
  app = container
  addresses = used
  settleSoon()
  const stopFollowing = container.addListener('state', settleSoon)
  window.addEventListener('popstate', followBrowser)
  // Going back would keep the user on the page that he is about to leave or load anew.
  window.addEventListener('beforeunload', awaitArrival)
  return () => {
    stopFollowing()
    window.removeEventListener('popstate', followBrowser)
    window.removeEventListener('beforeunload', awaitArrival)
  }
}

/**
 * Lets the browser's back button close what lies over the app; returns how to stop that. Without a
 * way to close it, the button does nothing.
 */
export const closeOnBack = (close?: () => void) => {
  const layer = { close, key: `${newId()}/` }
  layers = [...layers, layer]
  settleSoon()
  return () => {
    layers = layers.filter((open) => open !== layer)
    settleSoon()
  }
}
