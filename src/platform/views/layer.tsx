import { type ComponentProps, useEffect } from 'react'
import { Modal } from 'react-native'
import { hasMotion } from '../system/motion'
import { noteViewChange } from '../system/viewChanges'

export interface LayerProps extends Omit<ComponentProps<typeof Modal>, 'onRequestClose' | 'ref'> {
  /** Called by the back button and Escape. Missing if the layer needs an answer. */
  readonly onClose?: (() => void) | undefined
  /** On Android, the back button and Escape don't call `onClose`. Browsers ignore this. */
  readonly staysOnBack?: boolean
}

/** Covers the whole app, for lists and dialogs. Keeps the focus inside. */
export const Layer = ({ onClose, staysOnBack, ...modal }: LayerProps) => {
  const { visible = true } = modal
  useEffect(() => {
    if (!visible) return
    noteViewChange()
    return noteViewChange
  }, [visible])
  return (
    <Modal
      navigationBarTranslucent
      statusBarTranslucent
      {...modal}
      {...(!hasMotion() && { animationType: 'none' })}
      {...(onClose && !staysOnBack && { onRequestClose: onClose })}
    />
  )
}
