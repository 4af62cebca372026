/*
 * Turns a move between two slots into the new slot id of each player involved. The kind of
 * displacement decides whether the two trade slots or one of them goes to the bench.
 */
import { benchRosterSlotConfig } from '@/domain/constants'
import { getTeamRosterDisplacement, teamRosterDisplacementEnums } from './displacement'
import type { TeamRosterSlot } from './types'

type LineupMove = Parameters<typeof getTeamRosterDisplacement>[0]

const BENCH = benchRosterSlotConfig.rosterSlotId
const { bumpSource, bumpTarget, none } = teamRosterDisplacementEnums

const slotOf = ({ slotConfig }: TeamRosterSlot) => slotConfig.rosterSlotId

/** The new slot of each player who moves. Empty if the move isn't possible. */
export const getLineupEdits = (move: LineupMove) => {
  const { sourceSlot, targetSlot } = move
  const kind = getTeamRosterDisplacement(move)
  if (kind === none) return []
  // With `bumpTarget`, the target's player goes to the bench instead of the source's slot; with
  // `bumpSource`, the source's player goes there instead of the target's slot.
  const moved = [
    [sourceSlot, kind === bumpSource ? BENCH : slotOf(targetSlot)],
    [targetSlot, kind === bumpTarget ? BENCH : slotOf(sourceSlot)],
  ] as const
  // An empty slot has no player to move, so a move into one gives a single edit.
  return moved
    .map(([{ slot }, rosterSlotId]) => ({ playerId: slot.playerId, rosterSlotId }))
    .filter(({ playerId }) => playerId)
}
