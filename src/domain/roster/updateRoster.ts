import type { RosterPlayerSlot, RosterUpdate } from './types'

interface RosterChange {
  readonly roster: readonly RosterPlayerSlot[]
  readonly nextRoster: readonly RosterPlayerSlot[]
  readonly updateType: RosterUpdate
}

const placeOf = ({ playerId, rosterSlotId }: RosterPlayerSlot) => `${playerId} ${rosterSlotId}`

/** Marks players who are new or have moved, so that their rows can show it. */
export const updateRoster = ({
  nextRoster,
  roster,
  updateType,
}: RosterChange): readonly RosterPlayerSlot[] => {
  // The first load of a week isn't a change.
  if (!roster.length) return nextRoster
  const before = new Set(roster.map(placeOf))
  return nextRoster.map((entry) =>
    !entry.playerId || before.has(placeOf(entry)) ? entry : { ...entry, updateType },
  )
}
