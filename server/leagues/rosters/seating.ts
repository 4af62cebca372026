import { highestFirst } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import type { League, Roster } from '../types'
import { emptyPlaces, startingPlaces } from './lineups'
import { BENCH, fits, isStarterSlot, RESERVE } from './slots'

export type Seat = readonly [playerId: string, place: string]

export const mapPlaces = (roster: Roster, placeOf: (id: string, place: string) => string): Roster =>
  Object.fromEntries(Object.entries(roster).map(([id, place]) => [id, placeOf(id, place)]))

export const isStarting = (lineup: Roster, playerId: string) =>
  isStarterSlot(lineup[playerId] ?? BENCH)

export const startersOf = (lineup: Roster): readonly Seat[] =>
  Object.entries(lineup).filter(([, place]) => isStarterSlot(place))

export const emptyPlacesIn = (league: League, lineup: Roster) =>
  emptyPlaces(league, Object.values(lineup))

/** Moves players from the bench to open places; the first wishes count most. */
export const seat = (lineup: Roster, open: readonly string[], wishes: readonly Seat[]): Roster => {
  const seated: Record<string, string> = { ...lineup }
  const left = [...open]
  for (const [playerId, place] of wishes) {
    if (seated[playerId] !== BENCH || !left.includes(place)) continue
    seated[playerId] = place
    left.splice(left.indexOf(place), 1)
  }
  return seated
}

export const playersOnBench = (season: Season, lineup: Roster) =>
  Object.keys(lineup)
    .filter((id) => lineup[id] === BENCH)
    .flatMap((id) => season.player(id) ?? [])

/** Gives each open place to the player who is worth most, among those on the bench who fit. */
export const seatTheBest = (
  lineup: Roster,
  open: readonly string[],
  players: readonly Player[],
  worth: (player: Player) => number,
): Roster => {
  if (open.length === 0) return lineup
  const best = highestFirst(players, worth)
  const wishes = open.flatMap((place) =>
    best.filter((player) => fits(player, place)).map(({ id }): Seat => [id, place]),
  )
  return seat(lineup, open, wishes)
}

/**
 * Brings these players into the lineup, the first ones above all. Others may move for them, but
 * nobody goes to the bench.
 */
const makeRoom = (
  season: Season,
  { slots }: League,
  lineup: Roster,
  playerIds: readonly string[],
): Roster => {
  const next: Record<string, string> = { ...lineup }
  const holdersOf = (place: string) => Object.keys(next).filter((id) => next[id] === place)
  const settle = (playerId: string, tried: Set<string>): boolean => {
    const player = season.player(playerId)
    const places = Object.keys(slots).filter(
      (place) => isStarterSlot(place) && !tried.has(place) && player && fits(player, place),
    )
    const place =
      places.find((one) => holdersOf(one).length < (slots[one] ?? 0)) ??
      places.find((one) => {
        if (tried.has(one)) return false
        tried.add(one)
        return holdersOf(one).some((holder) => settle(holder, tried))
      })
    if (place !== undefined) next[playerId] = place
    return place !== undefined
  }
  for (const id of playerIds) if (next[id] === BENCH) settle(id, new Set())
  return next
}

/**
 * A lineup of these players, the first ones above all. They have the places that they wish for, if
 * possible; there, too, the first wishes count most.
 */
export const lineUp = (
  season: Season,
  league: League,
  roster: Roster,
  playerIds: readonly string[],
  wishes: readonly Seat[],
): Roster => {
  const bench = mapPlaces(roster, (_, place) => (place === RESERVE ? RESERVE : BENCH))
  const places = startingPlaces(league)
  const first = [...new Set(playerIds)].filter((id) => bench[id] === BENCH).slice(0, places.length)
  const asWished = seat(
    bench,
    places,
    wishes.filter(([id]) => first.includes(id)),
  )
  // Most lineups stay as they are, which needs no search for places.
  if (first.every((id) => isStarting(asWished, id))) return asWished

  const chosen = makeRoom(season, league, bench, playerIds)
  const seated = seat(
    bench,
    places,
    wishes.filter(([id]) => isStarting(chosen, id)),
  )
  return makeRoom(
    season,
    league,
    seated,
    playerIds.filter((id) => isStarting(chosen, id)),
  )
}
