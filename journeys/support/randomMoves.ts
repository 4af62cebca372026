import { BENCH, fits, mayBeReserved, RESERVE } from '../../server/leagues/rosters/slots'
import type { League, Roster } from '../../server/leagues/types'
import type { Random } from '../../server/season/random'
import type { Season } from '../../server/season/types'

interface World {
  readonly league: Pick<League, 'slots'>
  readonly season: Season
}

/**
 * Moves a player, who changes places with another one unless he goes to the bench. Injured players often go to the
 * reserve or come back from it.
 */
export const randomMoves = ({ league, season }: World, roster: Roster, random: Random): Roster => {
  const oneOf = (ids: readonly string[]) => (ids.length > 0 ? random.pick(ids) : '')
  const injured = Object.keys(roster).filter((id) => {
    const player = season.player(id)
    return roster[id] === RESERVE || (player && mayBeReserved(player))
  })
  const isOfReserve = injured.length > 0 && random.chance(0.3)
  const one = oneOf(isOfReserve ? injured : Object.keys(roster))
  const player = season.player(one)
  const places = Object.keys(league.slots).filter((place) => player && fits(player, place))
  const place = isOfReserve && roster[one] !== RESERVE ? RESERVE : oneOf(places)
  const holders = Object.keys(roster).filter((id) => id !== one && roster[id] === place)
  const other = place === BENCH ? '' : oneOf(holders)
  return { ...(other && { [other]: roster[one] ?? BENCH }), [one]: place }
}

/** Whether these moves can be taken back: a player who has recovered can't return to the reserve. */
export const canTakeBack = ({ season }: World, roster: Roster, moves: Roster) =>
  Object.keys(moves).every((id) => {
    const player = season.player(id)
    return roster[id] !== RESERVE || (player !== undefined && mayBeReserved(player))
  })
