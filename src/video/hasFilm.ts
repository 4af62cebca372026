import type { ListedVideo } from './shapeVideoItem'

/** A player opens over the app only if its video has one of these fields. */
const SOURCES = ['broadcastType', 'externalId', 'mcpID', 'pavixContentId', 'tivora', 'url']

/** Whether the video at the index can open; an invalid index means the first video. */
export const hasFilm = (playlist: readonly ListedVideo[], index = 0): boolean =>
  Object.entries(playlist[index] ?? playlist[0] ?? {}).some(
    ([name, value]) => value && SOURCES.includes(name),
  )
