import type { StoryVideo } from '@/domain/playerVideos/videos'

/** The stories of one tile in a `StoryRow`. */
export interface StoryGroup {
  /** Index of the first story to play. */
  readonly index: number
  readonly videos: readonly StoryVideo[]
  readonly watched: boolean
}

/** The group at `position`, and the later ones with the same `watched`. */
export const getPlaylists = (groups: readonly StoryGroup[], position: number) => {
  const tapped = groups[position]
  return {
    index: Math.max(0, tapped?.index ?? 0),
    playlist: groups
      .slice(position)
      .filter(({ watched }) => watched === tapped?.watched)
      .map(({ videos }) => videos),
    playlistIndex: 0,
  }
}
