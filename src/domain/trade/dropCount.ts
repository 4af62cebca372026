import { isEmptySlot } from '../roster/places'
import { getEmptyLineupSlots } from '../roster/rosterPlayers'
import type { TeamRoster } from '../roster/types'

interface Exchange {
  /** The players whom the team gets, and those whom it gives. */
  readonly gets: readonly string[]
  readonly gives: readonly string[]
  readonly teamRoster: TeamRoster
}

/** How many players the team has to drop for a trade; with room for all, 0 or less. */
export const getDropCount = ({ gets, gives, teamRoster }: Exchange) => {
  // Who leaves the reserve makes no room for anybody else.
  const inReserve = teamRoster.reserve.flatMap((place) =>
    isEmptySlot(place) ? [] : [place.slot.playerId],
  )
  const leaving = gives.filter((playerId) => !inReserve.includes(playerId))
  return gets.length - leaving.length - getEmptyLineupSlots(teamRoster).length
}
