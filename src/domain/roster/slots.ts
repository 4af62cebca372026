import { rosterSlotIdTypeNum } from '@/domain/constants'

const { bench, reserve } = rosterSlotIdTypeNum

/** All functions return false without an id. */
type SlotId = string | null | undefined

export const isBenchSlotId = (slotId: SlotId): boolean => slotId === bench
export const isReserveSlotId = (slotId: SlotId): boolean => slotId === reserve

/** Neither bench nor reserve. */
export const isStarterSlotId = (slotId: SlotId): boolean =>
  Boolean(slotId) && slotId !== bench && slotId !== reserve

/** Starters and bench. */
export const isLineupSlotId = (slotId: SlotId): boolean => Boolean(slotId) && slotId !== reserve
