import type { ListedVideo } from './shapeVideoItem'

/** Fields that name a source: an id at the play service, or a file's address. */
const SOURCES = ['broadcastType', 'externalId', 'mcpID', 'pavixContentId', 'tivora', 'url']

/** Whether the video at the index has a source; an invalid index means the first video. */
export const hasFilm = (playlist: readonly ListedVideo[], index = 0): boolean =>
  Object.entries(playlist[index] ?? playlist[0] ?? {}).some(
    ([name, value]) => value && SOURCES.includes(name),
  )
