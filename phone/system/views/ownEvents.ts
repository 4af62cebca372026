// Events that native views send without a touch.
import { sendEvent } from './events'
import { SCREEN } from './layout'
import type { View, ViewVersion } from './viewTree'

export const SAFE_AREA = {
  frame: { ...SCREEN, x: 0, y: 0 },
  insets: { bottom: 24, left: 0, right: 0, top: 24 },
}

const WHEN_SHOWN: Readonly<Record<string, (version: ViewVersion) => void>> = {
  AndroidTextInput: ({ props, view }) => props.autoFocus && sendEvent(view, 'topFocus'),
  RCTModalHostView: ({ view }) => sendEvent(view, 'topShow'),
  RNCSafeAreaProvider: ({ view }) => sendEvent(view, 'topInsetsChange', SAFE_AREA),
}

export const tellShown = (version: ViewVersion) => WHEN_SHOWN[version.view.name]?.(version)

const WHEN_ASKED: Readonly<Record<string, (view: View) => void>> = {
  blur: (view) => sendEvent(view, 'topBlur'),
  focus: (view) => sendEvent(view, 'topFocus'),
}

export const runCommand = (view: View, command: string) => WHEN_ASKED[command]?.(view)
