import { onDemand } from '@/components/onDemand/onDemand'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { PlayerLoading } from './PlayerLoading'
import { VideoWindow } from './VideoWindow'
import type { VideoItem } from './videoItems'

export interface VideoProps {
  readonly playlist: readonly VideoItem[]
  /** Of the first video; the playlist's own first one when absent or outside of it. */
  readonly playlistVideoIndex?: number | undefined
  /** Begins anew after the last video, instead of closing. */
  readonly loop?: boolean | undefined
  /** Where the video counts for advertisers. No ads play yet. */
  readonly adConfig?:
    | { readonly iuSection: string; readonly section?: string; readonly title?: string }
    | undefined
  readonly analytics?:
    | Partial<Pick<ViewTrackingData, 'pageDetail' | 'siteSection' | 'siteSubsection'>>
    | undefined
  readonly defaultClosedCaptionEnabled?: boolean | undefined
  /** Plays the files of the staging environment. */
  readonly staging?: boolean | undefined
  readonly onDismiss: () => void
  /** For a player that can shrink into a corner; this one can't yet. */
  readonly onDock?: (() => void) | undefined
}

const WidePlayer = onDemand(async () => (await import('./players')).WidePlayer, PlayerLoading)

/** Plays videos over the whole screen for as long as it is drawn. */
export const Video = (props: VideoProps) =>
  props.playlist.length ? (
    <VideoWindow label="Video player" onClose={props.onDismiss}>
      <WidePlayer {...props} />
    </VideoWindow>
  ) : null
