import { useEffect, useState } from 'react'
import { onRemoteKey, type RemoteKey, remoteKeys } from '@/platform/system/remoteControl'
import type { ControlsActions } from '../root/ControlsActions'
import { getControlsFacts } from '../root/controlsFacts'
import { FOCUS_IDS } from './neighbours'
import { RemoteControl } from './RemoteControl'

type Press = (actions: ControlsActions, remote: RemoteControl) => void

const seek =
  (direction: -1 | 1): Press =>
  (actions, remote) => {
    // The scrubber handles these keys itself, if it is shown.
    if (remote.find([FOCUS_IDS.SCRUBBER])) return
    actions.seekBy(direction * getControlsFacts(actions.player).seekDistance)
  }

/** Media keys work wherever the focus is; the arrow keys move it from button to button. */
const KEYS: Readonly<Partial<Record<RemoteKey, Press>>> = {
  fastForward: seek(1),
  next: (actions) => actions.skipForward(),
  playPause: (actions) => actions.togglePlaying(),
  previous: (actions) => actions.skipBackward(),
  rewind: seek(-1),
}

/** Connects a television's remote control to a player. */
export const useRemoteKeys = (actions: ControlsActions, isForTelevision: boolean) => {
  const [remote] = useState(() => new RemoteControl())
  const press = (key: RemoteKey) => {
    if (actions.player.settings.isShowingContentGuide) return
    remote.press(key)
    KEYS[key]?.(actions, remote)
    if (!remote.hasFocus()) remote.focusFirst()
    actions.show()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: `press` reads the current values
  useEffect(() => (isForTelevision ? onRemoteKey(press) : undefined), [isForTelevision])
  return { keys: isForTelevision ? remoteKeys(press) : undefined, remote }
}
