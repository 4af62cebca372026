// Events that native views send without a touch.
import { emitDeviceEvent } from '../app'
import { sendEvent } from './events'
import { SCREEN } from './layout'
import type { View, ViewVersion } from './viewTree'

export const SAFE_AREA = {
  frame: { ...SCREEN, x: 0, y: 0 },
  insets: { bottom: 24, left: 0, right: 0, top: 24 },
}

const tellKeyboard = (event: string, height: number, screenY: number) =>
  emitDeviceEvent(event, {
    duration: 0,
    easing: 'keyboard',
    endCoordinates: { height, screenX: 0, screenY, width: SCREEN.width },
  })

const KEYBOARD_HEIGHT = 300
let focused: View | null = null

/** Gives a text field the focus, which opens the keyboard. */
export const focus = (view: View) => {
  focused = view
  sendEvent(view, 'topFocus')
  // The top edge of the keyboard: 800 - 24 - 300 = 476.
  const top = SCREEN.height - SAFE_AREA.insets.bottom - KEYBOARD_HEIGHT
  tellKeyboard('keyboardDidShow', KEYBOARD_HEIGHT, top)
}

const blur = (view: View) => {
  focused = null
  sendEvent(view, 'topBlur')
  tellKeyboard('keyboardDidHide', 0, SCREEN.height)
}

/** Closes the keyboard if its text field has been removed. */
export const checkFocus = () => {
  // The view is no longer drawn, so sendEvent drops its topBlur and the app hears only
  // keyboardDidHide. Clearing the focus keeps this from repeating after the next drawing.
  if (focused && !focused.drawn) blur(focused)
}

const WHEN_SHOWN: Readonly<Record<string, (version: ViewVersion) => void>> = {
  // Focusing here also opens the keyboard, just as a focus command does.
  AndroidTextInput: ({ props, view }) => props.autoFocus && focus(view),
  RCTModalHostView: ({ view }) => sendEvent(view, 'topShow'),
  RNCSafeAreaProvider: ({ view }) => sendEvent(view, 'topInsetsChange', SAFE_AREA),
}

/**
 * Called when a view gets its first frame, so later layouts don't repeat these events. Views with
 * other names send nothing.
 */
export const tellShown = (version: ViewVersion) => WHEN_SHOWN[version.view.name]?.(version)

const WHEN_ASKED: Readonly<Record<string, (view: View) => void>> = { blur, focus }

/**
 * Commands other than blur and focus have no effect.
 */
export const runCommand = (view: View, command: string) => WHEN_ASKED[command]?.(view)
