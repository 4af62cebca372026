import { useEffect, useEffectEvent, useInsertionEffect, useRef, useState } from 'react'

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

const focusNeighbour = (button: Element, step: -1 | 1) => {
  const next = step < 0 ? button.previousElementSibling : button.nextElementSibling
  if (next instanceof HTMLButtonElement) next.focus()
}

/**
 * For a list of buttons beside other lists: the Tab key stops at only one of them, and the arrow
 * keys move to the others. Returns a function that gives each button its properties, by its index.
 */
export const useOneStop = (count: number) => {
  const [last, setLast] = useState(0)
  const stop = Math.min(last, count - 1)
  return (index: number): object => ({
    onFocus: () => setLast(index),
    onKeyDown: (event: KeyEvent & { readonly currentTarget: Element }) => {
      const step = STEPS.get(event.key)
      if (!step) return
      event.preventDefault()
      focusNeighbour(event.currentTarget, step)
    },
    tabIndex: index === stop ? 0 : -1,
  })
}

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
 * Gives the focus back to what had it before, such as a chain of dialogs: each returns it to the one
 * before, which is gone by then.
 */
export const useFocusReturn = (isAway: boolean): void => {
  const before = useRef<Element>(null)
  // New content may take the focus as soon as it is drawn, so this runs before that.
  useInsertionEffect(() => {
    if (isAway) before.current = document.activeElement
  }, [isAway])
  useEffect(() => {
    if (!isAway) return
    return () => {
      const { activeElement, body } = document
      if (activeElement === body && before.current instanceof HTMLElement) before.current.focus()
    }
  }, [isAway])
}
