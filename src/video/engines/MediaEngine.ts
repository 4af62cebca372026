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
import type { Playhead } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import type { ResolvedVideo } from '../videoItem'
import { findBeacon } from './beacon'
import type { EngineProps, LoadRequest, VideoPlayerEngine } from './engine'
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
  /** Hears of everything that the viewer does. */
  protected readonly onCommand?: () => void
  protected video: ResolvedVideo | undefined
  protected captions: readonly MediaCaptions[] = []
  private hasStarted = false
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
    this.media.pause()
    this.onPaused()
  }

  end(): void {
    this.rest()
    this.media.release()
  }

  pause(): void {
    this.isWanted = false
    this.media.pause()
    this.onCommand?.()
  }

  resume(): void {
    this.isWanted = true
    this.media.play()
    this.onCommand?.()
  }

  seek(seconds: number): void {
    this.media.seek(seconds)
    this.onCommand?.()
  }

  mute(): void {
    this.media.setMuted(true)
    this.tellMuted(true)
    this.onCommand?.()
  }

  unmute(): void {
    this.media.setMuted(false)
    this.tellMuted(false)
    this.onCommand?.()
  }

  setVolume(volume: number): void {
    this.media.setVolume(Math.min(1, Math.max(0, volume)))
    this.onCommand?.()
  }

  setPlaybackRate(rate: number): void {
    this.media.setRate(rate)
    this.onCommand?.()
  }

  getPlaybackRate(): number {
    return this.media.rate || 1
  }

  setPiPEnabled(isEnabled: boolean): void {
    this.media.setPictureInPicture(isEnabled)
  }

  protected get emit() {
    const { eventEmitter } = this.props
    return eventEmitter.emit.bind(eventEmitter)
  }

  protected get mcpID() {
    return this.props.currentVideo?.mcpID
  }

  protected open(video: ResolvedVideo, settings: Partial<MediaSource> = {}): void {
    const { autoplay, enableBackgroundAudioMode, muted } = this.props
    this.video = video
    this.captions = []
    this.hasStarted = false
    this.isWanted = autoplay
    this.reportedSecond = undefined
    this.media.setMuted(muted)
    this.media.load({
      address: video.url ?? '',
      artwork: artworkOf(video),
      autoplay,
      playsInBackground: enableBackgroundAudioMode,
      startsAt: video.startFromInSec,
      subtitle: video.subType ?? 'QOR',
      title: video.title ?? undefined,
      ...settings,
    })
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
    // What has loaded counts as playing, but this one waits for its viewer.
    if (!this.isWanted) this.emit({ type: PLAYER.PAUSED })
  }

  onDuration(duration: number): void {
    this.emit({ data: { duration: Math.floor(duration) }, type: PLAYER.DURATION_CHANGED })
  }

  onPlaying(): void {
    clearTimeout(this.waiting)
    if (playing !== this) playing?.giveWay()
    playing = this
    if (this.hasStarted) this.emit({ type: PLAYER.RESUMED })
    else this.start()
    this.hasStarted = true
  }

  onPaused(): void {
    this.rest()
    this.emit({ type: PLAYER.PAUSED })
  }

  onEnded(): void {
    this.rest()
    this.emit({ type: PLAYER.ENDED })
  }

  onBuffering(isBuffering: boolean): void {
    if (isBuffering) {
      this.wait()
      this.emit({ data: {}, type: PLAYER.BUFFERING })
    } else {
      clearTimeout(this.waiting)
      this.emit({ type: PLAYER.BUFFERING_COMPLETED })
    }
  }

  onFailed(failure: MediaFailure): void {
    clearTimeout(this.waiting)
    this.report(failure)
  }

  onSeeking(isSeeking: boolean): void {
    this.emit({ type: isSeeking ? PLAYER.SEEKING : PLAYER.SEEKED })
  }

  /** Players tell the time more often than the seconds change. */
  onTime(currentTime: number, duration: number): void {
    const playhead = this.toPlayhead(currentTime, duration)
    if (playhead.currentTime === this.reportedSecond) return
    this.reportedSecond = playhead.currentTime
    this.emit({ data: playhead, type: PLAYER.PLAYHEAD })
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

  private wait(): void {
    clearTimeout(this.waiting)
    const failure = { code: MEDIA_ERRORS.network, message: 'The stream has dried up' }
    this.waiting = setTimeout(() => this.onFailed(failure), PATIENCE)
  }

  private rest(): void {
    clearTimeout(this.waiting)
    if (playing === this) playing = undefined
  }

  private giveWay(): void {
    this.media.pause()
    this.emit({ type: CONTROLS.SHOW_CONTROLS })
  }

  private tellMuted(isMuted: boolean): void {
    if (isMuted === this.isMuted) return
    this.isMuted = isMuted
    this.emit({ type: isMuted ? PLAYER.MUTED : PLAYER.UNMUTED })
  }
}
