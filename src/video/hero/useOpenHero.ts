import { useEffect } from 'react'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** Tells players inside pages that a player over the app is open. */
export const useOpenHero = (store: NowPlayingStoreInstance) =>
  useEffect(() => {
    store.updateVideoState({ isHeroPlayerOpen: true })
    return () => store.updateVideoState({ isHeroPlayerOpen: false })
  }, [store])
