import type { ComponentProps } from 'react'
import { Modal } from 'react-native'
import { hasMotion } from '../system/motion'

export interface LayerProps extends Omit<ComponentProps<typeof Modal>, 'onRequestClose' | 'ref'> {
  /** How the back button, or Escape, closes it. Without one, it wants an answer. */
  readonly onClose?: (() => void) | undefined
  /** Android's back button leaves it open. */
  readonly staysOnBack?: boolean
}

/** Lies over the whole app, as a player, a list or a dialog does, and keeps the focus to itself. */
export const Layer = ({ onClose, staysOnBack, ...modal }: LayerProps) => (
  <Modal
    navigationBarTranslucent
    statusBarTranslucent
    {...modal}
    {...(!hasMotion() && { animationType: 'none' })}
    {...(onClose && !staysOnBack && { onRequestClose: onClose })}
  />
)
