import type { Direction } from '../views/focusLinks'

const ARROW = /^(?:Arrow|GamepadDPad|GamepadLeftThumbstick)(Down|Left|Right|Up)$/
const DIRECTIONS: readonly Direction[] = ['down', 'left', 'right', 'up']

/** The direction of an arrow key, on keyboards and gamepads; `undefined` for other keys. */
export const directionOf = (key: string): Direction | undefined => {
  const name = ARROW.exec(key)?.[1]?.toLowerCase()
  return DIRECTIONS.find((direction) => direction === name)
}
