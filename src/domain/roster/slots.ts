import { rosterSlotIdTypeNum } from '@/domain/constants'

const { bench, reserve } = rosterSlotIdTypeNum

/** No id is that of no slot. */
type SlotId = string | null | undefined

export const isBenchSlotId = (slotId: SlotId): boolean => slotId === bench
export const isReserveSlotId = (slotId: SlotId): boolean => slotId === reserve

/** A place that counts: neither bench nor reserve. */
export const isStarterSlotId = (slotId: SlotId): boolean =>
  Boolean(slotId) && slotId !== bench && slotId !== reserve

/** Starting places and the bench. */
export const isLineupSlotId = (slotId: SlotId): boolean => Boolean(slotId) && slotId !== reserve
