/*
 * Picks the current video of whichever playlist is active, a television's before the hero's, and
 * shapes it.
 */
import { televisionVideo } from '../cast/televisionVideo'
import { heroes } from '../hero/heroes'
import { shapeVideoItem } from '../shapeVideoItem'
import type { VideoItem } from '../videoItem'
import { NowPlayingStore } from './NowPlayingStore'

/** The video that plays on a television or over the app. */
export const getPlayingVideo = (): VideoItem | undefined => {
  const shown = heroes.getShown() ? NowPlayingStore.getVideoState().videoData : undefined
  const { currentVideoIndex = 0, playlist } = televisionVideo.get() ?? shown ?? {}
  // Undefined without a playlist, or when the index lies past its end.
  const video = playlist?.[currentVideoIndex]
  return video && shapeVideoItem(video)
}
