import type { Dialog } from './dialog'
import { openDialogs } from './openDialogs'

/** Dialogs wait for each other; `DialogHost` draws the first. */
export const showDialog = (dialog: Dialog): void => openDialogs.add(dialog)
