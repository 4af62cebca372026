import { openDialogs } from './openDialogs'

export interface DialogButton {
  readonly text: string
  readonly style?: 'default' | 'cancel' | 'destructive'
  readonly onPress?: () => void
}

export interface Dialog {
  readonly title: string
  readonly message?: string | undefined
  /** Default: one "OK" button. */
  readonly buttons?: readonly DialogButton[]
}

/**
 * Shows a dialog after the user has answered those before it. The back button presses the cancel
 * button. A dialog without one needs an answer.
 */
export const showDialog = (dialog: Dialog): void => openDialogs.add(dialog)
