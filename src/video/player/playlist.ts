import { BROADCAST, PROGRAM_BOUNDARY_OPTIONS } from '../broadcast'
import type { VideoItem } from '../videoItem'

/** The index, or 0 if it is invalid; -1 for an empty playlist. */
export const getSafeVideoIndex = (
  playlist: readonly VideoItem[] | undefined,
  index = 0,
): number => {
  if (!playlist?.length) return -1
  return playlist[index] ? index : 0
}

interface Direction {
  readonly forward: boolean
  /** The first video follows the last one. */
  readonly loop: boolean
}

interface Place {
  readonly currentVideoIndex: number
  readonly playlist: readonly VideoItem[]
}

/** Index of the next or previous video; `undefined` if there is none. */
export const getNeighbour = (
  { currentVideoIndex, playlist: { length } }: Place,
  { forward, loop }: Direction,
): number | undefined => {
  const index = currentVideoIndex + (forward ? 1 : -1)
  if (index >= 0 && index < length) return index
  return loop && length > 1 ? (index + length) % length : undefined
}

/** Whether the video has an id at the play service or a file address, or comes from Tivora. */
export const isPlayable = ({ externalId, mcpID, tivora, url }: VideoItem): boolean =>
  Boolean(externalId || mcpID || tivora || url)

/** The value that identifies a video. */
export const nameOf = (video: VideoItem | undefined): string | undefined =>
  video?.id || video?.mcpID || video?.url || undefined

/** The stream's id at the play service, or its address. All shows of a channel share it. */
export const streamOf = ({ externalId, mcpID, url }: VideoItem): string | undefined =>
  externalId || mcpID || url || undefined

/** Whether the video is a show of the league's digital network. */
export const isDigitalShow = (video: VideoItem | undefined): boolean =>
  video?.networks?.includes(BROADCAST.QOR_DIGITAL.ABBR_NAME) ?? false

export const isOnAir = (video: VideoItem | undefined): boolean =>
  video?.broadcastAiringType === PROGRAM_BOUNDARY_OPTIONS.BROADCAST_AIRING_TYPE.LIVE
