import type { Direction, FindNeighbour } from './focusLinks'

export type { Direction }

const ARROW = /^(?:Arrow|GamepadDPad|GamepadLeftThumbstick)(Down|Left|Right|Up)$/
const DIRECTIONS: readonly Direction[] = ['down', 'left', 'right', 'up']

const directionOf = (key: string) => {
  const name = ARROW.exec(key)?.[1]?.toLowerCase()
  return DIRECTIONS.find((direction) => direction === name)
}

/** Browsers don't move the focus with arrow keys, so this does. */
export const focusLinks = (find: FindNeighbour): object => ({
  onKeyDown: (event: KeyboardEvent) => {
    const direction = directionOf(event.key)
    if (!direction) return
    event.preventDefault()
    find(direction)?.focus()
  },
})
