import type { MediaPlayer } from '@/platform/video/mediaPlayer'
import { findDueAd } from '../ads/findDueAd'
import type { VideoItem } from '../videoItem'
import type { EngineProps, LoadRequest } from './engine'
import { FilmAd, type Stage } from './FilmAd'

interface Engine {
  /** Shows its films. */
  readonly media: MediaPlayer
  readonly props: Pick<EngineProps, 'getPrerollAd' | 'isStories'>
}

/** The ads before an engine's films: whoever leads the player leads what it shows now. */
export class Prerolls {
  /** What comes before the film, until that moves. */
  present: FilmAd | undefined
  /** Asked for while the stream was being found. */
  private due: ReturnType<typeof findDueAd> | undefined

  constructor(
    private readonly engine: Engine,
    private readonly stage: Stage,
  ) {}

  /** Whether the film waits. */
  get isHolding(): boolean {
    return this.present?.isHolding ?? false
  }

  /** What the viewer sees, or nothing while it is open whether an ad comes. */
  get shown(): MediaPlayer | undefined {
    return this.isHolding ? this.present?.media : this.engine.media
  }

  get players(): readonly MediaPlayer[] {
    return [this.engine.media, this.present?.media ?? []].flat()
  }

  ask(video: VideoItem): void {
    this.due = this.find(video)
  }

  /** Takes the place before the next film, and says whether that has to wait. */
  precede({ currentVideo, retry }: LoadRequest): boolean {
    const { due } = this
    this.leave()
    this.due = undefined
    // A film that is loaded again by itself has had its ad.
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
