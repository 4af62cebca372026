import { useEffect, useEffectEvent } from 'react'

interface KeyEvent {
  readonly key: string
  /** The key is held down. */
  readonly repeat: boolean
  readonly preventDefault: () => void
}

/** For controls that aren't buttons: a browser presses those with Enter alone. */
export const spacePress = (onPress: () => void): object => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== ' ') return
    event.preventDefault()
    if (!event.repeat) onPress()
  },
})

const STEPS = new Map<string, -1 | 1>([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
])

/** For the handle by which a row is dragged: the arrow keys move the row. */
export const arrowPresses = (onMove: (step: -1 | 1) => void): object => ({
  onKeyDown: (event: KeyEvent) => {
    const step = STEPS.get(event.key)
    if (!step) return
    event.preventDefault()
    onMove(step)
  },
})

const isButtonPress = ({ key, target }: KeyboardEvent) =>
  key === ' ' && target instanceof Element && target.closest('[role="button"]') !== null

/** Of the browser, such as Alt and an arrow, which goes back. */
const isShortcut = ({ altKey, ctrlKey, metaKey }: KeyboardEvent) => altKey || ctrlKey || metaKey

/** What each key does, by its name such as "ArrowLeft", wherever in the window the focus is. */
export const useWindowKeys = (presses: Readonly<Record<string, () => void>>): void => {
  const take = useEffectEvent((event: KeyboardEvent) => {
    const press = presses[event.key]
    if (!press || isShortcut(event) || isButtonPress(event)) return
    event.preventDefault()
    press()
  })
  useEffect(() => {
    const listen = (event: KeyboardEvent) => take(event)
    document.addEventListener('keydown', listen, true)
    return () => document.removeEventListener('keydown', listen, true)
  }, [])
}

/** Keeps the keyboard out of what lies beside the view: a browser goes there, hidden or not. */
export const inert = (isInert: boolean): object => ({ inert: isInert })

/**
 * Gives the focus back to what had it before a chain of dialogs. Each returns it to the one before,
 * which is gone by then.
 */
export const useFocusReturn = (isAway: boolean): void => {
  useEffect(() => {
    const before = document.activeElement
    if (!(isAway && before instanceof HTMLElement)) return
    return () => {
      if (document.activeElement === document.body) before.focus()
    }
  }, [isAway])
}
