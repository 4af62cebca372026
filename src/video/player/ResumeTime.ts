import type { VideoItem } from '../videoItem'
import { findLeftTime } from './watchHistory'

/**
 * The time at which the user left a long film. The film doesn't wait for this time, which may load
 * slowly.
 */
export class ResumeTime {
  /** In seconds; missing until known, and if the film starts at the beginning. */
  time: number | undefined
  private goOn: ((time: number) => void) | undefined

  constructor(video: VideoItem) {
    this.find(video)
  }

  /** For a film that has started without the time: calls `goOn` as soon as the time is known. */
  whenLate(goOn: (time: number) => void): void {
    if (this.time === undefined) this.goOn = goOn
    else goOn(this.time)
  }

  private async find(video: VideoItem): Promise<void> {
    this.time = await findLeftTime(video)
    if (this.time !== undefined) this.goOn?.(this.time)
  }
}
