import type { Dialog } from './dialog'
import { openDialogs } from './openDialogs'

/** `DialogHost` shows one dialog at a time. */
export const showDialog = (dialog: Dialog): void => openDialogs.add(dialog)
