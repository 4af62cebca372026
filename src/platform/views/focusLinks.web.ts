import { directionOf } from '../system/arrowKeys'
import type { Direction, FindNeighbour } from './focusLinks'

export type { Direction }

/** Browsers don't move the focus with arrow keys, so this does. */
export const focusLinks = (find: FindNeighbour): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const direction = directionOf(event.key)
    if (!direction) return
    event.preventDefault()
    find(direction)?.focus()
  },
})
