import { useEffect } from 'react'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/** Lets players in pages know that another one lies over the app. */
export const useOpenHero = (store: NowPlayingStoreInstance) =>
  useEffect(() => {
    store.updateVideoState({ isHeroPlayerOpen: true })
    return () => store.updateVideoState({ isHeroPlayerOpen: false })
  }, [store])
