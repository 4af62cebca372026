import type { ContentItem } from './contentSlice'

/** The list's videos as a playlist, with the index of the pressed one. */
export const getVideoPlaylist = (items: readonly ContentItem[], pressedId: string) => {
  const playlist = items
    .filter(({ mcpId }) => mcpId)
    .map(({ imageUrl, mcpId, ...item }) => ({ ...item, imageSrc: imageUrl, mcpID: mcpId }))
  return { playlist, playlistVideoIndex: playlist.findIndex(({ id }) => id === pressedId) }
}
