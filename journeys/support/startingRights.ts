import { startingPlaces } from '../../server/leagues/rosters/lineups'
import { BENCH, fits, isStarterSlot, RESERVE } from '../../server/leagues/rosters/slots'
import type { League, Roster } from '../../server/leagues/types'
import type { Season } from '../../server/season/types'

export type Ids = readonly string[]

export const isStarting = (lineup: Roster, id: string) => isStarterSlot(lineup[id] ?? BENCH)
export const startersIn = (lineup: Roster = {}): Ids =>
  Object.keys(lineup).filter((id) => isStarting(lineup, id))
export const without = (ids: Ids, others: Ids): Ids => ids.filter((id) => !others.includes(id))

/**
 * A player's right to start:
 * - `starter`: whenever they can play
 * - `standIn`: only while a starter is away
 * - `heir`: a newcomer for a starter who was away; the better of the heir and the stand-in starts
 * - `unclear`: the rules leave open whether the player starts
 */
export type Right = 'heir' | 'standIn' | 'starter' | 'unclear'

/** A lineup, and the players with a right to start, some of them on the bench. */
export interface Standing {
  readonly lineup: Roster
  readonly rights: ReadonlyMap<string, Right>
  readonly week: number
}

/** Follows who has come into a team's lineup, and why. */
export const createRights = (league: League, season: Season) => {
  const canStart = ([first, ...others]: Ids, places: Ids): boolean => {
    const player = first === undefined ? undefined : season.player(first)
    if (!player) return true
    return [...new Set(places)].some(
      (place) =>
        fits(player, place) && canStart(others, places.toSpliced(places.indexOf(place), 1)),
    )
  }
  /** A player can start instead of this starter, or at an empty place, if the others may change places. */
  const canReplace = (lineup: Roster, id: string, starter?: string) =>
    canStart([id, ...without(startersIn(lineup), [starter ?? ''])], startingPlaces(league))

  /** Newcomers may have the place of a starter in view. From next week on, they may have any leaver's. */
  const withNewcomers = ({ lineup, rights, ...was }: Standing, roster: Roster, week: number) => {
    const leavers = without([...rights.keys()], Object.keys(roster))
    const isHeir = was.week === week && !leavers.some((id) => isStarting(lineup, id))
    const newcomers = leavers.length > 0 ? without(Object.keys(roster), Object.keys(lineup)) : []
    return new Map([
      ...rights,
      ...newcomers.map((id): [string, Right] => [id, isHeir ? 'heir' : 'unclear']),
    ])
  }

  /** Players whom the manager starts are starters. Without a substitute, a benched one may be back next week. */
  const afterMoves = (was: Standing, lineup: Roster): Standing => {
    const rights = new Map(was.rights)
    for (const [id, place] of Object.entries(lineup)) {
      const wasStarting = isStarting(was.lineup, id)
      if (isStarterSlot(place)) rights.set(id, (wasStarting && rights.get(id)) || 'starter')
      else if (wasStarting && place === BENCH && !canReplace(lineup, id)) rights.delete(id)
      else if (rights.has(id) && (wasStarting || place === RESERVE)) rights.set(id, 'unclear')
    }
    return { ...was, lineup, rights }
  }

  /** The league replaces players who are away. Stand-ins become starters once nobody is. */
  const afterChange = (was: Standing, lineup: Roster, week: number): Standing => {
    const rights = new Map<string, Right>()
    for (const [id, right] of withNewcomers(was, lineup, week)) {
      const isBeaten = season.isActive(id, week) && (was.week < week || isStarting(was.lineup, id))
      if (isStarting(lineup, id)) rights.set(id, right)
      else if (lineup[id] === RESERVE) rights.set(id, 'unclear')
      else if (lineup[id] === BENCH && !isBeaten)
        rights.set(id, right === 'standIn' ? 'unclear' : right)
    }
    const starters = startersIn(lineup)
    const away = without([...rights.keys()], starters).filter((id) => lineup[id] === BENCH)
    const standIns = starters.filter(
      (id) => rights.get(id) !== 'starter' && away.some((one) => canReplace(lineup, one, id)),
    )
    for (const id of without(starters, standIns)) rights.set(id, 'starter')
    // If there are more stand-ins than players who will be back, some of them are starters.
    const isClear = standIns.length <= away.filter((id) => rights.get(id) !== 'unclear').length
    for (const id of standIns) rights.set(id, isClear ? (rights.get(id) ?? 'standIn') : 'unclear')
    return { lineup, rights, week }
  }
  return { afterChange, afterMoves, canReplace, withNewcomers }
}
