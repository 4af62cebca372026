import { type AdMoment, reportAd, type VideoAd } from '@/platform/services/adPlayer'
import type { MediaObserver, PictureInPicture } from '@/platform/video/media'
import type { MediaPlayer } from '@/platform/video/mediaPlayer'
import type { PlayerEvent } from '../framework/eventData'
import { EVENTS } from '../framework/events'

const { PLAYER } = EVENTS

/** In milliseconds: how long a film that could begin waits for its ad to do so. */
const PATIENCE = 300
/** In milliseconds; an ad that stands still for longer is over. */
const LONGEST_STALL = 5000

const nothing = () => undefined

const QUARTERS: readonly AdMoment[] = ['firstQuartile', 'midpoint', 'thirdQuartile']

/** What an ad asks of the engine whose film it comes before. */
export interface Stage {
  /** Nothing holds the film back any longer. */
  readonly beginFilm: () => unknown
  readonly emit: (event: PlayerEvent) => void
  /** Begins to play a file in front of the film, if the viewer wants to see anything. */
  readonly open: (observer: MediaObserver, address: string) => MediaPlayer
  readonly onPictureInPicture: (window: PictureInPicture) => void
  readonly onVolume: (volume: number, isMuted: boolean) => void
  /** Makes all other videos silent. */
  readonly take: () => void
}

/**
 * Plays the ad before a film, which gets ready behind it. An ad that isn't there in time doesn't
 * come at all.
 */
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

  /** Whether the film waits for it now. */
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

  /** The film has taken its place, or another one has. */
  leave(): void {
    const hasPlayed = this.reportedSecond !== undefined
    clearTimeout(this.limit)
    this.phase = 'over'
    if (hasPlayed) this.stage.emit({ type: PLAYER.AD_ENDED })
    // Its picture goes first.
    queueMicrotask(() => this.media?.release())
  }

  // What its media player tells.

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
    // Rounded up, it could be skipped too early.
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

  /** Its last picture stays until the film moves. */
  private finish(): void {
    if (!this.isHolding) return
    clearTimeout(this.limit)
    this.phase = 'over'
    this.media?.pause()
    this.stage.beginFilm()
  }
}
