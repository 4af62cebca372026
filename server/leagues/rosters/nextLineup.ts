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
  readonly week: number
}

/** Projected points. Players who miss the week come last, above all if they are out for the season. */
const worthIn =
  ({ league, season, week }: Occasion) =>
  (player: Player) => {
    if (!isPlaying(player, week)) return -2000
    if (!season.isActive(player.id, week)) return -1000
    return countPoints(season.projectedStats(player.id, week), league.scoring)
  }

/** The best players first. The following week counts, too, so a bye makes nobody worse. */
const bestFirst = (occasion: Occasion, playerIds: readonly string[]) => {
  const players = playerIds.flatMap((id) => occasion.season.player(id) ?? [])
  const next = { ...occasion, week: occasion.week + 1 }
  const worth = (player: Player) => Math.max(worthIn(occasion)(player), worthIn(next)(player))
  return highestFirst(players, worth).map(({ id }) => id)
}

const startersIn = (lineup: Roster) => startersOf(lineup).map(([id]) => id)

/** The lineup with those starters of `begun` back whom the manager has benched without a substitute. */
const withMissing = (league: League, lineup: Roster, begun: Roster) =>
  seat(lineup, emptyPlacesIn(league, lineup), startersOf(begun))

/** Each player with the first starting place that these lineups give them. */
const withPlaces = (playerIds: readonly string[], lineups: readonly Roster[]): readonly Seat[] =>
  [...new Set(playerIds)].map((id) => {
    const lineup = lineups.find((one) => isStarting(one, id))
    return [id, lineup?.[id] ?? BENCH]
  })

/**
 * The players with a right to start after what the manager has done in a week:
 * - `first`: regular starters in view or away, and then players whom the manager has chosen
 * - `newcomers` who fit the places of players who have left the team
 * - `others`: stand-ins, and starters whom the manager has benched without a substitute
 *
 * A player can be in several lists; the first one counts.
 */
const playersWithRights = (
  { league, season }: Occasion,
  { begun, now, rights, week }: WeekSoFar,
  roster: Roster,
) => {
  const ids = rights.map(([id]) => id)
  const ifAllCouldPlay = lineUp(season, league, now, ids, [])
  // Newcomers on the bench have no place yet, so they aren't away.
  const away = rights.flatMap(([id, place]) =>
    isStarterSlot(place) && !isStarting(begun, id) && !season.isActive(id, week) ? id : [],
  )
  const regular = ids.filter(
    (id) => isStarting(ifAllCouldPlay, id) && (isStarting(now, id) || away.includes(id)),
  )
  const chosen = startersIn(now).filter((id) => !isStarting(begun, id))
  const first = [...regular, ...chosen]

  const complete = withMissing(league, now, begun)
  const others = ids.filter((id) => !isStarting(begun, id) || isStarting(complete, id))
  const leavers = [...first, ...others].filter((id) => !(id in roster))
  const open = withPlaces(leavers, [now, Object.fromEntries(rights)]).map(([, place]) => place)
  const newcomers = Object.keys(roster).filter((id) => {
    const player = season.player(id)
    return player && !(id in now) && open.some((place) => fits(player, place))
  })
  return { first, newcomers, others }
}

/**
 * Next week's lineup, in which places go to these players, in this order:
 * 1. players with a right to start who can play
 * 2. starters of the previous week who can't play
 * 3. the best of the bench
 */
export const beginWeek = (occasion: Occasion, previous: WeekSoFar, roster: Roster) => {
  const { league, season, week } = occasion
  const { now } = previous
  const isActive = (id: string) => season.isActive(id, week)
  const { first, newcomers, others } = playersWithRights(occasion, previous, roster)
  const entitled = [
    ...first,
    ...bestFirst(occasion, newcomers),
    ...bestFirst(occasion, others),
  ].filter((id) => id in roster)
  const best = bestFirst(occasion, Object.keys(roster))
  const order = [
    ...entitled.filter(isActive),
    ...best.filter((id) => isStarting(now, id)),
    ...best.filter(isActive),
    ...best,
  ]
  const former = Object.fromEntries(previous.rights)
  const places = [...startersOf(former).filter(([id]) => !isStarting(now, id)), ...startersOf(now)]
  const begun = lineUp(season, league, roster, order, places)
  // Players who could play, but aren't needed, lose their right.
  const lasting = [
    ...entitled.filter((id) => isStarting(begun, id) || !isActive(id)),
    ...startersIn(begun),
  ]
  // A newcomer who misses this week has no place in it yet, but will have this one.
  const ifAllCouldPlay = lineUp(season, league, roster, lasting, places)
  return { begun, rights: withPlaces(lasting, [begun, ifAllCouldPlay, former, now]) }
}

/**
 * The notes of a week after the league has changed its lineup. Starters who make room for better players
 * lose their right to start; starters who can't play keep it. Newcomers and stand-ins have equal rights.
 */
export const changeWeek = (occasion: Occasion, week: WeekSoFar, lineup: Roster) => {
  const { league, season } = occasion
  const begun = withMissing(league, lineup, week.begun)
  const isBeaten = (id: string) =>
    isStarting(week.now, id) && !isStarting(lineup, id) && season.isActive(id, occasion.week)
  const { first, newcomers, others } = playersWithRights(occasion, week, lineup)
  const entitled = [
    ...first,
    ...bestFirst(occasion, [...newcomers, ...others, ...startersIn(begun)]),
  ].filter((id) => id in lineup && !isBeaten(id))
  // Newcomers on the bench only have a right if they start next week instead of the stand-ins.
  const nextWeek = occasion.week + 1
  const isComing = (id: string) => {
    const player = season.player(id)
    const isRegular = first.includes(id) && player && isPlaying(player, nextWeek)
    return isRegular || season.isActive(id, nextWeek)
  }
  const next = lineUp(season, league, lineup, entitled.filter(isComing), [])
  const isSurplus = (id: string) =>
    newcomers.includes(id) && !isStarting(begun, id) && !isStarting(next, id)
  const former = Object.fromEntries(week.rights)
  const lasting = entitled.filter((id) => !isSurplus(id))
  return { begun, rights: withPlaces(lasting, [begun, former, week.now]) }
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
