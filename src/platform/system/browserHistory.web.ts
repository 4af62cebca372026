import {
  getPathFromState,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native'
import type { Addresses } from '@/navigation/appAddresses'
import {
  type BackStop,
  compareStops,
  isCovered,
  isSameStop,
  stopsTo,
  withUndrawn,
} from './backStops'
import { noteViewChange } from './viewChanges'

type App = NavigationContainerRef<ParamListBase>

interface Entry extends BackStop {
  /** Also stored in the browser's entry. */
  readonly id: string
  /** The browser's key of the entry, if it supports keys. */
  readonly slot: string | undefined
}

/** A layer over the app, such as a video player, a list or a dialog. */
interface Layer {
  readonly key: string
  /** Missing if the back button can't close the layer. */
  readonly close: (() => void) | undefined
}

/** In ms. Browsers go to another entry faster than this. */
const LONGEST_WAY = 3000

/** The browser's entries for the app's screens and layers, the oldest first. */
let entries: readonly Entry[] = []
let layers: readonly Layer[] = []
let app: App | undefined
let addresses: Addresses = { prefixes: [], stateOfAll: () => undefined }
/** Set while the browser is going to another entry. */
let arrival: ReturnType<typeof setTimeout> | undefined
let isDue = false
let lastId = 0

// Unique across reloads, so that entries from before a reload aren't mistaken for new ones.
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

/** The browser's entries of the app before `slot`, including those from before a reload. */
const heldBelow = (slot: string | undefined) => {
  const held = (window.navigation?.entries() ?? []).filter(({ sameDocument }) => sameDocument)
  const place = held.findIndex(({ key }) => key === slot)
  return held.slice(0, Math.max(0, place))
}

const pathOf = (url: string) => {
  const { pathname, search } = new URL(url)
  return pathname + search
}

/**
 * The navigation state for the page's address. After a reload, the screens below are restored from
 * the browser's entries.
 */
export const stateInAddress = ({ stateOfAll }: Addresses) => {
  const below = heldBelow(shownSlot()).flatMap(({ url }) => url ?? [])
  return stateOfAll([...below, window.location.href].map(pathOf))
}

const addressOf = ({ state }: BackStop) =>
  state && (addresses.getPathFromState ?? getPathFromState)(state, addresses.config)

const write = (method: 'pushState' | 'replaceState', stop: BackStop, screen: BackStop): Entry => {
  const id = newId()
  window.history[method]({ id }, '', addressOf(stop) ?? addressOf(screen))
  return { ...stop, id, slot: shownSlot() }
}

/**
 * After a reload, the browser still has entries for the screens below the one in view. This adds
 * them to `entries`.
 */
const recallEntries = (screens: readonly BackStop[]) => {
  for (;;) {
    const [first] = entries
    const { key = '', url } = heldBelow(first?.slot).at(-1) ?? {}
    const last = screens.findLastIndex((screen) => isSameStop(screen, first))
    // The parameters can differ, for example after the user has selected another league.
    const path = url && new URL(url).pathname
    const recalled = screens
      .slice(Math.max(0, last - 1), last + 1)
      .find((screen) => path === addressOf(screen)?.split('?')[0])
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
  // Frames add entries of their own, so counting steps could end on one of those.
  if (slot) window.navigation.traverseTo(slot).finished?.catch(arrive)
  else window.history.go(place - shownEntry())
}

/** Updates the browser's entries to match the app's screens and layers. */
const settle = () => {
  isDue = false
  const screens = screensOf(app)
  const inView = screens.at(-1)
  if (arrival || !inView) return
  if (shownEntry() < 0) entries = [write('replaceState', inView, inView)]
  recallEntries(screens)
  const position = shownEntry()
  // An error view replaces the screen for now. "Try again" brings back the same screens.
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
  // Browsers drop the oldest entries of a long history.
  entries = [...below, ...written, ...ahead].slice(-window.history.length)
}

/** Updates the browser's entries once for all changes of a press. */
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

/** Called when the browser has gone to another entry, by its buttons or by `goTo`. */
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

/** Connects the browser's back and forward buttons to the app's screens. */
export const followApp = (container: App, used: Addresses) => {
  app = container
  addresses = used
  settleSoon()
  const stopFollowing = container.addListener('state', settleSoon)
  window.addEventListener('popstate', followBrowser)
  // If the page is being left or reloaded, going to another entry would stop that.
  window.addEventListener('beforeunload', awaitArrival)
  return () => {
    stopFollowing()
    window.removeEventListener('popstate', followBrowser)
    window.removeEventListener('beforeunload', awaitArrival)
  }
}

/**
 * Makes the browser's back button call `close`, until the returned function is called. Without
 * `close`, the button does nothing.
 */
export const closeOnBack = (close?: () => void) => {
  const layer = { close, key: `${newId()}/` }
  layers = [...layers, layer]
  noteViewChange()
  settleSoon()
  return () => {
    layers = layers.filter((open) => open !== layer)
    noteViewChange()
    settleSoon()
  }
}

/** Whether a dialog, a list or a video covers the screen. */
export const isLayerOpen = () => layers.length > 0
