import { useEffect } from 'react'
import type { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'

/**
 * Notes in the store that a video is open over the app. The watch screen reads this, so that only
 * one video plays.
 */
export const useOpenHero = (store: NowPlayingStoreInstance) =>
  useEffect(() => {
    store.updateVideoState({ isHeroPlayerOpen: true })
    return () => store.updateVideoState({ isHeroPlayerOpen: false })
  }, [store])
