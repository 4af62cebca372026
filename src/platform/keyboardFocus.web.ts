import { useEffect } from 'react'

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
