import { useEffect, useEffectEvent, useInsertionEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { focusAround, mendFocusSoon } from '../views/keptFocus.web'

interface KeyEvent {
  readonly key: string
  /** True if the event repeats because the key is held down. */
  readonly repeat: boolean
  readonly preventDefault: () => void
}

/**
 * Lets the Space key press controls that aren't buttons, such as checkboxes. React Native for the
 * web presses those only with Enter.
 */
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

/** The up and down arrow keys call `onMove`, for example to move a row by its drag handle. */
export const arrowPresses = (onMove: (step: -1 | 1) => void): object => ({
  onKeyDown: (event: KeyEvent) => {
    const step = STEPS.get(event.key)
    if (!step) return
    event.preventDefault()
    onMove(step)
  },
})

const focusNeighbour = (step: -1 | 1) => {
  const button = document.activeElement
  const next = step < 0 ? button?.previousElementSibling : button?.nextElementSibling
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
    ...arrowPresses(focusNeighbour),
    onFocus: () => setLast(index),
    tabIndex: index === stop ? 0 : -1,
  })
}

const isButtonPress = ({ key, target }: KeyboardEvent) =>
  key === ' ' && target instanceof Element && target.closest('[role="button"]') !== null

/** Shortcuts of the browser, such as Alt and an arrow key to go back. */
const isShortcut = ({ altKey, ctrlKey, metaKey }: KeyboardEvent) => altKey || ctrlKey || metaKey

/**
 * Calls the action of a pressed key, such as "ArrowLeft", wherever the focus is, and only once while
 * the key is held down. But Space still presses a focused button.
 */
export const useWindowKeys = (presses: Readonly<Record<string, () => void>>): void => {
  const take = useEffectEvent((event: KeyboardEvent) => {
    const press = presses[event.key]
    if (!press || isShortcut(event) || isButtonPress(event)) return
    event.preventDefault()
    if (!event.repeat) press()
  })
  useEffect(() => {
    const listen = (event: KeyboardEvent) => take(event)
    document.addEventListener('keydown', listen, true)
    return () => document.removeEventListener('keydown', listen, true)
  }, [])
}

/** Keeps the keyboard focus out of hidden content, which the Tab key would otherwise reach. */
export const inert = (isInert: boolean): object => ({ inert: isInert })

/**
 * When `isAway` ends, returns the focus to the element that had it before. For chains of dialogs,
 * since each one returns the focus to the previous dialog, which has closed by then.
 */
export const useFocusReturn = (isAway: boolean): void => {
  const before = useRef<Element>(null)
  // An insertion effect runs before new content can take the focus.
  useInsertionEffect(() => {
    if (isAway) before.current = document.activeElement
  }, [isAway])
  useEffect(() => {
    if (!isAway) return
    return () => {
      const { activeElement } = document
      // Another control keeps the focus, but not the part of the page that got it in between.
      const isFree = activeElement instanceof HTMLElement && activeElement.tabIndex < 0
      if (isFree && before.current instanceof HTMLElement) before.current.focus()
    }
  }, [isAway])
}

/** Moves the focus from a text field to the element around it, so that Tab continues from there. */
export const leaveField = (field: TextInput | null): void => {
  if (field instanceof HTMLElement && field === document.activeElement) focusAround(field)
  // The button beside an empty field is disabled, and sends no event when it loses the focus.
  else mendFocusSoon()
}
