import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { televisionVideo } from '../cast/televisionVideo'
import { heroes } from '../hero/heroes'
import { NowPlayingStore } from './NowPlayingStore'

/** The `mcpObjectId` of the video that plays on a television or over the app; "" without one. */
export const getPlayingId = (): string => {
  const shown = heroes.getShown() ? NowPlayingStore.getVideoState().videoData : undefined
  const { currentVideoIndex = 0, playlist } = televisionVideo.get() ?? shown ?? {}
  return textOrEmpty(recordAt(playlist?.[currentVideoIndex]).mcpObjectId)
}
