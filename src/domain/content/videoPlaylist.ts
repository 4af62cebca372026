import type { ContentItem } from './contentSlice'

/** The videos of a list, which play one after the other, and the place of the pressed one. */
export const getVideoPlaylist = (items: readonly ContentItem[], pressedId: string) => {
  const playlist = items
    .filter(({ mcpId }) => mcpId)
    .map(({ imageUrl, mcpId, ...item }) => ({ ...item, imageSrc: imageUrl, mcpID: mcpId }))
  return { playlist, playlistVideoIndex: playlist.findIndex(({ id }) => id === pressedId) }
}
