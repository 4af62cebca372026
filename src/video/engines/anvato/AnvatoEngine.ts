/*
 * Adds tracking, analytics and error events to the shared engine. A request with an address goes
 * to the inherited `open`; the media player then calls back as the video loads, starts or fails.
 * Most overrides here do their own tracking and leave the actual work to `super`. Whether an
 * address is missing or playback breaks down, `fail` sends the error event, and `toRetry` tells
 * the two cases apart.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { setNielsenUserOptOutUrl } from '@/platform/services/playbackMeasuring'
import type { LoadedMedia, MediaFailure, PictureInPicture } from '@/platform/video/media'
import { getCaptionLook } from '../../controls/captions/captionLook'
import { DEFAULT_CAPTION_STYLES } from '../../controls/captions/captionStyles'
import { DEFAULT_ERROR_MESSAGE, DEFAULT_ERROR_MESSAGE_AUDIO } from '../../errors'
import type { PlayerEvent } from '../../framework/eventData'
import { EVENTS } from '../../framework/events'
import { trackAdobeAction, trackEvent } from '../../tracking'
import type { AdType } from '../adBreaks'
import type { EngineProps, LoadRequest, ProgramMetadata } from '../engine'
import { findCaptions } from '../findCaptions'
import { MediaEngine } from '../MediaEngine'

const { PLAYER } = EVENTS

/** Loads each video immediately, while `TheoEngine` can wait. Playback errors cause a reload. */
export class AnvatoEngine extends MediaEngine<EngineProps> {
  /**
   * Called when the media player rejects a change of picture-in-picture, whether it was to be
   * turned on or off.
   */
  protected override readonly onPictureInPictureRefused = () =>
    this.trackPictureInPicture('PiP error', 'error')
  readonly setNielsenDCROptOutUrl = setNielsenUserOptOutUrl
  readonly setNielsenDTVROptOutUrl = setNielsenUserOptOutUrl
  /**
   * Comes from the loaded media and decides `live` and `vod` in the playheads. The tracking of ads
   * and the `VIDEO_LOADED` event go by `props.live` instead.
   */
  private isLive = false
  /**
   * Never reset, so "anv sdk ready" is tracked once per engine, not once per video.
   */
  private isReady = false

  constructor(props: EngineProps) {
    super(props)
    // Default caption styles, until the user chooses others.
    this.media.styleCaptions(getCaptionLook(DEFAULT_CAPTION_STYLES))
  }

  load(request: LoadRequest): void {
    const { title, url } = request.currentVideo
    trackEvent(`Video: ${title || 'unknown'}`)
    // An empty address counts as missing. Nothing is opened then, and the error doesn't ask for a
    // retry.
    if (url) this.open(request)
    else this.fail(false)
  }

  setCaptionsVisibility(isVisible: boolean): void {
    // Passes `undefined` both to hide captions and when no suitable ones are found. `captions`
    // must be set before this call, as the inherited `onLoaded` does.
    this.media.showCaptions(isVisible ? findCaptions(this.captions)?.id : undefined)
  }

  getVolume(): number {
    return this.volume
  }

  /** The current video's caption languages. */
  getCaptionsLanguageList(): readonly string[] {
    return this.captions.map(({ language }) => language)
  }

  override setPiPEnabled(isEnabled: boolean): void {
    // Tracked before the outcome is known; a refusal adds "PiP error" later.
    if (isEnabled) trackEvent('PiP will start')
    super.setPiPEnabled(isEnabled)
  }

  setFullscreen(isFullscreen: boolean): void {
    trackEvent(`Full screen player ${isFullscreen ? 'entered' : 'exited'}`)
  }

  /** Only this engine passes the new program's data on to the player. */
  newProgramMetadataAvailable({ event }: ProgramMetadata): void {
    this.emit({ data: { event }, type: PLAYER.NEW_PROGRAM })
  }

  override onLoading(): void {
    if (!this.isReady) trackEvent('anv sdk ready')
    this.isReady = true
    super.onLoading()
  }

  override onLoaded(media: LoadedMedia): void {
    const { id, title } = this.video ?? {}
    // Has to come before `toPlayhead`, which reads it; otherwise the first playhead would describe
    // the previous video.
    this.isLive = media.isLive
    this.emit({ data: this.toPlayhead(0, media.duration), type: PLAYER.LOADED_DATA })
    super.onLoaded(media)
    Analytics.shared.logEvent('VIDEO_LOADED', {
      episodeId: id,
      videoTitle: title,
      videoType: this.props.live ? 'Live' : 'VOD',
    })
  }

  onPictureInPicture({ isOn, isRestored }: PictureInPicture): void {
    this.props.nowPlayingStore?.updateVideoState({ isPiPEnabled: isOn, isPiPRestored: isRestored })
    this.trackPictureInPicture(isOn ? 'PiP started' : 'PiP ended', isOn ? 'enabled' : 'disabled')
  }

  /**
   * Also reached without an error from the media player, when the inherited wait for data runs out
   * after 30 seconds.
   */
  protected report(failure: MediaFailure): void {
    Analytics.shared.logCrash(failure)
    Analytics.shared.logEvent('FUMBLE', { errorMessage: JSON.stringify(failure) })
    this.fail(true)
  }

  protected override tellOfAd(event: PlayerEvent, type: AdType = 'preroll'): void {
    // The ends of ads pass through here too but aren't tracked. Ads before the film arrive without
    // a type and so count as prerolls.
    const hasStarted = event.type === PLAYER.AD_STARTED
    if (hasStarted && !this.props.live) trackEvent(`${type} ad started`)
    super.tellOfAd(event, type)
  }

  /**
   * Runs at the first `onPlaying` of each film; playing on after a pause doesn't count as another
   * start.
   */
  protected override start(): void {
    trackEvent('Playback started')
    super.start()
  }

  /**
   * Rounds up, and `onTime` compares the rounded time: 6.2 and 6.9 both become 7, so the second of
   * them isn't reported again.
   */
  protected toPlayhead(currentTime: number, duration: number) {
    return {
      currentTime: Math.ceil(currentTime),
      duration: Math.ceil(duration),
      live: this.isLive,
      vod: !this.isLive,
    }
  }

  private trackPictureInPicture(event: string, linkType: string): void {
    trackEvent(event)
    trackAdobeAction({ linkName: 'PiP', linkType, mcpID: this.mcpID })
  }

  private fail(toRetry: boolean): void {
    const message = this.props.audio ? DEFAULT_ERROR_MESSAGE_AUDIO : DEFAULT_ERROR_MESSAGE
    this.emit({ data: { errorMessage: { message }, toRetry }, type: PLAYER.ERROR })
  }
}
