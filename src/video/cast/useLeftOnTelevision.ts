import { useInsertionEffect, useLayoutEffect, useRef } from 'react'
import { heroes } from '../hero/heroes'
import { NowPlayingStore } from '../nowPlaying/NowPlayingStore'

let inlineVideos = 0

/** Whether a page shows a video in its own place. */
export const hasInlineVideo = () => inlineVideos > 0

/** Calls `dock` if the user leaves a page whose video is playing on a television. */
export const useLeftOnTelevision = (dock: () => void) => {
  const latest = useRef(dock)
  useLayoutEffect(() => {
    latest.current = dock
  })
  // Other effects also end when an error view hides the page.
  useInsertionEffect(() => {
    inlineVideos += 1
    return () => {
      inlineVideos -= 1
      const { casting, loading, playing } = NowPlayingStore.getVideoState()
      const isWatched = casting && (loading || playing)
      // Another channel has a player of its own, which opens in the same moment.
      queueMicrotask(() => {
        if (isWatched && !inlineVideos && !heroes.getShown()) latest.current()
      })
    }
  }, [])
}
