import { onDemand } from '@/components/onDemand/onDemand'
import type { StoryPlayerProps } from '@/components/player/StoryPlayerContext'
import type { StoryVideo } from '@/domain/playerVideos/videos'
import { PlayerLoading } from './PlayerLoading'
import { VideoWindow } from './VideoWindow'
import type { VideoItem } from './videoItems'

type OfStory = 'authorName' | 'playerId' | 'publishedTimestamp' | 'showName'
export type Story = VideoItem & Partial<Pick<StoryVideo, OfStory>>

type Context = Pick<StoryPlayerProps, 'adConfig' | 'adFrequency' | 'analytics' | 'onVideoStart'>

/** One playlist, or one for each player and the place of the first of them. No ads play yet. */
export type VerticalVideoProps = Partial<Context> & {
  /** Of the first story; the playlist's own first one when outside of it. */
  readonly index: number
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  readonly onDismiss: () => void
} & (
    | { readonly playlist: readonly Story[]; readonly playlistIndex?: undefined }
    | { readonly playlist: readonly (readonly Story[])[]; readonly playlistIndex: number }
  )

const VerticalPlayer = onDemand(
  async () => (await import('./players')).VerticalPlayer,
  PlayerLoading,
)

/** Plays stories, one after the other, over the whole screen for as long as it is drawn. */
export const VerticalVideo = ({ playlist, playlistIndex, ...props }: VerticalVideoProps) => {
  const playlists = playlistIndex === undefined ? [playlist] : playlist
  return playlists[playlistIndex ?? 0]?.length ? (
    <VideoWindow label="Stories" onClose={props.onDismiss}>
      <VerticalPlayer {...props} playlistIndex={playlistIndex} playlists={playlists} />
    </VideoWindow>
  ) : null
}
