import type { AdBreak } from '../videoItem'

/** An ad inside a stream, in the stream's own seconds. */
export interface MidrollSlot {
  readonly duration?: number | undefined
  readonly start: number
}

const NO_SLOTS: readonly MidrollSlot[] = []

export const slotsOf = (breaks: readonly AdBreak[] = []): readonly MidrollSlot[] =>
  breaks.map(({ adDuration: duration, start }) => ({ duration, start }))

interface InStream {
  readonly currentTime: number
  readonly midrollSlots?: readonly MidrollSlot[] | undefined
}

/** The displayed time: the stream's time without the ads before it. */
export const toDisplayCurrentTime = ({ currentTime, midrollSlots = NO_SLOTS }: InStream) =>
  midrollSlots
    .filter(({ duration = 0, start }) => start + duration <= currentTime)
    .reduce((time, { duration = 0 }) => time - duration, currentTime)

interface Displayed {
  readonly displayTime: number
  readonly midrollSlots?: readonly MidrollSlot[] | undefined
}

/** The stream's time for a displayed time. Where an ad starts, this is the end of the ad. */
export const displayTimeToCurrentTime = ({ displayTime, midrollSlots = NO_SLOTS }: Displayed) =>
  midrollSlots.reduce(
    (time, { duration = 0, start }) => (start <= time ? time + duration : time),
    Math.max(0, displayTime),
  )
