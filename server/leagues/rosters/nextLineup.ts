import type { Player, Season } from '../../season/types'
import type { League, Roster, WeekNotes } from '../types'
import { emptyPlaces } from './lineups'
import { isLocked } from './locks'
import {
  bringBack,
  emptyPlacesIn,
  isStarting,
  mapPlaces,
  playersOnBench,
  seat,
  seatTheBest,
  startersOf,
} from './seating'
import { BENCH, RESERVE } from './slots'

/** For which week of a league a lineup is made, and when. */
export interface Occasion {
  readonly at: number
  readonly league: League
  readonly season: Season
  readonly week: number
}

export const canPlay =
  ({ at, league, season, week }: Occasion) =>
  (playerId: string) => {
    const player = season.player(playerId)
    if (!player || isLocked(season, league, player, week, at)) return false
    return season.isActive(playerId, week)
  }

/** For choosing the best of several players: those who miss the week come last. */
const worthIn = (occasion: Occasion) => {
  const isReady = canPlay(occasion)
  return ({ id, rating }: Player) => rating - (isReady(id) ? 0 : 2)
}

/** Players on the bench who can still be moved. */
export const playersWaiting = ({ at, league, season, week }: Occasion, lineup: Roster) =>
  playersOnBench(season, lineup).filter((one) => !isLocked(season, league, one, week, at))

/** The players of `roster`: those in reserve stay there, and the others have their places in `lineup`. */
export const arrange = (roster: Roster, lineup: Roster) =>
  mapPlaces(roster, (id, place) => {
    if (place === RESERVE) return RESERVE
    return isStarting(lineup, id) ? (lineup[id] ?? BENCH) : BENCH
  })

/** What a week began with, and what it shows now. */
export interface WeekSoFar extends WeekNotes {
  readonly now: Roster
}

/**
 * The lineup that follows a week with this roster. Its starters stay, newcomers have the places of
 * those who left, and starters who were away are back. `isBack` says who of these can play yet. Empty
 * places go to the starters with whom that week began, and then to the best.
 */
export const lineupAfter = (
  occasion: Occasion,
  { awayIds, before, now, standInIds }: WeekSoFar,
  roster: Roster,
  isBack: (playerId: string) => boolean = () => true,
): Roster => {
  const { league, season } = occasion
  const isReady = canPlay(occasion)
  const worth = worthIn(occasion)

  const staying = arrange(roster, now)
  const left = startersOf(now).flatMap(([id, place]) => (id in roster ? [] : place))
  const newcomers = playersOnBench(season, staying).filter(({ id }) => !(id in now) && isBack(id))
  const lineup = bringBack(season, league, seatTheBest(staying, left, newcomers, worth), {
    before,
    returningIds: awayIds.filter(isBack),
    standInIds,
  })
  const former = startersOf(before).filter(([id]) => isReady(id))
  const full = seat(lineup, emptyPlacesIn(league, lineup), former)
  return seatTheBest(full, emptyPlacesIn(league, full), playersOnBench(season, full), worth)
}

/**
 * Gives the places of missing starters to players on the bench: first to those who have them in
 * `wanted`, then to the best. Places that the manager has left empty stay so.
 */
export const replaceMissing = (
  occasion: Occasion,
  lineup: Roster,
  wanted: Roster,
  leftEmpty: readonly string[],
): Roster => {
  const openIn = (one: Roster) =>
    emptyPlaces(occasion.league, [...Object.values(one), ...leftEmpty])
  const isReady = canPlay(occasion)
  const wishes = startersOf(wanted).filter(([id]) => isReady(id))
  const seated = seat(lineup, openIn(lineup), wishes)
  return seatTheBest(seated, openIn(seated), playersWaiting(occasion, seated), worthIn(occasion))
}
