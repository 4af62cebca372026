import { onDemand } from '@/components/onDemand/onDemand'
import type { VideoAnalytics } from './analytics/videoAnalytics'
import type { DisplayMode } from './broadcast'
import { hasFilm } from './hasFilm'
import type { CustomContent } from './hero/customContent'
import { Hero } from './hero/Hero'
import { heroes } from './hero/heroes'
import { PlayerLoading } from './PlayerLoading'
import type { HeroCallbacks } from './player/useHeroCallbacks'
import type { VideoPlayerProps } from './player/videoPlayerProps'
import type { ListedVideo } from './shapeVideoItem'

/** What follows from the properties below. */
type Derived =
  | 'connectionType'
  | 'currentVideoIndex'
  | 'hideFullScreenControl'
  | 'inline'
  | 'isVertical'
  | 'nowPlayingStore'
  | 'onClose'
  | 'playerInstanceId'

/** What the app's flags and its user's consent decide, and no screen. */
type OfApp =
  | 'deviceId'
  | 'disableAds'
  | 'enableChromecast'
  | 'enableExtendedVideoLogging'
  | 'enablePAL'
  | 'enablePictureInPictureMode'
  | 'enableSmartPrompt'
  | 'enableTheoPlayer'
  | 'getClientInfo'
  | 'showPipButton'
  | 'useNewStyles'

type Own = 'adConfig' | 'analytics' | 'playlist'

export interface VideoProps
  extends CustomContent,
    HeroCallbacks,
    Partial<Omit<VideoPlayerProps, Derived | OfApp | Own>> {
  readonly playlist: readonly ListedVideo[]
  /** Of the first video; the playlist's own first one when absent or outside of it. */
  readonly playlistVideoIndex?: number | undefined
  /** Where the video counts for advertisers. */
  readonly adConfig?: VideoPlace | undefined
  /** Every how many videos an ad may come. */
  readonly adFrequency?: number | undefined
  readonly analytics?: VideoAnalytics | undefined
  /** How the device is connected, where a screen knows it better. */
  readonly connectionTypeOverride?: string | undefined
  /** Over the whole app, unless it says something else. */
  readonly displayMode?: DisplayMode | undefined
  /** How far a docked player lies from the window's lower edge; above the tabs, unless it is given. */
  readonly dockedMarginBottom?: number | undefined
  /** For a player inside a page, which can otherwise fill the screen. */
  readonly enableFullscreen?: boolean | undefined
  /** The user has closed the player, or docked it, so that it plays on without its screen. */
  readonly onDismiss?: (() => void) | undefined
  /** Unless it is false, a player that lies over the app already is closed first. */
  readonly shouldUpdateOverlay?: boolean | undefined
}

export interface VideoPlace {
  readonly categoryId?: string | undefined
  readonly iuSection?: string | undefined
  readonly section?: string | undefined
  readonly title?: string | undefined
}

const AppPlayer = onDemand(async () => (await import('./players')).AppPlayer, PlayerLoading)
const HeroPlayer = onDemand(async () => (await import('./players')).HeroPlayer, PlayerLoading)

const nothing = () => undefined

/** Plays videos for as long as it is drawn: over the whole app, or in its own place in a page. */
export const Video = (host: VideoProps) => {
  const { displayMode, lockedLandscape, onDismiss = nothing, playerType, playlist } = host
  const props = { ...host, audio: host.audio ?? playerType?.startsWith('audio') }
  if (!playlist.length) return null
  if (displayMode === 'inline with JS rotation') return <AppPlayer {...props} />
  if (!hasFilm(playlist, host.playlistVideoIndex)) return null
  return (
    <Hero
      dockable={!lockedLandscape}
      label="Video player"
      onDismiss={onDismiss}
      shouldUpdateOverlay={host.shouldUpdateOverlay}
    >
      <HeroPlayer {...props} onDismiss={heroes.close} />
    </Hero>
  )
}
