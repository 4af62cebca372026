import type { ControlsActions } from './ControlsActions'
import { getControlsFacts } from './controlsFacts'

const VOLUME_STEP = 0.1

const seek = (direction: -1 | 1) => (actions: ControlsActions) =>
  actions.seekBy(direction * getControlsFacts(actions.player).seekDistance)

/** What each key does. Keys are named by their place on the keyboard, whatever the layout. */
const KEYS: Readonly<Record<string, (actions: ControlsActions) => void>> = {
  ArrowDown: (actions) => actions.turnVolume(-VOLUME_STEP),
  ArrowLeft: seek(-1),
  ArrowRight: seek(1),
  ArrowUp: (actions) => actions.turnVolume(VOLUME_STEP),
  Enter: (actions) => actions.togglePlaying(),
  KeyC: (actions) => actions.toggleCaptions(),
  KeyF: (actions) => actions.toggleFullscreen(),
  KeyM: (actions) => actions.toggleMuted(),
  Space: (actions) => actions.togglePlaying(),
}

interface KeyEvent {
  readonly isDefaultPrevented: () => boolean
  readonly nativeEvent: {
    readonly altKey: boolean
    readonly code: string
    readonly ctrlKey: boolean
    readonly metaKey: boolean
    readonly repeat?: boolean
  }
  readonly preventDefault: () => void
}

/** Key handlers for the view around the controls. Keys that a control has handled are ignored. */
export const playerKeys = (actions: ControlsActions): object => ({
  onKeyDown: (event: KeyEvent) => {
    const { altKey, code, ctrlKey, metaKey, repeat } = event.nativeEvent
    if (event.isDefaultPrevented() || altKey || ctrlKey || metaKey) return
    // Users who move through the controls by keyboard have to see them.
    actions.show()
    const press = KEYS[code]
    if (!press) return
    event.preventDefault()
    if (!repeat || code.startsWith('Arrow')) press(actions)
  },
})
