/*
 * Keeps the waiting dialogs in a module-wide queue and tells subscribers of each change, so that
 * they can read the first one again.
 */
import type { Dialog } from './dialog'

interface OpenDialog extends Dialog {
  readonly id: number
}

let lastId = 0
let dialogs: readonly OpenDialog[] = []
const listeners = new Set<() => void>()

const change = (next: readonly OpenDialog[]) => {
  // Replaced before the listeners run, so `first()` already gives them the new state.
  dialogs = next
  for (const listener of listeners) listener()
}

/** The browser's dialogs that nobody has answered yet, in their order. */
export const openDialogs = {
  first: (): OpenDialog | undefined => dialogs[0],
  add: (dialog: Dialog): void => change([...dialogs, { ...dialog, id: ++lastId }]),
  close: (id: number): void => change(dialogs.filter((open) => open.id !== id)),
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
