import {
  type LoadedMedia,
  MEDIA_ERRORS,
  type MediaCaptions,
  type MediaFailure,
  type MediaObserver,
  type PictureInPicture,
} from '@/platform/video/media'
import { MediaPlayer } from '@/platform/video/mediaPlayer'
import type { PlayerEvent, Playhead } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import { type Previews, readPreviews } from '../framework/previewThumbnails'
import type { ResolvedVideo } from '../videoItem'
import { AdBreaks, type AdType } from './adBreaks'
import { findBeacon } from './beacon'
import type { EngineProps, LoadRequest } from './engine'
import type { Prerolls } from './Prerolls'

const { CONTROLS, PLAYER } = EVENTS

/** In ms. A video that has had nothing to play for this long has failed. */
const PATIENCE = 30000

/** Only one video plays at a time: the one that started last. */
let playing: MediaReports | undefined

/** The part of an engine that reports the media player's events to the player on the screen. */
export abstract class MediaReports<Props extends EngineProps = EngineProps>
  implements MediaObserver
{
  readonly media = new MediaPlayer(this)
  abstract readonly prerolls: Prerolls
  protected video: ResolvedVideo | undefined
  protected captions: readonly MediaCaptions[] = []
  /** The film should play as soon as it can. */
  protected isWanted = false
  protected volume = 1
  private breaks: AdBreaks | undefined
  private hasStarted = false
  private isMuted = false
  private previews: Previews | undefined
  private reportedSecond: number | undefined
  private waiting: ReturnType<typeof setTimeout> | undefined

  constructor(public props: Props) {}

  abstract onPictureInPicture(window: PictureInPicture): void
  abstract setCaptionsVisibility(isVisible: boolean): void
  protected abstract report(failure: MediaFailure): void
  /** The time, rounded as this engine does it. */
  protected abstract toPlayhead(currentTime: number, duration: number): Playhead

  onLoading(): void {
    this.endWait()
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
    // A loaded video counts as playing, but this one waits for the user.
    if (!this.isWanted) this.emit({ type: PLAYER.PAUSED })
  }

  onDuration(duration: number): void {
    this.emit({ data: { duration: Math.floor(duration) }, type: PLAYER.DURATION_CHANGED })
  }

  onPlaying(): void {
    this.endWait()
    this.takeStage()
    this.prerolls.leave()
    if (this.hasStarted) this.emit({ type: PLAYER.RESUMED })
    else {
      this.start()
      this.breaks?.tell()
      // The next time is reported even in the same second, since it may be within an ad.
      this.reportedSecond = undefined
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
      this.endWait()
      this.prerolls.present?.onFilmReady()
    }
    if (this.prerolls.isHolding) return
    this.emit(
      isBuffering ? { data: {}, type: PLAYER.BUFFERING } : { type: PLAYER.BUFFERING_COMPLETED },
    )
  }

  onFailed(failure: MediaFailure): void {
    this.endWait()
    this.report(failure)
  }

  onSeeking(isSeeking: boolean): void {
    if (this.prerolls.isHolding) return
    this.emit({ type: isSeeking ? PLAYER.SEEKING : PLAYER.SEEKED })
  }

  /** Reports each second once; media players report more often. */
  onTime(currentTime: number, duration: number): void {
    const playhead = this.toPlayhead(currentTime, duration)
    if (this.prerolls.isHolding || playhead.currentTime === this.reportedSecond) return
    this.reportedSecond = playhead.currentTime
    // Browsers may report a time before the film starts. The start would then hide the ad.
    const ofBreak = this.hasStarted ? this.breaks?.follow(Math.floor(currentTime)) : undefined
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

  /** Called when the film begins to play. */
  protected start(): void {
    this.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  }

  /** Also true while the film waits for its ad. */
  protected get isAdShowing(): boolean {
    return this.prerolls.isHolding || (this.breaks?.isInBreak ?? false)
  }

  protected tellOfAd(event: PlayerEvent, _type: AdType = 'preroll'): void {
    this.emit(event)
  }

  protected get emit() {
    const { eventEmitter } = this.props
    return eventEmitter.emit.bind(eventEmitter)
  }

  /** Prepares for another film: all events from now on belong to it. */
  protected expect({ currentVideo, eventMetadata }: LoadRequest): void {
    this.breaks = new AdBreaks(currentVideo.interstitialAdPositions ?? [], (event, type) =>
      this.tellOfAd(event, type),
    )
    this.video = currentVideo
    this.previews = readPreviews(eventMetadata)
    this.captions = []
    this.hasStarted = false
    this.reportedSecond = undefined
  }

  protected rest(): void {
    this.endWait()
    if (playing === this) playing = undefined
  }

  protected takeStage(): void {
    if (playing !== this) playing?.giveWay()
    playing = this
  }

  protected tellMuted(isMuted: boolean): void {
    if (isMuted === this.isMuted) return
    this.isMuted = isMuted
    this.emit({ type: isMuted ? PLAYER.MUTED : PLAYER.UNMUTED })
  }

  private wait(): void {
    const failure = {
      code: MEDIA_ERRORS.network,
      message: 'The stream has stopped delivering data',
    }
    this.waiting ??= setTimeout(() => this.onFailed(failure), PATIENCE)
  }

  private endWait(): void {
    clearTimeout(this.waiting)
    this.waiting = undefined
  }

  private giveWay(): void {
    this.prerolls.shown?.pause()
    this.emit({ type: CONTROLS.SHOW_CONTROLS })
  }
}
