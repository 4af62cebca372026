import { range } from '@/util/values'
import { highestFirst, remember } from '../../season/collections'
import type { Player, Season } from '../../season/types'
import type { Weeks } from '../outlook'
import type { League, LeagueTeam, PlannedLineup, Roster } from '../types'
import { emptyPlaces, startingPlaces } from './lineups'
import { isLocked } from './locks'
import { BENCH, fits, isStarterSlot, RESERVE } from './slots'

type Wish = readonly [playerId: string, place: string]

/** Moves players from the bench to the places they should have; the first wishes count most. */
const seat = (roster: Roster, places: readonly string[], wishes: readonly Wish[]): Roster => {
  const seated: Record<string, string> = { ...roster }
  const open = [...places]
  for (const [playerId, place] of wishes) {
    if (seated[playerId] !== BENCH || !open.includes(place)) continue
    seated[playerId] = place
    open.splice(open.indexOf(place), 1)
  }
  return seated
}

/** The places that the manager has given for this week, or else for an earlier one. */
const wantedIn = ({ lineupsAhead = {} }: LeagueTeam, week: number) => {
  const setWeeks = Object.keys(lineupsAhead).map(Number)
  const set = Math.max(...setWeeks.filter((one) => one <= week))
  return lineupsAhead[set]?.[set === week ? 'here' : 'later']
}

/**
 * Sets the manager's lineup for one week, and remembers it for later changes of the team. Players
 * who are replaced for this week only (`isAway`) keep their places in later ones.
 */
export const keepLineup = (
  league: League,
  team: LeagueTeam,
  week: number,
  lineup: Roster,
  isAway: (playerId: string) => boolean = () => false,
) => {
  const before = team.rosters[week] ?? {}
  const here = wantedIn(team, week) ?? before
  const later = team.lineupsAhead?.[week]?.later ?? here
  // A player who goes to the reserve keeps his claim to a place.
  const isMoved = (id: string) => lineup[id] !== before[id] && lineup[id] !== RESERVE
  const isMovedForGood = (id: string) => isMoved(id) && !isAway(id)
  const movedIn = (roster: Roster) => Object.entries(roster).filter(([id]) => isMovedForGood(id))
  const unmovedIn = (roster: Roster, isGone = isMoved) =>
    Object.entries(roster).filter(([id]) => !isGone(id))
  const everybody = Object.fromEntries(Object.keys(lineup).map((id) => [id, BENCH]))
  const seatAll = (...wishes: readonly (readonly Wish[])[]) =>
    seat(everybody, startingPlaces(league), wishes.flat())

  const isStarting =
    (roster: Roster) =>
    ([id]: Wish) =>
      isStarterSlot(roster[id] ?? BENCH)
  const moved = movedIn(lineup)
  const planned: PlannedLineup = {
    here: seatAll(
      Object.entries(lineup).filter(([id, place]) => isMoved(id) || here[id] === place),
      unmovedIn(here),
      unmovedIn(before),
    ),
    later: seatAll(
      // Starters whom nobody has moved stay, even if the league has replaced them for this week.
      unmovedIn(later, isMovedForGood).filter(([id]) => lineup[id] !== RESERVE),
      // Moved starters get their new place or else keep the old one. Then come the new starters.
      moved.filter(isStarting(later)),
      movedIn(later).filter(isStarting(lineup)),
      moved,
      unmovedIn(later, isMovedForGood),
    ),
  }
  team.lineupsAhead = { ...team.lineupsAhead, [week]: planned }
  team.rosters[week] = lineup
}

/**
 * Gives the team the same lineup for all of these weeks, whatever was planned for them. Later ones are
 * made from it, as if the manager had set it.
 */
export const startAfresh = (team: LeagueTeam, [first, last]: Weeks, lineup: Roster) => {
  for (const week of range(first, last)) team.rosters[week] = lineup
  team.lineupsAhead = { [first]: { here: lineup, later: lineup } }
}

interface Change {
  readonly at: number
  readonly lineup: Roster
  readonly week: number
}

/**
 * Gives empty places to players on the bench. A place that the manager has left empty in this very
 * week is only for newcomers, whom the manager can't have passed over.
 */
const fillPlaces = (
  season: Season,
  league: League,
  team: LeagueTeam,
  { at, lineup, week }: Change,
): Roster => {
  if (emptyPlaces(league, Object.values(lineup)).length === 0) return lineup
  const before = team.rosters[week] ?? lineup
  const waitingIn = (roster: Roster) =>
    Object.keys(roster)
      .filter((id) => roster[id] === BENCH)
      .flatMap((id) => season.player(id) ?? [])
      .filter((player) => !isLocked(season, league, player, week, at))
  const leftEmpty = team.lineupsAhead?.[week]
    ? emptyPlaces(league, Object.values(before)).filter((place) =>
        waitingIn(before).some((player) => fits(player, place)),
      )
    : []
  const open = emptyPlaces(league, [...Object.values(lineup), ...leftEmpty])

  /** Newcomers come first, and players who miss the week last. */
  const worth = ({ id, rating }: Player) =>
    rating + (before[id] ? 0 : 1) - (season.isActive(id, week) ? 0 : 2)
  const waiting = highestFirst(waitingIn(lineup), worth)
  const placesIn = (roster: Roster = {}) => waiting.map(({ id }): Wish => [id, roster[id] ?? BENCH])
  const fittingIn = (places: readonly string[], players: readonly Player[]) =>
    places.flatMap((place) =>
      players.filter((player) => fits(player, place)).map(({ id }): Wish => [id, place]),
    )
  // The player who should have the place or had it comes before its holder in the current week.
  const filled = seat(lineup, open, [
    ...placesIn(wantedIn(team, week)),
    ...placesIn(before),
    ...placesIn(team.rosters[season.weekAt(at)]),
    ...fittingIn(open, waiting),
  ])
  const left = emptyPlaces(league, Object.values(filled))
  const newcomers = waiting.filter(({ id }) => !before[id])
  return seat(filled, left, fittingIn(left, newcomers))
}

/**
 * Replaces the rosters of these weeks, since players have joined or left the team or its reserve.
 * Later lineups are made anew from what the manager has set. In the current week the starters stay,
 * since some may be there for this week only.
 */
export const replaceRosters = (
  season: Season,
  league: League,
  team: LeagueTeam,
  rosters: readonly (readonly [week: number, roster: Roster])[],
  at = season.now(),
) => {
  const currentWeek = season.weekAt(at)
  const lineupBy = remember((wanted: Roster) =>
    remember((roster: Roster) => {
      const active = Object.keys(roster).filter((id) => roster[id] !== RESERVE)
      const bench = Object.fromEntries(active.map((id) => [id, BENCH]))
      return seat({ ...roster, ...bench }, startingPlaces(league), Object.entries(wanted))
    }),
  )
  for (const [week, roster] of rosters) {
    const wanted = wantedIn(team, week) ?? team.rosters[week] ?? roster
    const lineup = week === currentWeek ? roster : lineupBy(wanted)(roster)
    team.rosters[week] = fillPlaces(season, league, team, { at, lineup, week })
  }
}
