/*
 * Extends the shared media engine with turn-taking between players, usage tracking, signals to an
 * ad session and texts for errors. A request enters through `load`, which asks the manager for
 * permission, and reaches the player through `loadNow`. The player's callbacks then come in
 * through the `on…` methods, which send events or tracking of their own around the inherited
 * behaviour. `end` has to run when the player closes, because it gives the turn to the next
 * waiting engine and finishes the ad session.
 */
import { LogMonitor } from '@/config/log/LogMonitor'
import type { LoadedMedia, MediaFailure, PictureInPicture } from '@/platform/video/media'
import { incrementVideoWatched } from '../../ads/adFrequency'
import { ERROR_MESSAGES } from '../../errors'
import { EVENTS } from '../../framework/events'
import { trackAdobeAction, trackEvent } from '../../tracking'
import type { EngineProps, LoadRequest } from '../engine'
import { findCaptions } from '../findCaptions'
import { MediaEngine } from '../MediaEngine'
import { TheoVideoPlayerManager } from './TheoVideoPlayerManager'

const { PLAYER } = EVENTS

/** In seconds. In browsers, videos up to this length start in the best quality. */
const SHORT = 15

/** After this time, a video counts as watched, which decides when the next ad comes. */
export const SECONDS_WATCHED_BEFORE_INCREMENTING_COUNTER = 1

/** A value per platform; the browser uses that of "android". */
type ByPlatform = Readonly<Record<string, number>>

/** Proves to the ad service that a person is watching a live stream. */
export interface AdNonceSession {
  /** Missing until the session has started. */
  readonly nonceManager?: unknown
  readonly destroy: () => void
  readonly sendAdTouch: () => void
  readonly sendPlaybackEnd: () => void
  readonly sendPlaybackStart: () => void
}

/** Seconds of the stream to keep loaded, before and after the current time. */
export interface AbrConfig {
  readonly bufferLookbackWindow?: number | undefined
  readonly targetBuffer?: number | undefined
}

export interface TheoProps extends EngineProps {
  readonly abrConfig?: AbrConfig | undefined
  readonly enableSendPALEvents?: boolean | undefined
  /** Error codes after which reloading the video may help. */
  readonly errorConfig?: { readonly nonFatalCodes?: readonly string[] | undefined } | undefined
  /** Delay of a live stream, in seconds. */
  readonly liveOffset?: ByPlatform | undefined
  /** Highest quality of a live stream, in bits per second. */
  readonly maxBitrate?: ByPlatform | undefined
  readonly PALConnector?: AdNonceSession | undefined
  readonly playerInstanceId: string
}

/**
 * Without `forceLoad`, loads a video only when `TheoVideoPlayerManager` allows it. Reports errors
 * by their codes.
 */
export class TheoEngine extends MediaEngine<TheoProps> {
  /**
   * Read once, because the manager stores the engine under this id, while `props` are replaced
   * after every render. A changing id would leave the old registration behind and block waiting
   * engines.
   */
  readonly playerInstanceId = this.props.playerInstanceId
  /**
   * Looks the session up at each command, since its `nonceManager` may appear only after the
   * engine was created.
   */
  protected override readonly onCommand = () => this.listeningAds()?.sendAdTouch()
  private areCaptionsShown = false
  private isCounted = false
  private isWaiting = false

  load(request: LoadRequest): void {
    const manager = TheoVideoPlayerManager.shared
    // A refused request isn't lost: the manager keeps it and passes it to `load` again when this
    // engine's turn comes. With `forceLoad`, the manager isn't asked at all.
    this.isWaiting = !request.forceLoad && !manager.register(request, this)
    if (this.isWaiting) this.emit({ type: PLAYER.BUFFERING_COMPLETED })
    else this.loadNow(request)
  }

  override resume(): void {
    // The manager calls `load` with `forceLoad` before it returns, so the video is already being
    // opened when `super.resume()` runs.
    if (this.isWaiting) TheoVideoPlayerManager.shared.forceLoadPlayer(this.playerInstanceId)
    super.resume()
  }

  setFullscreen(isFullscreen: boolean): void {
    this.trackChange(isFullscreen, 'Fullscreen', 'Video Layout')
    this.onCommand()
  }

  setCaptionsVisibility(isVisible: boolean): void {
    // Repeating the current setting is neither tracked nor counted as a user's action.
    if (isVisible !== this.areCaptionsShown) {
      this.areCaptionsShown = isVisible
      this.trackChange(isVisible, 'Closed Captions', 'Video Controls')
      this.onCommand()
    }
    // Runs even if the setting is unchanged, because the captions on offer may be those of another
    // video. Without an id, none are shown.
    this.media.showCaptions(isVisible ? findCaptions(this.captions)?.id : undefined)
  }

  override end(): void {
    super.end()
    // May start the next waiting engine at once, so this one ends its own playback first.
    TheoVideoPlayerManager.shared.unregister(this.playerInstanceId)
    const { PALConnector } = this.props
    this.listeningAds()?.sendPlaybackEnd()
    // The end of playback is sent before the session is destroyed. Destroying doesn't depend on
    // `listeningAds`, so a session that never sent anything is closed, too.
    PALConnector?.destroy()
  }

  protected toPlayhead(currentTime: number, duration: number) {
    // Whole seconds, rounded down: 1.9 of 60.4 becomes 1 of 60.
    return { currentTime: Math.floor(currentTime), duration: Math.floor(duration) }
  }

  override onLoading(): void {
    this.listeningAds()?.sendPlaybackStart()
    super.onLoading()
    this.emit({ type: PLAYER.READY })
  }

  override onLoaded(media: LoadedMedia): void {
    const duration = Math.floor(media.duration)
    // Sent before the inherited handling, so that listeners know the duration when its events,
    // such as a pause, arrive.
    this.emit({ data: { currentTime: 0, duration }, type: PLAYER.LOADED_DATA })
    super.onLoaded(media)
  }

  override onTime(currentTime: number, duration: number): void {
    super.onTime(currentTime, duration)
    const isWatched = currentTime >= SECONDS_WATCHED_BEFORE_INCREMENTING_COUNTER
    // Counts each opened video at most once, and neither ads nor live streams. `loadNow` resets
    // the mark, so loading the same video again can count again.
    if (!isWatched || this.isAdShowing || this.isCounted || this.props.live) return
    this.isCounted = true
    incrementVideoWatched()
  }

  override onRate(playbackRate: number): void {
    this.track(`Video Speed ${playbackRate}x`, 'Video Controls')
    super.onRate(playbackRate)
  }

  onPictureInPicture({ isOn, isRestored }: PictureInPicture): void {
    const { adShowing, nowPlayingStore } = this.props
    nowPlayingStore?.updateVideoState({ isPiPEnabled: isOn, isPiPRestored: isRestored })
    // Three outcomes: the window opened, the user returned from it to the player, or it was
    // closed.
    trackEvent(isOn ? 'PiP started' : isRestored ? 'PiP restored' : 'PiP ended')
    if (isRestored) this.track('Restore PiP', 'Video Layout')
    else this.trackChange(isOn, 'PiP', 'Video Layout')
    this.onCommand()
    // Closing the window without returning to the player leaves nobody watching, so the video
    // pauses, except during an ad.
    if (!isOn && !isRestored && !adShowing) this.pause()
  }

  protected report({ code, message }: MediaFailure): void {
    // The first category that lists the code supplies the texts. For an unknown code both texts
    // are `undefined`, but the event is still sent with its code.
    const { body, headline } =
      Object.values(ERROR_MESSAGES).find(({ errorCodes }) => errorCodes.includes(code)) ?? {}
    const failure = `${code}: ${message}`
    trackAdobeAction({
      errorMessage: failure,
      linkName: 'Video Playback',
      linkType: 'Error',
      mcpID: this.mcpID,
    })
    LogMonitor.recordNonFatalError(failure)
    this.emit({
      data: {
        errorMessage: { body, errorCode: code, headline },
        toRetry: this.props.errorConfig?.nonFatalCodes?.includes(code) ?? false,
      },
      type: PLAYER.ERROR,
    })
  }

  private loadNow(request: LoadRequest): void {
    const { currentVideo, eventMetadata } = request
    const { abrConfig, live, liveOffset, maxBitrate } = this.props
    // The video's own duration counts first, then that of the event, then 0 for unknown. A
    // duration of "12" is short, 16 isn't, and neither 0 nor text that isn't a number passes the
    // test below.
    const duration = Number(currentVideo.duration || eventMetadata?.event?.duration || 0)
    this.isCounted = false
    this.open(request, {
      bufferAhead: abrConfig?.targetBuffer,
      bufferBehind: abrConfig?.bufferLookbackWindow,
      isShort: duration > 0 && duration <= SHORT,
      ...(live && { liveOffset: liveOffset?.android, maxBitrate: maxBitrate?.android }),
    })
  }

  private track(linkName: string, linkType: string): void {
    trackAdobeAction({ linkName, linkType, mcpID: this.mcpID })
  }

  private trackChange(isOn: boolean, what: string, linkType: string): void {
    this.track(`${isOn ? 'Enable' : 'Disable'} ${what}`, linkType)
  }

  /** The ad session, for live streams only. */
  private listeningAds(): AdNonceSession | undefined {
    // A missing `enableSendPALEvents` counts as true. A session without a `nonceManager` hasn't
    // started and is told nothing.
    const { enableSendPALEvents = true, live, PALConnector } = this.props
    return enableSendPALEvents && live && PALConnector?.nonceManager ? PALConnector : undefined
  }
}
