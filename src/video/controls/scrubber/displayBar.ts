import type { MidrollSlot } from '../../framework/displayTime'

const lengthOf = (slots: readonly MidrollSlot[]) =>
  slots.reduce((sum, { duration = 0 }) => sum + duration, 0)

/** A video's length without its ads. */
export const getDisplayDuration = (duration: number, midrollSlots: readonly MidrollSlot[] = []) => {
  const adTime = lengthOf(midrollSlots)
  return duration < adTime ? duration : duration - adTime
}

/** The times of the ad breaks, counted without ads. One at the very start has no mark. */
export const getAdMarks = (midrollSlots: readonly MidrollSlot[] = []): number[] =>
  midrollSlots
    .map(({ start }, index) => start - lengthOf(midrollSlots.slice(0, index)))
    .filter((mark) => mark !== 0)
