import { Alert } from 'react-native'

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

/** The back button presses the cancel button. A dialog without one needs an answer. */
export const showDialog = ({ buttons = [], message, title }: Dialog): void => {
  const cancel = buttons.find(({ style }) => style === 'cancel')
  Alert.alert(title, message, [...buttons], {
    cancelable: Boolean(cancel),
    onDismiss: () => cancel?.onPress?.(),
  })
}
