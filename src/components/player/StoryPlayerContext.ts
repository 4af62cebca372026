import { type ComponentType, createContext } from 'react'
import type { StoryPlaylists } from '@/domain/playerVideos/playerStories'
import type { ViewTrackingData } from '@/tracking/trackingData'

/** Where in the app the stories count for advertisers. */
export interface StoryAds {
  readonly categoryId?: string | undefined
  readonly iuSection?: string | undefined
  readonly section?: string | undefined
  readonly title?: string | undefined
}

export type StoryPage = Pick<ViewTrackingData, 'pageDetail' | 'siteSection' | 'siteSubsection'>

export interface StoryPosition {
  readonly index: number
  /** There when several playlists play. */
  readonly playlistIndex?: number | undefined
}

export type StoryPlayerProps = StoryPlaylists & {
  /** Without it no ads come between the stories. */
  readonly adConfig: StoryAds | undefined
  /** Every how many videos an ad may come. */
  readonly adFrequency: number
  readonly analytics: StoryPage
  readonly onDismiss: () => void
  /** Told of each story as it starts. */
  readonly onVideoStart: (position: StoryPosition) => void
}

export interface StoryPlayer {
  /** Plays stories over the whole window for as long as it is drawn. */
  readonly VerticalVideo: ComponentType<StoryPlayerProps>
  /** Whether a video fills the window already. */
  readonly isPresented: () => Promise<boolean>
  readonly closeModule: () => Promise<void>
}

/** The kit lies below the video players, so the app hands the one for stories down to it. */
export const StoryPlayerContext = createContext<StoryPlayer | null>(null)
