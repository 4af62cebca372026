import { noteViewChange } from '../system/viewChanges'
import { isStrayTap, noteTap } from './strayTaps'

/** With `[tabindex]`, this finds all that React Native makes pressable. */
const CONTROLS = 'a, button, input, select, textarea, [tabindex]'

/** Listens to the whole page, because browsers also press links and the like by themselves. */
export const filterTaps = () => {
  let isMouse = false
  const tapOf = ({ detail, pageX, pageY, target, timeStamp }: MouseEvent) => {
    const part = target instanceof Element ? target : document.body
    return {
      control: part.closest(CONTROLS) ?? part,
      // Browsers count consecutive clicks in `detail`, but not always those of a finger.
      isSingle: isMouse && detail === 1,
      time: timeStamp,
      x: pageX,
      y: pageY,
    }
  }
  const listen = <Name extends 'click' | 'keydown' | 'mousedown' | 'pointerdown'>(
    name: Name,
    hear: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, hear, true)

  listen('pointerdown', ({ pointerType }) => {
    isMouse = pointerType === 'mouse'
  })
  listen('mousedown', (event) => {
    // The focus stays where it is.
    if (isStrayTap(tapOf(event))) event.preventDefault()
  })
  listen('click', (event) => {
    // Keys, screen readers and scripts click without `detail`.
    if (!event.detail) return
    if (noteTap(tapOf(event))) {
      event.preventDefault()
      event.stopImmediatePropagation()
    } else {
      // A tap can change what is at its place, for example by closing a notice.
      noteViewChange()
    }
  })
  // Browsers press the focused button again and again while Enter is held down.
  listen('keydown', (event) => {
    const { key, repeat, target } = event
    if (repeat && key === 'Enter' && target instanceof Element && target.closest('a, button'))
      event.preventDefault()
  })
  return {}
}
