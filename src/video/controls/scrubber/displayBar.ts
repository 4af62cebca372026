import type { MidrollSlot } from '../../framework/displayTime'

const lengthOf = (slots: readonly MidrollSlot[]) =>
  slots.reduce((sum, { duration = 0 }) => sum + duration, 0)

/** How long a video is without its ads. */
export const getDisplayDuration = (duration: number, midrollSlots: readonly MidrollSlot[] = []) => {
  const adTime = lengthOf(midrollSlots)
  return duration < adTime ? duration : duration - adTime
}

/** At which displayed times ads come; one before the video begins isn't marked. */
export const getAdMarks = (midrollSlots: readonly MidrollSlot[] = []): number[] =>
  midrollSlots
    .map(({ start }, index) => start - lengthOf(midrollSlots.slice(0, index)))
    .filter((mark) => mark !== 0)
