import { onDemand } from '@/components/onDemand/onDemand'
import type { VideoAnalytics } from './analytics/videoAnalytics'
import type { DisplayMode } from './broadcast'
import { useLeftOnTelevision } from './cast/useLeftOnTelevision'
import { hasFilm } from './hasFilm'
import type { CustomContent } from './hero/customContent'
import { Hero } from './hero/Hero'
import { heroes } from './hero/heroes'
import { NowPlayingStore } from './nowPlaying/NowPlayingStore'
import { PlayerLoading } from './PlayerLoading'
import type { HeroCallbacks } from './player/useHeroCallbacks'
import type { VideoPlayerProps } from './player/videoPlayerProps'
import type { ListedVideo } from './shapeVideoItem'

/** Set by `AppPlayer`, mostly from the other properties. */
type Derived =
  | 'connectionType'
  | 'currentVideoIndex'
  | 'hasProvider'
  | 'hideFullScreenControl'
  | 'inline'
  | 'isVertical'
  | 'nowPlayingStore'
  | 'onClose'
  | 'playerInstanceId'

/** Set from feature flags, the user's data and their consent, never by a screen. */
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
  /** Index of the video that plays first. An invalid index means the first video. */
  readonly playlistVideoIndex?: number | undefined
  /** Tells advertisers where in the app the video plays. */
  readonly adConfig?: VideoPlace | undefined
  /** An ad may come before every n-th video. */
  readonly adFrequency?: number | undefined
  readonly analytics?: VideoAnalytics | undefined
  /** The device's connection type, for the measuring services. */
  readonly connectionTypeOverride?: string | undefined
  /** Default: over the whole app. */
  readonly displayMode?: DisplayMode | undefined
  /** Distance of a docked player from the app's lower edge. Default: just above the tabs. */
  readonly dockedMarginBottom?: number | undefined
  /** `false` hides the full-screen button and ignores turns of the phone. */
  readonly enableFullscreen?: boolean | undefined
  /**
   * Called when the player is closed, docked or replaced by another. A docked player keeps playing
   * without the screen that opened it.
   */
  readonly onDismiss?: (() => void) | undefined
  /**
   * Default: true, which replaces a player that is already open over the app. False: that player
   * continues with these videos.
   */
  readonly shouldUpdateOverlay?: boolean | undefined
}

export interface VideoPlace {
  readonly categoryId?: string | undefined
  readonly iuSection?: string | undefined
  /** In ms. */
  readonly maxAdDuration?: number | undefined
  readonly section?: string | undefined
  readonly title?: string | undefined
}

const AppPlayer = onDemand(async () => (await import('./players')).AppPlayer, PlayerLoading)
const HeroPlayer = onDemand(async () => (await import('./players')).HeroPlayer, PlayerLoading)

const LABEL = 'Video player'

const nothing = () => undefined

/** Docks a player without a page, which controls what a television plays. */
export const dockForTelevision = (video: VideoProps) => {
  heroes.show({
    children: <HeroPlayer {...video} onDismiss={heroes.close} />,
    dockable: true,
    label: LABEL,
    onDismiss: nothing,
    onFailed: heroes.close,
    owner: 'television',
  })
  heroes.dock()
  // Until the new player has loaded, the store has the values of the last one.
  NowPlayingStore.updateVideoState({ loading: true })
}

/** A live stream in a page, such as a game on the watch screen. */
const InlineVideo = (video: VideoProps) => {
  useLeftOnTelevision(() => {
    const { adFrequency, analytics, defaultClosedCaptionEnabled, live, playlist, staging } = video
    const own = { adFrequency, analytics, defaultClosedCaptionEnabled, live, playlist, staging }
    dockForTelevision(own)
  })
  return <AppPlayer {...video} />
}

/**
 * Plays videos while it is mounted: over the whole app, or in its own place in a page. A docked
 * player stays open without it.
 */
export const Video = (host: VideoProps) => {
  const { displayMode, lockedLandscape, onDismiss = nothing, playerType, playlist } = host
  const props = { ...host, audio: host.audio ?? playerType?.startsWith('audio') }
  if (!playlist.length) return null
  if (displayMode === 'inline with JS rotation') return <InlineVideo {...props} />
  if (!hasFilm(playlist, host.playlistVideoIndex)) return null
  return (
    <Hero
      dockable={!lockedLandscape}
      label={LABEL}
      onDismiss={onDismiss}
      shouldUpdateOverlay={host.shouldUpdateOverlay}
    >
      <HeroPlayer {...props} onDismiss={heroes.close} />
    </Hero>
  )
}
