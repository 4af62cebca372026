import type { StoryVideo } from '@/domain/playerVideos/videos'

/** Stories that belong together, behind one tile. */
export interface StoryGroup {
  /** Of the story to begin with. */
  readonly index: number
  readonly videos: readonly StoryVideo[]
  readonly watched: boolean
}

/** What a tap on a group plays: the group, and the later ones that are as much watched. */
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
