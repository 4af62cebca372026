import { highestFirst } from '../../season/collections'
import { isPlaying } from '../../season/squads'
import type { Player, Season } from '../../season/types'
import { countPoints } from '../scoring'
import type { League, Roster, WeekNotes } from '../types'
import { emptyPlaces } from './lineups'
import { isLocked } from './locks'
import {
  emptyPlacesIn,
  isStarting,
  lineUp,
  mapPlaces,
  playersOnBench,
  type Seat,
  seat,
  seatTheBest,
  startersOf,
} from './seating'
import { BENCH, fits, isStarterSlot, RESERVE } from './slots'

/** For which week of a league a lineup is made, and when. */
export interface Occasion {
  readonly at: number
  readonly league: League
  readonly season: Season
  readonly week: number
}

/** The lineup that a week shows, and what has led to it. */
export interface WeekSoFar extends Pick<WeekNotes, 'begun' | 'rights'> {
  readonly now: Roster
}

const isOutForTheSeason = ({ season, week }: Occasion, playerId: string) => {
  const player = season.player(playerId)
  return !player || !isPlaying(player, week)
}

/** For choosing the best: players who miss the week come last, above all if they are out for the season. */
const worthIn =
  (occasion: Occasion) =>
  ({ id }: Player) => {
    const { league, season, week } = occasion
    if (isOutForTheSeason(occasion, id)) return -2000
    return season.isActive(id, week)
      ? countPoints(season.projectedStats(id, week), league.scoring)
      : -1000
  }

/** The best players first. The following week counts, too, so a bye makes nobody worse. */
const bestFirst = (occasion: Occasion, playerIds: readonly string[]) => {
  const players = playerIds.flatMap((id) => occasion.season.player(id) ?? [])
  const next = { ...occasion, week: occasion.week + 1 }
  const worth = (player: Player) => Math.max(worthIn(occasion)(player), worthIn(next)(player))
  return highestFirst(players, worth).map(({ id }) => id)
}

const startersIn = (lineup: Roster) => startersOf(lineup).map(([id]) => id)

/** Each player with the first starting place that these lineups give them. */
const withPlaces = (playerIds: readonly string[], lineups: readonly Roster[]): readonly Seat[] =>
  [...new Set(playerIds)].map((id) => {
    const lineup = lineups.find((one) => isStarting(one, id))
    return [id, lineup?.[id] ?? BENCH]
  })

/**
 * The players with a right to start after what the manager has done:
 * - `regular`: starters in view or away, and then players whom the manager has chosen
 * - `others`: stand-ins, and starters whom the manager has benched without a substitute
 * - `newcomers` who fit the places of players who have left the team
 */
const rightsAfter = (occasion: Occasion, { begun, now, rights }: WeekSoFar, roster: Roster) => {
  const { league, season, week } = occasion
  const ids = rights.map(([id]) => id)
  const away = rights.flatMap(([id, place]) =>
    isStarterSlot(place) && !isStarting(begun, id) && !season.isActive(id, week) ? id : [],
  )
  const ifAllCouldPlay = lineUp(season, league, now, ids, [])
  const chosen = startersIn(now).filter((id) => !isStarting(begun, id))
  const regular = [
    ...ids.filter(
      (id) => isStarting(ifAllCouldPlay, id) && (isStarting(now, id) || away.includes(id)),
    ),
    ...chosen,
  ]

  const fitsOne = (id: string, places: readonly string[]) => {
    const player = season.player(id)
    return player !== undefined && places.some((place) => fits(player, place))
  }
  const empty = emptyPlacesIn(league, now)
  const hasSubstitute = (id: string) =>
    isStarting(begun, id) && !isStarting(now, id) && !fitsOne(id, empty)
  const others = ids.filter((id) => !regular.includes(id) && !hasSubstitute(id))
  const leavers = [...regular, ...others].filter((id) => !(id in roster))
  const open = withPlaces(leavers, [now, Object.fromEntries(rights)]).map(([, place]) => place)
  const newcomers = Object.keys(roster).filter((id) => !(id in now) && fitsOne(id, open))
  return { newcomers, others, regular }
}

/**
 * How a week begins after the previous one. Among the players with a right to start, those who can play
 * come first. Then the others in view stay. The best players on the bench have the places that are left.
 */
export const beginWeek = (occasion: Occasion, previous: WeekSoFar, roster: Roster) => {
  const { league, season, week } = occasion
  const { now } = previous
  const isActive = (id: string) => season.isActive(id, week)
  const { newcomers, others, regular } = rightsAfter(
    { ...occasion, week: week - 1 },
    previous,
    roster,
  )
  const entitled = [
    ...regular,
    ...bestFirst(occasion, newcomers),
    ...bestFirst(occasion, others),
  ].filter((id) => id in roster)
  const inView = startersIn(now)
  const best = bestFirst(occasion, Object.keys(roster))
  const order = [
    ...entitled.filter(isActive),
    ...inView.filter((id) => !isOutForTheSeason(occasion, id)),
    ...inView,
    ...best.filter(isActive),
    ...best,
  ]
  const former = Object.fromEntries(previous.rights)
  const places = [...startersOf(former).filter(([id]) => !isStarting(now, id)), ...startersOf(now)]
  const begun = lineUp(season, league, roster, order, places)

  // Players who could play, but aren't needed, lose their right.
  const lasting = [
    ...entitled.filter((id) => isStarting(begun, id) || !isActive(id)),
    ...bestFirst(occasion, startersIn(begun)),
  ]
  const ifAllCouldPlay = lineUp(season, league, roster, lasting, places)
  return { begun, rights: withPlaces(lasting, [begun, ifAllCouldPlay, former, now]) }
}

/**
 * What a week remembers after the league has changed its lineup. Players who make room for better ones lose
 * their right to start; players who can't play keep it. Newcomers and stand-ins have equal rights.
 */
export const changeWeek = (occasion: Occasion, week: WeekSoFar, lineup: Roster) => {
  const { league, season } = occasion
  // Starters whom the manager has benched without a substitute are still missing.
  const begun = seat(lineup, emptyPlacesIn(league, lineup), startersOf(week.begun))
  const beaten = startersIn(week.now).filter(
    (id) => !isStarting(lineup, id) && season.isActive(id, occasion.week),
  )
  const { newcomers, others, regular } = rightsAfter(occasion, week, lineup)
  const entitled = [
    ...regular,
    ...bestFirst(occasion, [...newcomers, ...others, ...startersIn(begun)]),
  ].filter((id) => id in lineup && !beaten.includes(id))
  return { begun, rights: withPlaces(entitled, [Object.fromEntries(week.rights), week.now, begun]) }
}

const canPlay =
  ({ at, league, season, week }: Occasion) =>
  (player: Player) =>
    !isLocked(season, league, player, week, at) && season.isActive(player.id, week)

/**
 * A lineup after the roster has changed. Newcomers take any empty place. Others take only the places of
 * players who have left, since the manager has left the rest empty on purpose. Newcomers who can't play
 * only get a place if they start in `begun`.
 */
export const withRoster = (
  occasion: Occasion,
  lineup: Roster,
  roster: Roster,
  begun: Roster = {},
): Roster => {
  const { at, league, season, week } = occasion
  const worth = worthIn(occasion)
  const staying = mapPlaces(roster, (id, place) => {
    if (place === RESERVE) return RESERVE
    return isStarting(lineup, id) ? (lineup[id] ?? BENCH) : BENCH
  })
  const newcomers = playersOnBench(season, staying).filter(
    (one) => !(one.id in lineup) && (canPlay(occasion)(one) || isStarting(begun, one.id)),
  )
  const joined = seatTheBest(staying, emptyPlacesIn(league, staying), newcomers, worth)
  const vacant = emptyPlaces(league, [...Object.values(joined), ...emptyPlacesIn(league, lineup)])
  const waiting = playersOnBench(season, joined).filter(
    (one) => !isLocked(season, league, one, week, at),
  )
  return seatTheBest(joined, vacant, waiting, worth)
}
