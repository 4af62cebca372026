import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { Modal } from 'react-native'
import { closeOnBack } from '../system/browserHistory'
import { hasMotion } from '../system/motion'
import { mendFocusSoon } from './keptFocus.web'
import type { LayerProps } from './layer'

const layers = new Set<Element>()

/**
 * Makes everything below the top layer inert, except for the browser's own dialogs and the texts
 * that `announce` reads out.
 */
const coverPage = () => {
  const top = [...layers].at(-1)
  for (const part of document.querySelectorAll('body > :not(dialog, [aria-live])')) {
    part.toggleAttribute('inert', top !== undefined && part !== top)
  }
}

/** Covers the whole app, for lists and dialogs. Keeps the focus inside. */
export const Layer = ({ onClose, staysOnBack: _, ...modal }: LayerProps) => {
  const { visible = true } = modal
  const content = useRef<ComponentRef<typeof Modal>>(null)
  const close = useEffectEvent(() => onClose?.())
  const canClose = onClose !== undefined

  useEffect(() => {
    if (visible) return closeOnBack(canClose ? () => close() : undefined)
  }, [canClose, visible])

  useEffect(() => {
    const layer = content.current instanceof Element && content.current.closest('body > *')
    if (!visible || !layer) return
    layers.add(layer)
    coverPage()
    return () => {
      layers.delete(layer)
      coverPage()
      mendFocusSoon()
    }
  }, [visible])

  return (
    <Modal
      {...modal}
      {...(!hasMotion() && { animationType: 'none' })}
      {...(onClose && { onRequestClose: onClose })}
      ref={content}
    />
  )
}
