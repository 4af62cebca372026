import {
  type LoadedMedia,
  MEDIA_ERRORS,
  type MediaCaptions,
  type MediaFailure,
  type MediaObserver,
  type MediaSource,
  type PictureInPicture,
} from '@/platform/video/media'
import { MediaPlayer } from '@/platform/video/mediaPlayer'
import { getCaptionLook } from '../controls/captions/captionLook'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import type { Playhead } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import { type Previews, readPreviews } from '../framework/previewThumbnails'
import type { ResolvedVideo, VideoItem } from '../videoItem'
import { AdBreaks } from './adBreaks'
import { findBeacon } from './beacon'
import type { EngineProps, LoadRequest, VideoPlayerEngine } from './engine'
import { Prerolls } from './Prerolls'
import { artworkOf } from './posterOf'

const { COMPONENT, CONTROLS, PLAYER } = EVENTS

/** In milliseconds; a stream that has brought nothing by then brings nothing more. */
const PATIENCE = 30000

/** A phone lets one video be heard at a time: the one that was started last. */
let playing: MediaEngine | undefined

/**
 * What both engines do alike: each leads a media player of its own, and reports what happens to it
 * on the bus of its player.
 */
export abstract class MediaEngine<Props extends EngineProps = EngineProps>
  implements MediaObserver, VideoPlayerEngine
{
  readonly media = new MediaPlayer(this)
  readonly prerolls = new Prerolls(this, {
    beginFilm: () => this.isWanted && this.media.play(),
    emit: (event) => this.props.eventEmitter.emit(event),
    onPictureInPicture: (window) => this.onPictureInPicture(window),
    onVolume: (volume, isMuted) => this.onVolume(volume, isMuted),
    open: (observer, address) => {
      const media = new MediaPlayer(observer)
      this.loadInto(media, { address, autoplay: this.isWanted })
      return media
    },
    take: () => this.takeStage(),
  })
  /** Hears of everything that the viewer does. */
  protected readonly onCommand?: () => void
  protected readonly onPictureInPictureRefused?: () => void
  protected video: ResolvedVideo | undefined
  protected captions: readonly MediaCaptions[] = []
  private breaks: AdBreaks | undefined
  private hasStarted = false
  private previews: Previews | undefined
  private isAnnounced = false
  private isMuted = false
  private isWanted = false
  private volume = 1
  private reportedSecond: number | undefined
  private waiting: ReturnType<typeof setTimeout> | undefined

  constructor(public props: Props) {}

  abstract load(request: LoadRequest): void
  abstract setCaptionsVisibility(isVisible: boolean): void
  abstract setFullscreen(isFullscreen: boolean): void
  abstract onPictureInPicture(window: PictureInPicture): void
  protected abstract report(failure: MediaFailure): void
  /** The time as this engine rounds it. */
  protected abstract toPlayhead(currentTime: number, duration: number): Playhead

  /** Tells the player that there is an engine, once in its life. */
  announce(): void {
    if (this.isAnnounced) return
    this.isAnnounced = true
    this.props.eventEmitter.emitAndSave({
      data: { frameworkType: 'player' },
      type: COMPONENT.COMPONENT_READY,
    })
  }

  /** Nobody sees it any longer, maybe only for a while. */
  hide(): void {
    this.isWanted = false
    this.prerolls.shown?.pause()
    this.rest()
    this.emit({ type: PLAYER.PAUSED })
  }

  end(): void {
    this.rest()
    this.prerolls.leave()
    this.media.release()
  }

  pause(): void {
    this.isWanted = false
    this.prerolls.shown?.pause()
    this.onCommand?.()
  }

  resume(): void {
    this.isWanted = true
    this.prerolls.play()
    this.onCommand?.()
  }

  seek(seconds: number): void {
    this.media.seek(seconds)
    this.onCommand?.()
  }

  mute(): void {
    this.setMuted(true)
    this.onCommand?.()
  }

  unmute(): void {
    this.setMuted(false)
    this.onCommand?.()
  }

  setVolume(volume: number): void {
    for (const media of this.prerolls.players) media.setVolume(Math.min(1, Math.max(0, volume)))
    this.onCommand?.()
  }

  setClosedCaptionStyles(styles: CaptionStyles): void {
    this.media.styleCaptions(getCaptionLook(styles))
    this.onCommand?.()
  }

  setPlaybackRate(rate: number): void {
    this.media.setRate(rate)
    this.onCommand?.()
  }

  getPlaybackRate(): number {
    return this.prerolls.shown?.rate || 1
  }

  setPiPEnabled(isEnabled: boolean): void {
    this.prerolls.shown
      ?.setPictureInPicture(isEnabled)
      .catch(() => this.onPictureInPictureRefused?.())
  }

  /** Asks for the ad of a video whose stream is still being found, if one is due. */
  prepareAd(video: VideoItem): void {
    if (this.props.autoplay) this.prerolls.ask(video)
  }

  skipAd(): void {
    this.isWanted = true
    this.prerolls.present?.skip()
  }

  /** The viewer wants to know more of what the ad shows. */
  followAd(): void {
    this.prerolls.present?.report('click')
  }

  protected get emit() {
    const { eventEmitter } = this.props
    return eventEmitter.emit.bind(eventEmitter)
  }

  protected get mcpID() {
    return this.props.currentVideo?.mcpID
  }

  protected open(request: LoadRequest, settings: Partial<MediaSource> = {}): void {
    const { autoplay } = this.props
    const { currentVideo: video } = request
    const hasToWait = this.prerolls.precede(request)
    this.breaks = new AdBreaks(video.interstitialAdPositions ?? [], this.emit)
    this.video = video
    this.previews = readPreviews(request.eventMetadata)
    this.captions = []
    this.hasStarted = false
    this.isWanted = autoplay
    this.reportedSecond = undefined
    this.loadInto(this.media, {
      address: video.url ?? '',
      autoplay: autoplay && !hasToWait,
      readsAhead: hasToWait,
      startsAt: video.startFromInSec,
      ...settings,
    })
    if (autoplay && hasToWait) this.prerolls.play()
  }

  // What the media player tells.

  onLoading(): void {
    this.wait()
    this.emit({ data: {}, type: PLAYER.BUFFERING })
  }

  onLoaded({ captions }: LoadedMedia): void {
    this.captions = captions
    const { description, title } = this.video ?? {}
    this.emit({
      data: { description: description ?? undefined, title: title ?? undefined },
      type: PLAYER.LOADED_META_DATA,
    })
    this.setCaptionsVisibility(this.props.closedCaptionVisible)
    if (captions.length) this.emit({ data: { captions }, type: PLAYER.CAPTIONS_READY })
    if (this.previews) this.emit({ data: this.previews, type: PLAYER.PREVIEW_MATRICES_DETECTED })
    // What has loaded counts as playing, but this one waits for its viewer.
    if (!this.isWanted) this.emit({ type: PLAYER.PAUSED })
  }

  onDuration(duration: number): void {
    this.emit({ data: { duration: Math.floor(duration) }, type: PLAYER.DURATION_CHANGED })
  }

  onPlaying(): void {
    clearTimeout(this.waiting)
    this.takeStage()
    this.prerolls.leave()
    if (this.hasStarted) this.emit({ type: PLAYER.RESUMED })
    else {
      this.start()
      this.breaks?.tell()
    }
    this.hasStarted = true
  }

  onPaused(): void {
    if (this.prerolls.isHolding) return
    this.rest()
    this.emit({ type: PLAYER.PAUSED })
  }

  onEnded(): void {
    this.rest()
    this.emit({ type: PLAYER.ENDED })
  }

  onBuffering(isBuffering: boolean): void {
    if (isBuffering) this.wait()
    else {
      clearTimeout(this.waiting)
      this.prerolls.present?.onFilmReady()
    }
    if (this.prerolls.isHolding) return
    this.emit(
      isBuffering ? { data: {}, type: PLAYER.BUFFERING } : { type: PLAYER.BUFFERING_COMPLETED },
    )
  }

  onFailed(failure: MediaFailure): void {
    clearTimeout(this.waiting)
    this.report(failure)
  }

  onSeeking(isSeeking: boolean): void {
    if (this.prerolls.isHolding) return
    this.emit({ type: isSeeking ? PLAYER.SEEKING : PLAYER.SEEKED })
  }

  /** Players tell the time more often than the seconds change. */
  onTime(currentTime: number, duration: number): void {
    const playhead = this.toPlayhead(currentTime, duration)
    if (this.prerolls.isHolding || playhead.currentTime === this.reportedSecond) return
    this.reportedSecond = playhead.currentTime
    const ofBreak = this.breaks?.follow(Math.floor(currentTime))
    this.emit({ data: { ...playhead, ...ofBreak }, type: PLAYER.PLAYHEAD })
  }

  onRate(playbackRate: number): void {
    this.emit({ data: { playbackRate }, type: PLAYER.RATE_CHANGE })
  }

  onVolume(volume: number, isMuted: boolean): void {
    this.tellMuted(isMuted)
    if (volume === this.volume) return
    this.volume = volume
    this.emit({ data: { volume }, type: PLAYER.VOLUME_CHANGED })
  }

  onDateRange(attributes: Readonly<Record<string, string>>): void {
    const beacon = findBeacon(attributes)
    if (beacon) this.emit({ data: beacon, type: PLAYER.NEW_BEACON })
  }

  /** The picture moves for the first time. */
  protected start(): void {
    this.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  }

  /** Whether ads are shown, before the film or within its stream. */
  protected get isAdShowing(): boolean {
    return this.prerolls.isHolding || (this.breaks?.isInBreak ?? false)
  }

  private loadInto(media: MediaPlayer, source: MediaSource): void {
    const { enableBackgroundAudioMode, muted, volume } = this.props
    media.setMuted(muted)
    media.setVolume(volume)
    media.load({
      artwork: this.video && artworkOf(this.video),
      playsInBackground: enableBackgroundAudioMode,
      subtitle: this.video?.subType ?? 'QOR',
      title: this.video?.title ?? undefined,
      ...source,
    })
  }

  private wait(): void {
    clearTimeout(this.waiting)
    const failure = { code: MEDIA_ERRORS.network, message: 'The stream has dried up' }
    this.waiting = setTimeout(() => this.onFailed(failure), PATIENCE)
  }

  private rest(): void {
    clearTimeout(this.waiting)
    if (playing === this) playing = undefined
  }

  private takeStage(): void {
    if (playing !== this) playing?.giveWay()
    playing = this
  }

  private giveWay(): void {
    this.prerolls.shown?.pause()
    this.emit({ type: CONTROLS.SHOW_CONTROLS })
  }

  private setMuted(isMuted: boolean): void {
    for (const media of this.prerolls.players) media.setMuted(isMuted)
    this.tellMuted(isMuted)
  }

  private tellMuted(isMuted: boolean): void {
    if (isMuted === this.isMuted) return
    this.isMuted = isMuted
    this.emit({ type: isMuted ? PLAYER.MUTED : PLAYER.UNMUTED })
  }
}
