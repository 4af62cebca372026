import { focusAround } from '../views/keptFocus.web'
import { isLayerOpen } from './browserHistory.web'
import { isTyping } from './typing.web'

/**
 * Calls `close` when Escape is pressed while `isOpen`. What covers the screen, such as a dialog or
 * a video, closes first, by itself. In a text field, Escape first leaves the field.
 */
export const closeOnEscape = (isOpen: () => boolean, close: () => void): void => {
  const isUncovered = () => isOpen() && !isLayerOpen()
  let isPressed = false
  const press = ({ isComposing, key, repeat }: KeyboardEvent) => {
    if (!repeat) isPressed = key === 'Escape' && !isComposing && isUncovered()
  }
  // Dialogs close when Escape is released. Acting earlier could open one, which the release of the
  // same key would then close.
  const release = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape' || !isPressed) return
    isPressed = false
    const { activeElement } = document
    if (!isUncovered()) return
    if (isTyping() && activeElement instanceof HTMLElement) focusAround(activeElement)
    else close()
  }
  // The window gets keys before other listeners close what covers the screen.
  window.addEventListener('keydown', press, { capture: true })
  window.addEventListener('keyup', release, { capture: true })
}
