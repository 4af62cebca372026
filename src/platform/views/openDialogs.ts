import { observed } from '@/util/observed'
import type { Dialog, DialogButton } from './dialog'

export interface PageDialogButton extends DialogButton {
  /** Runs without closing the dialog. Resolves with the button's new text. */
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

/** Whether `open` already tells the same. A dialog with buttons of its own needs its own answer. */
const tells = (open: PageDialog, { buttons, message, title }: PageDialog) =>
  !buttons && !open.buttons && open.title === title && open.message === message

/** Dialogs that haven't been answered yet, oldest first. */
export const openDialogs = {
  first: (): OpenDialog | undefined => dialogs.get()[0],
  add: (dialog: PageDialog): void => {
    if (dialogs.get().some((open) => tells(open, dialog))) return
    dialogs.set([...dialogs.get(), { ...dialog, id: ++lastId }])
  },
  close: (id: number): void => dialogs.set(dialogs.get().filter((open) => open.id !== id)),
  subscribe: dialogs.subscribe,
}
