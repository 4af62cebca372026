import type { ReactNode } from 'react'

/** What lies over the whole app: a player, drawn by whoever opened it. */
export interface ShownHero {
  readonly children: ReactNode
  /** What plays in it, for screen readers. */
  readonly label: string
  readonly onDismiss: () => void
  readonly onFailed: (error: Error) => void
  /** Who opened it. */
  readonly owner: string
}

let shown: ShownHero | null = null
const listeners = new Set<() => void>()
/** What the way back leaves before the hero itself, such as the full screen. */
const steps: (() => void)[] = []

const change = (next: ShownHero | null) => {
  shown = next
  for (const listener of listeners) listener()
}

/** There is one hero at most: a new one takes the place of the last. */
export const heroes = {
  getShown: () => shown,

  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },

  show(hero: ShownHero) {
    const last = shown
    change(hero)
    if (last && last.owner !== hero.owner) last.onDismiss()
  },

  hide(owner: string) {
    if (shown?.owner === owner) change(null)
  },

  goBack() {
    const step = steps.at(-1)
    if (step) step()
    else shown?.onDismiss()
  },

  /** Returns how to take the step away again. */
  addBackStep(step: () => void) {
    steps.push(step)
    return () => {
      steps.splice(steps.indexOf(step), 1)
    }
  },

  isPresented: async () => shown !== null,
  closeModule: async () => shown?.onDismiss(),
}
