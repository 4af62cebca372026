import { useSyncExternalStore } from 'react'
import type { NowPlayingStoreInstance, VideoState } from './NowPlayingStore'

/** One field of a player's state. Changes to other fields don't redraw the component. */
export const useVideoState = <Field extends keyof VideoState>(
  store: NowPlayingStoreInstance,
  field: Field,
): VideoState[Field] => useSyncExternalStore(store.subscribe, () => store.getVideoState()[field])
