/*
 * Tells what kind of slot a roster place is and whether it is empty, looking only at its `slot`
 * and leaving the decision to the id checks and `layout`.
 */
import * as layout from './layout'
import { isBenchSlotId, isReserveSlotId, isStarterSlotId } from './slots'
import type { TeamRosterSlot } from './types'

export const isBenchSlot = ({ slot }: TeamRosterSlot): boolean => isBenchSlotId(slot.rosterSlotId)
export const isReserveSlot = ({ slot }: TeamRosterSlot): boolean =>
  isReserveSlotId(slot.rosterSlotId)
export const isStarterSlot = ({ slot }: TeamRosterSlot): boolean =>
  isStarterSlotId(slot.rosterSlotId)

export const isEmptySlot = ({ slot }: TeamRosterSlot): boolean => layout.isEmptySlot(slot)
