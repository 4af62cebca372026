import type { Tap } from './tapFilter'

/** Listens to the whole page, because browsers also press links and the like by themselves. */
export const filterTaps = (isUnwanted: (tap: Tap) => boolean) => {
  let isMouse = false
  let isDropped = false
  const listen = <Name extends 'click' | 'mousedown' | 'pointerdown'>(
    name: Name,
    hear: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, hear, true)

  listen('pointerdown', ({ pointerType }) => {
    isMouse = pointerType === 'mouse'
  })
  // After a touch, browsers send `mousedown` just before `click`.
  listen('mousedown', (event) => {
    // Browsers count consecutive clicks in `detail`, but not always those of a finger.
    const isSingle = isMouse && event.detail === 1
    isDropped = isUnwanted({ isSingle, time: event.timeStamp, x: event.pageX, y: event.pageY })
    // The focus stays where it is.
    if (isDropped) event.preventDefault()
  })
  listen('click', (event) => {
    // Keys and screen readers click without `detail`.
    if (!isDropped || !event.detail) return
    event.preventDefault()
    event.stopImmediatePropagation()
  })
  return {}
}
