import { videoFiles } from '@/config/environment/hosts'
import { textOrEmpty } from '@/util/conversions'

/** A video as a list or a web page tells of it, which may hold more, and anything. */
export interface VideoItem {
  /** The media to play. */
  readonly mcpID?: unknown
  readonly title?: unknown
  /** The file of a video that has no media id. */
  readonly url?: unknown
}

/** Where the video's file is; "" for an entry that names none. */
export const addressOf = ({ mcpID, url }: VideoItem, isStaging = false) => {
  const mediaId = textOrEmpty(mcpID)
  if (!mediaId) return textOrEmpty(url)
  const files = videoFiles[isStaging ? 'STAGING' : 'PRODUCTION']
  return `${files}/${encodeURIComponent(mediaId)}.webm`
}

interface Step {
  readonly count: number
  readonly forward: boolean
  readonly index: number
  readonly loop?: boolean | undefined
}

/** The place of the next or the previous video. There is nothing before the first; null is the end. */
export const neighbourOf = ({ count, forward, index, loop = false }: Step) => {
  const next = index + (forward ? 1 : -1)
  if (loop) return (next + count) % count
  return next < count ? Math.max(next, 0) : null
}
