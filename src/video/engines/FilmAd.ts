import { type AdMoment, reportAd, type VideoAd } from '@/platform/services/adPlayer'
import type { MediaObserver, PictureInPicture } from '@/platform/video/media'
import type { MediaPlayer } from '@/platform/video/mediaPlayer'
import type { PlayerEvent } from '../framework/eventData'
import { EVENTS } from '../framework/events'

const { PLAYER } = EVENTS

/** In ms. A film that is ready to play waits this long for its ad to start. */
const PATIENCE = 300
/** In ms. An ad that stalls for longer is ended. */
const LONGEST_STALL = 5000

const nothing = () => undefined

const QUARTERS: readonly AdMoment[] = ['firstQuartile', 'midpoint', 'thirdQuartile']

/** What an ad needs from the engine that plays the film after it. */
export interface Stage {
  /** Called when the film may start. */
  readonly beginFilm: () => unknown
  readonly emit: (event: PlayerEvent) => void
  /** Opens a file over the film. It plays at once unless the user has paused. */
  readonly open: (observer: MediaObserver, address: string) => MediaPlayer
  readonly onPictureInPicture: (window: PictureInPicture) => void
  readonly onVolume: (volume: number, isMuted: boolean) => void
  /** Pauses all other videos. */
  readonly take: () => void
}

/** Plays the ad before a film while the film loads. An ad that isn't ready in time is left out. */
export class FilmAd implements MediaObserver {
  media: MediaPlayer | undefined
  private ad: VideoAd | undefined
  private phase: 'unasked' | 'awaited' | 'playing' | 'over' = 'unasked'
  private isFilmReady = false
  private quarters = 0
  private reportedSecond: number | undefined
  private limit: ReturnType<typeof setTimeout> | undefined

  constructor(
    private readonly stage: Stage,
    private readonly find: () => Promise<VideoAd | undefined>,
  ) {}

  /** Whether the film is waiting for the ad. */
  get isHolding(): boolean {
    return this.phase === 'awaited' || this.phase === 'playing'
  }

  get isOver(): boolean {
    return this.phase === 'over'
  }

  async play(): Promise<void> {
    this.media?.play()
    if (this.phase !== 'unasked') return
    this.phase = 'awaited'
    this.limitWait()
    this.ad = await this.find()
    if (this.phase !== 'awaited') return
    if (this.ad) this.media = this.stage.open(this, this.ad.address)
    else this.finish()
  }

  onFilmReady(): void {
    if (this.isFilmReady) return
    this.isFilmReady = true
    this.limitWait()
  }

  skip(): void {
    if (!this.isHolding) return
    this.report('skip')
    this.finish()
  }

  report(moment: AdMoment): void {
    if (this.ad) reportAd(this.ad, moment)
  }

  /** Called when the film starts, another one is loaded or the player closes. */
  leave(): void {
    const hasPlayed = this.reportedSecond !== undefined
    clearTimeout(this.limit)
    this.phase = 'over'
    if (hasPlayed) this.stage.emit({ type: PLAYER.AD_ENDED })
    // Released later, after the ad's picture has been removed from the screen.
    queueMicrotask(() => this.media?.release())
  }

  onPlaying(): void {
    if (!this.isHolding) return
    this.stage.take()
    if (this.phase === 'playing') this.stage.emit({ type: PLAYER.RESUMED })
    else this.begin()
  }

  onTime(currentTime: number, length: number): void {
    const duration = length || this.ad?.duration
    if (this.phase !== 'playing' || !duration) return
    const passed = QUARTERS.slice(this.quarters, Math.floor((4 * currentTime) / duration))
    this.quarters += passed.length
    for (const moment of passed) this.report(moment)
    // Rounded down: otherwise "Skip Ad" could appear too early.
    const adCurrentTime = Math.floor(currentTime)
    if (adCurrentTime === this.reportedSecond) return
    this.reportedSecond = adCurrentTime
    this.stage.emit({ data: { adCurrentTime, adDuration: duration }, type: PLAYER.PLAYHEAD })
  }

  onBuffering(isBuffering: boolean): void {
    if (this.phase !== 'playing') return
    clearTimeout(this.limit)
    if (isBuffering) this.limit = setTimeout(() => this.finish(), LONGEST_STALL)
    this.stage.emit(
      isBuffering ? { data: {}, type: PLAYER.BUFFERING } : { type: PLAYER.BUFFERING_COMPLETED },
    )
  }

  onPaused(): void {
    if (this.phase === 'playing') this.stage.emit({ type: PLAYER.PAUSED })
  }

  onEnded(): void {
    this.report('complete')
    this.finish()
  }

  onFailed(): void {
    this.finish()
  }

  onPictureInPicture(window: PictureInPicture): void {
    this.stage.onPictureInPicture(window)
  }

  onVolume(volume: number, isMuted: boolean): void {
    this.stage.onVolume(volume, isMuted)
  }

  readonly onDateRange = nothing
  readonly onDuration = nothing
  readonly onLoaded = nothing
  readonly onLoading = nothing
  readonly onRate = nothing
  readonly onSeeking = nothing

  private begin(): void {
    clearTimeout(this.limit)
    this.phase = 'playing'
    this.reportedSecond = 0
    const { clickThroughUrl, duration, skippableAfter } = this.ad ?? {}
    this.stage.emit({ data: { adDuration: duration }, type: PLAYER.DURATION_CHANGED })
    this.stage.emit({
      data: { adClickThroughUrl: clickThroughUrl, adSkippableAfter: skippableAfter },
      type: PLAYER.AD_STARTED,
    })
    this.report('impression')
  }

  private limitWait(): void {
    if (this.phase !== 'awaited' || !this.isFilmReady) return
    this.limit = setTimeout(() => this.finish(), PATIENCE)
  }

  /** The ad's last picture stays until the film starts. */
  private finish(): void {
    if (!this.isHolding) return
    clearTimeout(this.limit)
    this.phase = 'over'
    this.media?.pause()
    this.stage.beginFilm()
  }
}
