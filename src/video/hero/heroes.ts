import type { ReactNode } from 'react'

/** The hero: a view over the whole app, normally a player, drawn by the screen that opens it. */
export interface WantedHero {
  readonly children: ReactNode
  /** The hero can be docked in a corner, where it keeps playing while the user uses the app. */
  readonly dockable?: boolean | undefined
  /** Names the hero for screen readers. */
  readonly label: string
  /**
   * Called when the hero is closed, docked or replaced. A docked player no longer belongs to its
   * screen.
   */
  readonly onDismiss: () => void
  readonly onFailed: (error: Error) => void
  /** Id of the component that opened the hero. */
  readonly owner: string
  /**
   * Default: true, which replaces an open hero. False: the open hero continues with the new
   * content.
   */
  readonly shouldUpdateOverlay?: boolean | undefined
}

/** "dragged": the user is moving the hero between the other two sizes. */
export type HeroSize = 'docked' | 'dragged' | 'whole'

export interface ShownHero extends WantedHero {
  /** The hero shows an error, for which a docked player has no room. */
  readonly isBroken: boolean
  /** Number of heroes opened so far, including this one. */
  readonly opening: number
  readonly size: HeroSize
}

let shown: ShownHero | null = null
let openings = 0
/**
 * The owner of the last hero that was closed, docked or replaced. Drawing its screen once more must
 * not open that hero again.
 */
let lastDismissed: string | undefined
const listeners = new Set<() => void>()
/** Steps that going back takes before it docks or closes the hero, such as leaving full screen. */
const steps: (() => void)[] = []

const change = (next: ShownHero | null) => {
  shown = next
  for (const listener of listeners) listener()
}

const replace = (last: ShownHero | null, next: ShownHero | null) => {
  lastDismissed = last?.owner
  change(next)
  last?.onDismiss()
}

const takeStep = () => {
  const step = steps.at(-1)
  step?.()
  return step !== undefined
}

/** At most one hero is open at a time. */
export const heroes = {
  getShown: () => shown,
  getSize: () => shown?.size ?? 'whole',

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },

  show(hero: WantedHero) {
    const last = shown
    if (hero.owner === lastDismissed) return
    if (last?.owner === hero.owner) return change({ ...last, ...hero })
    const opening = last && hero.shouldUpdateOverlay === false ? last.opening : ++openings
    replace(last, { ...hero, isBroken: false, opening, size: 'whole' })
  },

  /** Called when the component that opened the hero unmounts. */
  hide(owner: string) {
    if (shown?.owner === owner) change(null)
  },

  close() {
    replace(shown, null)
  },

  dock() {
    // A docked player has neither a menu nor full screen, so these close first.
    for (const step of steps.toReversed()) step()
    if (!shown?.dockable || shown.size === 'docked') return
    if (shown.isBroken) return heroes.close()
    replace(shown, {
      ...shown,
      onDismiss: () => undefined,
      onFailed: heroes.close,
      owner: 'nobody',
      size: 'docked',
    })
  },

  undock() {
    if (shown) change({ ...shown, size: 'whole' })
  },

  setBroken(isBroken: boolean) {
    if (shown && shown.isBroken !== isBroken) change({ ...shown, isBroken })
  },

  /** Starts a drag. Returns whether the hero can be dragged now. */
  drag() {
    if (steps.length || !shown?.dockable || shown.isBroken || shown.size !== 'whole') return false
    change({ ...shown, size: 'dragged' })
    return true
  },

  /** Uncovers the app: docks the hero, or closes it if it can't be docked. */
  makeWay() {
    if (shown && !shown.dockable) heroes.close()
    else heroes.dock()
  },

  /** Takes the last of the `steps`. If there are none, docks or closes the hero. */
  goBack() {
    if (!takeStep()) heroes.makeWay()
  },

  /** Like `goBack`, but closes the hero instead of docking it. */
  escape() {
    if (!takeStep()) heroes.close()
  },

  /** Returns a function that removes the step. */
  addBackStep(step: () => void) {
    steps.push(step)
    return () => {
      const place = steps.indexOf(step)
      if (place >= 0) steps.splice(place, 1)
    }
  },

  isPresented: async () => shown !== null,
  closeModule: async () => heroes.close(),
}
