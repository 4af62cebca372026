import type { ListedVideo } from './shapeVideoItem'

/** Fields that say what to play: an id for the play service, or the address of a file. */
const SOURCES = ['broadcastType', 'externalId', 'mcpID', 'pavixContentId', 'tivora', 'url']

/** Whether the video at the index, or else the first one, has anything to play. */
export const hasFilm = (playlist: readonly ListedVideo[], index = 0): boolean =>
  Object.entries(playlist[index] ?? playlist[0] ?? {}).some(
    ([name, value]) => value && SOURCES.includes(name),
  )
