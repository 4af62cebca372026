import { Alert } from 'react-native'

export interface DialogButton {
  readonly text: string
  readonly style?: 'default' | 'cancel' | 'destructive'
  readonly onPress?: () => void
}

export interface Dialog {
  readonly title: string
  readonly message?: string | undefined
  /** Without any, the dialog has an "OK". */
  readonly buttons?: readonly DialogButton[]
}

/** Going back counts as the cancel button; a dialog without one wants an answer. */
export const showDialog = ({ buttons = [], message, title }: Dialog): void => {
  const cancel = buttons.find(({ style }) => style === 'cancel')
  Alert.alert(title, message, [...buttons], {
    cancelable: Boolean(cancel),
    onDismiss: () => cancel?.onPress?.(),
  })
}
