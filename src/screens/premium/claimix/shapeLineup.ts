/*
 * Assigns the team's players and the suggested ones to the league's starting slots by points, and
 * lists for each slot its starters and the players left over. `getCandidates` builds one list,
 * best first, and `shapeLineup` lets each slot in turn take the best who are still free.
 * Assignments are kept in a map with the candidate objects as keys, so the same objects have to be
 * used up to the end; a copy wouldn't be found.
 */
import { rosterSlotAbbrNameList } from '@/domain/constants'
import type { GameConfig, RosterSlotConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { doesExist } from '@/util/values'

/** A player for a slot, from the team or from the suggestions. */
interface LineupEntry {
  /** The player's person id. */
  readonly id: string
  /**
   * `undefined` if there is no figure for the player; such a player sorts as 0.
   */
  readonly points: number | undefined
  readonly rostered: boolean
  readonly starts: boolean
}

export interface LineupSection {
  readonly id: string
  readonly title: string
  /** The starters, then the players behind them, each best first. */
  readonly data: readonly LineupEntry[]
}

interface OwnPlayer {
  /** Locked players keep their slots. */
  readonly isLocked: boolean
  readonly personId: string
  readonly position: string
  readonly rosterSlotId: string
}

interface Sources {
  readonly leagueSettings: Pick<LeagueSettings, 'rosterSlotIds' | 'rosterSlots'> | null | undefined
  readonly pointsOf: (personId: string) => number | undefined
  readonly roster: readonly OwnPlayer[]
  readonly rosterSlots: GameConfig['rosterSlots'] | null | undefined
  readonly suggestions: readonly { readonly id: string; readonly positionId: string }[]
}

/**
 * Used only while places are given out; `entryOf` leaves the slot fields and the lock out of the
 * result.
 */
interface Candidate extends Omit<LineupEntry, 'starts'> {
  /** Slots in which the player can start. */
  readonly slotIds: readonly string[]
  /** The slot that lists the player if they don't start. */
  readonly homeId: string | undefined
  readonly isLocked: boolean
}

const { BN, RES } = rosterSlotAbbrNameList

/**
 * Missing points count as 0, which puts such a player ahead of one with negative points.
 */
const bestFirst = (one: Candidate, other: Candidate) => (other.points || 0) - (one.points || 0)

/** The team's players, except those in reserve, and the suggested ones. */
const getCandidates = (
  { pointsOf, roster, rosterSlots, suggestions }: Sources,
  slots: readonly RosterSlotConfig[],
): readonly Candidate[] => {
  const own = roster
    .filter(({ rosterSlotId }) => rosterSlots?.[rosterSlotId]?.abbr !== RES.abbr)
    .map(({ isLocked, personId, position, rosterSlotId }) => {
      // `slots` comes with the narrowest first, so `fitting[0]` is the most specific slot: a back
      // on the bench is listed under RB, not under W/R.
      const fitting = slots
        .filter(({ playerPositions }) => playerPositions.includes(position))
        .map((slot) => slot.rosterSlotId)
      // Empty for a bench player, since `slots` has only starting slots. A locked bench player so
      // has no slot to start in, but still gets a home from `fitting`.
      const held = slots.some((slot) => slot.rosterSlotId === rosterSlotId) ? [rosterSlotId] : []
      return {
        homeId: held[0] ?? fitting[0],
        id: personId,
        isLocked,
        points: pointsOf(personId),
        rostered: true,
        slotIds: isLocked ? held : fitting,
      }
    })
  // Built from the whole roster, including the reserve, so that a suggested player who is in
  // reserve isn't listed as a new one.
  const ownIds = new Set(roster.map(({ personId }) => personId))
  // `positionId` is used as a slot id: a suggested player can start in that slot alone and is
  // listed there otherwise.
  const suggested = suggestions
    .filter(({ id }) => !ownIds.has(id))
    .map(({ id, positionId }) => ({
      homeId: positionId,
      id,
      isLocked: false,
      points: pointsOf(id),
      rostered: false,
      slotIds: [positionId],
    }))
  // Own players go first, and as sorting is stable, they stay ahead of suggested players with
  // equal points.
  return [...own, ...suggested].sort(bestFirst)
}

/** The best lineup that is still possible: the starters of each slot, then the players behind them. */
export const shapeLineup = (sources: Sources): readonly LineupSection[] => {
  const { leagueSettings, rosterSlots } = sources
  // Keeps the league's order, which the sections follow later. Ids without a configuration are
  // dropped.
  const slots = (leagueSettings?.rosterSlotIds ?? [])
    .map((id) => rosterSlots?.[id])
    .filter(doesExist)
    .filter(({ abbr }) => abbr !== BN.abbr && abbr !== RES.abbr)
  // Slots for few positions are filled first.
  const narrowFirst = [...slots].sort(
    (one, other) => one.playerPositions.length - other.playerPositions.length,
  )
  const candidates = getCandidates(sources, narrowFirst)
  // Locked players get their places before anybody else. They have at most one slot id, so each
  // gives one entry or none.
  const placeOf = new Map(
    candidates.flatMap((one) => (one.isLocked ? one.slotIds.map((id) => [one, id] as const) : [])),
  )
  // With wide slots first, a back could use up the W/R place although an RB place is free, and a
  // receiver would be left without one.
  for (const { rosterSlotId } of narrowFirst) {
    // Counts the places that locked players already hold: of 2 places with 1 locked, 1 is left to
    // fill.
    const taken = [...placeOf.values()].filter((id) => id === rosterSlotId).length
    const count = leagueSettings?.rosterSlots[rosterSlotId]?.num ?? 0
    // The candidates are sorted, so the first ones are the best. `Math.max` matters if more
    // players are locked than there are places: `slice(0, -1)` would take all but the last one.
    const next = candidates
      .filter((one) => !placeOf.has(one) && one.slotIds.includes(rosterSlotId))
      .slice(0, Math.max(0, count - taken))
    for (const one of next) placeOf.set(one, rosterSlotId)
  }
  const entryOf = ({ id, points, rostered }: Candidate, starts: boolean) => ({
    id,
    points,
    rostered,
    starts,
  })
  return slots
    .map(({ name, rosterSlotId: id }) => {
      // Filtering keeps the order by points, so a locked starter can stand below a better one.
      const starters = candidates.filter((one) => placeOf.get(one) === id)
      // Someone who doesn't start appears only under their home slot, even if several slots would
      // fit; without a home they appear nowhere.
      const others = candidates.filter((one) => !placeOf.has(one) && one.homeId === id)
      const data = [
        ...starters.map((one) => entryOf(one, true)),
        ...others.map((one) => entryOf(one, false)),
      ]
      return { data, id, title: name ?? '' }
    })
    .filter(({ data }) => data.length > 0)
}
