import { slotsOf } from '../framework/displayTime'
import type { PlayerEvent, Playhead } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import type { AdBreak } from '../videoItem'

const { PLAYER } = EVENTS

/** A preroll comes before the film, a midroll within it. */
export type AdType = 'midroll' | 'preroll'

/** Reports the ad breaks within a stream; times are in seconds of the stream. */
export class AdBreaks {
  isInBreak = false

  constructor(
    private readonly breaks: readonly AdBreak[],
    private readonly emit: (event: PlayerEvent, type?: AdType) => void,
  ) {}

  /** Reports the times of all ad breaks. */
  tell(): void {
    if (!this.breaks.length) return
    this.emit({ data: { midrollSlots: slotsOf(this.breaks) }, type: PLAYER.AD_SLOTS_DETECTED })
  }

  /** The time within the current ad break, if any. Also reports when a break starts or ends. */
  follow(time: number): Playhead | undefined {
    if (!this.breaks.length) return undefined
    const present = this.breaks.find(({ end, start }) => start <= time && time < end)
    if (this.isInBreak !== Boolean(present)) {
      this.isInBreak = !this.isInBreak
      if (present) {
        const type = present.start ? 'midroll' : 'preroll'
        this.emit({ data: {}, type: PLAYER.AD_STARTED }, type)
      } else this.emit({ type: PLAYER.AD_ENDED })
    }
    return {
      adCurrentTime: present && Math.floor(time - present.start),
      adDuration: present?.adDuration,
    }
  }
}
