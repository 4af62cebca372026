import { observed } from '@/util/observed'
import type { Dialog } from './dialog'

interface OpenDialog extends Dialog {
  readonly id: number
}

let lastId = 0
const dialogs = observed<readonly OpenDialog[]>([])

/** The browser's dialogs that nobody has answered yet, in their order. */
export const openDialogs = {
  first: (): OpenDialog | undefined => dialogs.get()[0],
  add: (dialog: Dialog): void => dialogs.set([...dialogs.get(), { ...dialog, id: ++lastId }]),
  close: (id: number): void => dialogs.set(dialogs.get().filter((open) => open.id !== id)),
  subscribe: dialogs.subscribe,
}
