import { onDemand } from '@/components/onDemand/onDemand'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import type { StoryVideo } from '@/domain/playerVideos/videos'
import { hasFilm } from './hasFilm'
import { Hero } from './hero/Hero'
import { PlayerLoading } from './PlayerLoading'
import type { ListedVideo } from './shapeVideoItem'
import type { StoryParts } from './vertical/storyParts'

type OfStory = 'authorName' | 'playerId' | 'publishedTimestamp' | 'showName'
export type Story = ListedVideo &
  Partial<Pick<StoryVideo, OfStory>> & {
    readonly authorImageUrl?: string | null | undefined
    readonly sponsorImageUrl?: string | null | undefined
  }

type Context = Pick<StoryPlayerProps, 'adConfig' | 'adFrequency' | 'analytics' | 'onVideoStart'>

/** Takes one playlist, or one per group of stories. `playlistIndex` says which plays first. */
export type VerticalVideoProps = Partial<Context> & {
  /** Index of the story that plays first. An invalid index means the first story. */
  readonly index: number
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly onDismiss: () => void
  /** Parts drawn over the stories, in place of the default ones. */
  readonly parts?: Partial<StoryParts> | undefined
} & (
    | { readonly playlist: readonly Story[]; readonly playlistIndex?: undefined }
    | { readonly playlist: readonly (readonly Story[])[]; readonly playlistIndex: number }
  )

const VerticalPlayer = onDemand(
  async () => (await import('./players')).VerticalPlayer,
  PlayerLoading,
)

/** Plays stories over the whole app, one after the other. Unmounting it closes them. */
export const VerticalVideo = ({ playlist, playlistIndex, ...props }: VerticalVideoProps) => {
  const playlists = playlistIndex === undefined ? [playlist] : playlist
  return hasFilm(playlists[playlistIndex ?? 0] ?? [], props.index) ? (
    <Hero label="Stories" onDismiss={props.onDismiss}>
      <VerticalPlayer {...props} playlistIndex={playlistIndex} playlists={playlists} />
    </Hero>
  ) : null
}
