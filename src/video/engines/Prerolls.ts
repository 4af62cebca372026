import type { MediaPlayer } from '@/platform/video/mediaPlayer'
import { findDueAd } from '../ads/findDueAd'
import type { VideoItem } from '../videoItem'
import type { EngineProps, LoadRequest } from './engine'
import { FilmAd, type Stage } from './FilmAd'

interface Engine {
  /** Plays the films. */
  readonly media: MediaPlayer
  readonly props: Pick<EngineProps, 'getPrerollAd' | 'isStories'>
}

/** The ads before an engine's films. While an ad is showing, `play` and `shown` refer to the ad. */
export class Prerolls {
  /** The ad before the current film, until the film starts. */
  present: FilmAd | undefined
  /** The ad requested while the stream was still being found. */
  private due: ReturnType<typeof findDueAd> | undefined

  constructor(
    private readonly engine: Engine,
    private readonly stage: Stage,
  ) {}

  /** Whether the film is waiting for its ad. */
  get isHolding(): boolean {
    return this.present?.isHolding ?? false
  }

  /** The player that the user sees; `undefined` while it isn't known whether an ad comes. */
  get shown(): MediaPlayer | undefined {
    return this.isHolding ? this.present?.media : this.engine.media
  }

  get players(): readonly MediaPlayer[] {
    return [this.engine.media, this.present?.media ?? []].flat()
  }

  ask(video: VideoItem): void {
    this.due = this.find(video)
  }

  /** Prepares the ad before the next film. Returns whether the film has to wait for it. */
  precede({ currentVideo, retry }: LoadRequest): boolean {
    const { due } = this
    this.leave()
    this.due = undefined
    // An automatic reload after an error brings no second ad.
    if (this.engine.props.getPrerollAd && !retry) {
      this.present = new FilmAd(this.stage, async () => due ?? this.find(currentVideo))
    }
    return this.present !== undefined
  }

  play(): void {
    if (!this.present || this.present.isOver) this.engine.media.play()
    else this.present.play()
  }

  leave(): void {
    this.present?.leave()
    this.present = undefined
  }

  private find(video: VideoItem) {
    const { getPrerollAd, isStories } = this.engine.props
    return getPrerollAd ? findDueAd(getPrerollAd(video), isStories) : undefined
  }
}
