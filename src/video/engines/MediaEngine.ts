import type { MediaSource } from '@/platform/video/media'
import { MediaPlayer } from '@/platform/video/mediaPlayer'
import { getCaptionLook } from '../controls/captions/captionLook'
import type { CaptionStyles } from '../controls/captions/captionStyles'
import { EVENTS } from '../framework/events'
import type { VideoItem } from '../videoItem'
import type { EngineProps, LoadRequest, VideoPlayerEngine } from './engine'
import { MediaReports } from './MediaReports'
import { Prerolls } from './Prerolls'
import { artworkOf } from './posterOf'

const { COMPONENT, PLAYER } = EVENTS

/** What `AnvatoEngine` and `TheoEngine` have in common: each controls a media player. */
export abstract class MediaEngine<Props extends EngineProps = EngineProps>
  extends MediaReports<Props>
  implements VideoPlayerEngine
{
  readonly prerolls = new Prerolls(this, {
    beginFilm: () => this.isWanted && this.media.play(),
    emit: (event) => this.tellOfAd(event),
    onPictureInPicture: (window) => this.onPictureInPicture(window),
    onVolume: (volume, isMuted) => this.onVolume(volume, isMuted),
    open: (observer, address) => {
      const media = new MediaPlayer(observer)
      this.loadInto(media, { address, autoplay: this.isWanted })
      return media
    },
    take: () => this.takeStage(),
  })
  /** Called for the user's actions, such as pausing or seeking. */
  protected readonly onCommand?: () => void
  protected readonly onPictureInPictureRefused?: () => void
  private isAnnounced = false

  abstract load(request: LoadRequest): void
  abstract setFullscreen(isFullscreen: boolean): void

  /** Tells the player that the engine is ready, once only. */
  announce(): void {
    if (this.isAnnounced) return
    this.isAnnounced = true
    this.props.eventEmitter.emitAndSave({
      data: { frameworkType: 'player' },
      type: COMPONENT.COMPONENT_READY,
    })
  }

  /** Called when the screen is hidden, perhaps only for a while. */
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
  }

  unmute(): void {
    this.setMuted(false)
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

  /** Requests the ad of a video while its stream is still being found, if one is due. */
  prepareAd(video: VideoItem): void {
    if (this.props.autoplay) this.prerolls.ask(video)
  }

  skipAd(): void {
    this.isWanted = true
    this.prerolls.present?.skip()
  }

  /** Called when the user opens the advertiser's page. */
  followAd(): void {
    this.prerolls.present?.report('click')
  }

  protected get mcpID() {
    return this.props.currentVideo?.mcpID
  }

  protected open(request: LoadRequest, settings: Partial<MediaSource> = {}): void {
    const { startFromInSec, url } = request.currentVideo
    const hasToWait = this.prerolls.precede(request)
    this.expect(request)
    // If the user pressed "Play" before the stream was found, the video starts by itself.
    this.isWanted ||= this.props.autoplay
    const autoplay = this.isWanted
    this.loadInto(this.media, {
      address: url ?? '',
      autoplay: autoplay && !hasToWait,
      readsAhead: hasToWait,
      startsAt: startFromInSec,
      ...settings,
    })
    if (autoplay && hasToWait) this.prerolls.play()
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

  private setMuted(isMuted: boolean): void {
    for (const media of this.prerolls.players) media.setMuted(isMuted)
    // Each new video is also muted or unmuted by the player itself; only a change counts as an
    // action of the user.
    if (isMuted !== this.props.muted) this.onCommand?.()
    this.tellMuted(isMuted)
  }
}
