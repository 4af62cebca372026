import type { Dialog } from './dialog'

let dialogs: readonly Dialog[] = []
const listeners = new Set<() => void>()

const change = (next: readonly Dialog[]) => {
  dialogs = next
  for (const listener of listeners) listener()
}

/** The browser's dialogs that nobody has answered yet, in their order. */
export const openDialogs = {
  first: (): Dialog | undefined => dialogs[0],
  add: (dialog: Dialog): void => change([...dialogs, dialog]),
  close: (dialog: Dialog): void => change(dialogs.filter((open) => open !== dialog)),
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
