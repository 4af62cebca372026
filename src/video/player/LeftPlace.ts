import type { VideoItem } from '../videoItem'
import { findLeftTime } from './watchHistory'

/** Where a long film goes on. Its first picture doesn't wait for the answer, which may come late. */
export class LeftPlace {
  /** In seconds; missing until it is known, and for a film without one. */
  time: number | undefined
  private goOn: ((time: number) => void) | undefined

  constructor(video: VideoItem) {
    this.find(video)
  }

  /** Hears of a place that wasn't known when the film began. */
  whenLate(goOn: (time: number) => void): void {
    if (this.time === undefined) this.goOn = goOn
  }

  private async find(video: VideoItem): Promise<void> {
    this.time = await findLeftTime(video)
    if (this.time !== undefined) this.goOn?.(this.time)
  }
}
