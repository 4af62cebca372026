import type { ReactNode } from 'react'

/** What lies over the whole app: a player, drawn by whoever opened it. */
export interface WantedHero {
  readonly children: ReactNode
  /** It can play on in a corner while the user goes on with the app. */
  readonly dockable?: boolean | undefined
  /** What plays in it, for screen readers. */
  readonly label: string
  /** The user is back in the app. What plays on in a corner is no longer its screen's. */
  readonly onDismiss: () => void
  readonly onFailed: (error: Error) => void
  /** Who opened it. */
  readonly owner: string
  /** Takes the place of an open hero, unless it is false: then that one goes on with what is new. */
  readonly shouldUpdateOverlay?: boolean | undefined
}

/** Under a finger, it is on its way between the two others. */
export type HeroSize = 'docked' | 'dragged' | 'whole'

export interface ShownHero extends WantedHero {
  /** It has something to say, for which its corner has no room. */
  readonly isBroken: boolean
  /** Counts the openings. */
  readonly opening: number
  readonly size: HeroSize
}

let shown: ShownHero | null = null
let openings = 0
/** A screen that has lost its hero may be drawn once more before it hears of that. */
let lastDismissed: string | undefined
const listeners = new Set<() => void>()
/** What the way back leaves before the hero itself, such as the full screen. */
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

/** There is one hero at most. */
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

  /** Its screen has gone. */
  hide(owner: string) {
    if (shown?.owner === owner) change(null)
  },

  close() {
    replace(shown, null)
  },

  dock() {
    // A small picture has no menu, and isn't on the full screen.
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

  /** Says whether a finger can move it now. */
  drag() {
    if (steps.length || !shown?.dockable || shown.isBroken || shown.size !== 'whole') return false
    change({ ...shown, size: 'dragged' })
    return true
  },

  /** The way back leads through the hero's own steps, and then to the app. */
  goBack() {
    if (takeStep()) return
    if (shown?.dockable) heroes.dock()
    else heroes.close()
  },

  /** Escape does, too, but leaves no small picture. */
  escape() {
    if (!takeStep()) heroes.close()
  },

  /** Returns how to take the step away again. */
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
