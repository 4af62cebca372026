import { rosterSlotIdTypeNum } from '@/domain/constants'

const { bench, reserve } = rosterSlotIdTypeNum

export const isBenchSlotId = (slotId: string): boolean => slotId === bench
export const isReserveSlotId = (slotId: string): boolean => slotId === reserve

/** A place that counts: neither bench nor reserve. */
export const isStarterSlotId = (slotId: string): boolean =>
  slotId !== '' && slotId !== bench && slotId !== reserve

/** Starting places and the bench. */
export const isLineupSlotId = (slotId: string): boolean => slotId !== '' && slotId !== reserve
