import { observed } from '@/util/observed'
import type { Dialog, DialogButton } from './dialog'

export interface PageDialogButton extends DialogButton {
  /** Does something while the dialog stays open; resolves with what the button says then. */
  readonly onAct?: () => Promise<string>
}

interface PageDialog extends Dialog {
  readonly buttons?: readonly PageDialogButton[]
}

interface OpenDialog extends PageDialog {
  readonly id: number
}

let lastId = 0
const dialogs = observed<readonly OpenDialog[]>([])

/** The browser's dialogs that nobody has answered yet, in their order. */
export const openDialogs = {
  first: (): OpenDialog | undefined => dialogs.get()[0],
  add: (dialog: PageDialog): void => dialogs.set([...dialogs.get(), { ...dialog, id: ++lastId }]),
  close: (id: number): void => dialogs.set(dialogs.get().filter((open) => open.id !== id)),
  subscribe: dialogs.subscribe,
}
