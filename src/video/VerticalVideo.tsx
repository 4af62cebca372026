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

/** One playlist, or one for each player and the place of the first of them. */
export type VerticalVideoProps = Partial<Context> & {
  /** Index of the first story to play. Outside of the playlist, its first one plays. */
  readonly index: number
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly onDismiss: () => void
  /** The host's own versions of the parts drawn over the stories. */
  readonly parts?: Partial<StoryParts> | undefined
} & (
    | { readonly playlist: readonly Story[]; readonly playlistIndex?: undefined }
    | { readonly playlist: readonly (readonly Story[])[]; readonly playlistIndex: number }
  )

const VerticalPlayer = onDemand(
  async () => (await import('./players')).VerticalPlayer,
  PlayerLoading,
)

/** Plays stories, one after the other, over the whole app for as long as it is drawn. */
export const VerticalVideo = ({ playlist, playlistIndex, ...props }: VerticalVideoProps) => {
  const playlists = playlistIndex === undefined ? [playlist] : playlist
  return hasFilm(playlists[playlistIndex ?? 0] ?? [], props.index) ? (
    <Hero label="Stories" onDismiss={props.onDismiss}>
      <VerticalPlayer {...props} playlistIndex={playlistIndex} playlists={playlists} />
    </Hero>
  ) : null
}
