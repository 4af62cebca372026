import { type ComponentType, createContext } from 'react'
import type { StoryPlaylists } from '@/domain/playerVideos/playerStories'
import type { ViewTrackingData } from '@/tracking/trackingData'

/** Tells advertisers where in the app the stories play. */
export interface StoryAds {
  readonly categoryId?: string | undefined
  readonly iuSection?: string | undefined
  readonly section?: string | undefined
  readonly title?: string | undefined
}

export type StoryPage = Pick<ViewTrackingData, 'pageDetail' | 'siteSection' | 'siteSubsection'>

export interface StoryPosition {
  readonly index: number
  /** Only set if the story player was given a `playlistIndex`. */
  readonly playlistIndex?: number | undefined
}

export type StoryPlayerProps = StoryPlaylists & {
  /** Without it there are no ads between the stories. */
  readonly adConfig: StoryAds | undefined
  /** Number of videos between two ads. */
  readonly adFrequency: number
  readonly analytics: StoryPage
  readonly onDismiss: () => void
  /** Called when a story starts. */
  readonly onVideoStart: (position: StoryPosition) => void
}

export interface StoryPlayer {
  /** Plays stories over the whole window while it is mounted. */
  readonly VerticalVideo: ComponentType<StoryPlayerProps>
  /** Whether another video is open, over the whole app or docked. */
  readonly isPresented: () => Promise<boolean>
  readonly closeModule: () => Promise<void>
}

/** The story player. The app provides it, because components can't import from `video`. */
export const StoryPlayerContext = createContext<StoryPlayer | null>(null)
