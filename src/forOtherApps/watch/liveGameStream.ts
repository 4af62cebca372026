import type { LiveStream } from '@/domain/liveVideo/types'
import type { WeekGame } from '@/domain/qor/types'
import type { StreamRecord } from '@/watch/streams/streamRecord'

export interface LiveStreamData {
  readonly streams: readonly StreamRecord[]
}

/** A tile that plays a live stream. */
export interface LiveGameStream {
  readonly game: WeekGame | null
  readonly id: string
  readonly stream: StreamRecord
  readonly title: string
  /** The id with which the video player loads the stream. */
  readonly mcpID?: string | undefined
  readonly posterImage?: string | undefined
}

interface Shaped {
  readonly event: LiveStream
  readonly extraThumbnailUrl?: string | undefined
}

export const shapeStreamToLiveGameStream = ({
  event,
  extraThumbnailUrl,
}: Shaped): LiveGameStream => {
  const { gameId, mcpObjectId = '', mcpPlaybackId, networks = [], preferredImage } = event
  const id = gameId || mcpObjectId
  const title = event.title ?? ''
  return {
    game: null,
    id,
    mcpID: mcpPlaybackId,
    posterImage: preferredImage,
    stream: {
      ...event,
      brivio: false,
      extraThumbnailUrl,
      mediaObjectId: mcpObjectId,
      network: networks.join(),
      pavixContentId: id,
      postGame: false,
      preGame: false,
      title,
    },
    title,
  }
}

export interface TileOptions {
  /** True for shows that are only online. Tiles then have times in epoch ms and `thumbnailUrl`. */
  readonly digitalOnly?: boolean | undefined
  readonly extraThumbnailUrl?: string | undefined
  readonly thumbnailUrl?: string | undefined
}

const timeOf = (moment: string | undefined) => (moment ? Date.parse(moment) : 0)

export const shapeEventToStream = (
  event: LiveStream,
  { digitalOnly, extraThumbnailUrl, thumbnailUrl }: TileOptions,
): LiveGameStream => {
  const tile = shapeStreamToLiveGameStream({ event, extraThumbnailUrl })
  if (!digitalOnly) return tile
  const times = { endTime: timeOf(event.endTime), startTime: timeOf(event.startTime) }
  return { ...tile, stream: { ...tile.stream, ...times, thumbnailUrl } }
}

/** Converts a tile's stream to a media object, which has the same fields. */
export const liveStreamDataTypeToLiveType = (stream: StreamRecord) => ({ ...stream })
