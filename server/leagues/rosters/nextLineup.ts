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

/** The lineup that a week shows, and what has led to it. */
export interface WeekSoFar extends Pick<WeekNotes, 'begun' | 'regular'> {
  readonly now: Roster
}

const canPlay =
  ({ at, league, season, week }: Occasion) =>
  (playerId: string) => {
    const player = season.player(playerId)
    if (!player || isLocked(season, league, player, week, at)) return false
    return season.isActive(playerId, week)
  }

/** Whether the player is out for the rest of the season. */
const isLost = ({ season, week }: Occasion, playerId: string) => {
  const player = season.player(playerId)
  return !player || !isPlaying(player, week)
}

/** For choosing the best: players who miss the week come last, above all if they are out for the season. */
const worthIn =
  (occasion: Occasion) =>
  ({ id }: Player) => {
    const { league, season, week } = occasion
    if (isLost(occasion, id)) return -2000
    return season.isActive(id, week)
      ? countPoints(season.projectedStats(id, week), league.scoring)
      : -1000
  }

/** The players of `roster`: those in reserve stay there, and the others have their places in `lineup`. */
const arrange = (roster: Roster, lineup: Roster) =>
  mapPlaces(roster, (id, place) => {
    if (place === RESERVE) return RESERVE
    return isStarting(lineup, id) ? (lineup[id] ?? BENCH) : BENCH
  })

const byWorth = (occasion: Occasion, playerIds: readonly string[]) => {
  const players = playerIds.flatMap((id) => occasion.season.player(id) ?? [])
  return highestFirst(players, worthIn(occasion)).map(({ id }) => id)
}

const idsOf = (seats: ReturnType<typeof startersOf>) => seats.map(([id]) => id)

/**
 * The regular lineup after a week: starters who are away, regular starters whom the manager hasn't
 * benched, and those whom the manager has chosen. Players who stand in for others aren't part of it.
 */
const regularLineup = (occasion: Occasion, { begun, now, regular }: WeekSoFar): Roster => {
  const { league, season } = occasion
  const starting = startersOf(now)
  const away = startersOf(regular).filter(([id]) => now[id] === BENCH && !isStarting(begun, id))
  const chosen = starting.filter(([id]) => !isStarting(regular, id) && !isStarting(begun, id))
  const wanted = [
    ...away.filter(([id]) => !isLost(occasion, id)),
    ...starting.filter(([id]) => isStarting(regular, id)),
    ...chosen,
    ...away,
  ]
  return lineUp(season, league, now, idsOf(wanted), [...away, ...starting])
}

/** Places that are empty in this lineup, but not in `former`. */
const vacantIn = ({ league }: Occasion, lineup: Roster, former: Roster) =>
  emptyPlaces(league, [...Object.values(lineup), ...emptyPlacesIn(league, former)])

/** The league without the places that are empty in both lineups. */
const withoutEmpty = (occasion: Occasion, lineup: Roster, other: Roster): League => {
  const { league } = occasion
  const empty = emptyPlaces(league, [
    ...Object.values(lineup),
    ...vacantIn(occasion, lineup, other),
  ])
  if (empty.length === 0) return league
  const slots = Object.entries(league.slots).map(([id, count]) => [
    id,
    count - empty.filter((place) => place === id).length,
  ])
  return { ...league, slots: Object.fromEntries(slots) }
}

/**
 * The regular lineup with those stand-ins who have room beside everybody else. Places that are empty in
 * `begun` are for players whom the manager has benched. Starters whom the league has just replaced
 * (`awayIds`) come before players who are out for the season.
 */
const withStandIns = (
  occasion: Occasion,
  regular: Roster,
  begun: Roster,
  awayIds: readonly string[] = [],
): Roster => {
  const { league, season } = occasion
  const [former, starting] = [startersOf(regular), startersOf(begun)]
  const away = former.filter(([id]) => !isStarting(begun, id))
  const wanted = [
    ...idsOf(former).filter((id) => isStarting(begun, id) || !isLost(occasion, id)),
    ...awayIds.filter((id) => !isLost(occasion, id)),
    ...idsOf(away),
  ]
  const place = (ids: readonly string[], room = league) =>
    lineUp(season, room, begun, ids, [...away, ...starting])
  const room = withoutEmpty(occasion, regular, begun)
  const standInIds = idsOf(starting).filter((id) => !isStarting(regular, id))
  // There is room for a stand-in who still has a place if all others come first.
  const settled = standInIds.filter((id) =>
    isStarting(place([...wanted, ...standInIds.filter((other) => other !== id), id], room), id),
  )
  return place([...wanted, ...settled])
}

/** Gives newcomers these places of a lineup. */
const seatNewcomers = (
  occasion: Occasion,
  lineup: Roster,
  open: readonly string[],
  isNew: (playerId: string) => boolean,
) => {
  const newcomers = playersOnBench(occasion.season, lineup).filter(({ id }) => isNew(id))
  return seatTheBest(lineup, open, newcomers, worthIn(occasion))
}

/**
 * The regular lineup after a change of the roster. Newcomers have the places of players who
 * have left, and those that are empty.
 */
const regularWith = (occasion: Occasion, week: WeekSoFar, roster: Roster) => {
  const regular = regularLineup(occasion, week)
  const staying = arrange(roster, regular)
  const taken = [...Object.values(staying), ...vacantIn(occasion, regular, week.now)]
  const isNew = (id: string) => !(id in week.now) && !isLost(occasion, id)
  return seatNewcomers(occasion, staying, emptyPlaces(occasion.league, taken), isNew)
}

/**
 * The lineups with which a week begins after the previous one. Starters stay, and starters who were away
 * are back if they can play. Otherwise their stand-ins stay. Empty places go to the starters whom the
 * manager has benched, and then to the best players.
 */
export const lineupsAfter = (occasion: Occasion, previous: WeekSoFar, roster: Roster) => {
  const { league, season } = occasion
  const { now } = previous
  const isReady = canPlay(occasion)
  const regular = regularWith(occasion, previous, roster)
  const wanted = startersOf(regular)
  const staying = wanted.filter(([id]) => isStarting(now, id) || isReady(id))
  const returning = staying.filter(([id]) => !isStarting(now, id))
  const best = byWorth(occasion, Object.keys(roster))
  const arranged = (ids: readonly string[], room = league) =>
    lineUp(season, room, roster, ids, [...returning, ...startersOf(now), ...wanted])
  const kept = arranged(
    [
      ...idsOf(staying).filter((id) => !isLost(occasion, id)),
      ...best.filter((id) => isStarting(now, id) && !isStarting(regular, id)),
      ...idsOf(staying),
    ],
    withoutEmpty(occasion, regular, now),
  )
  const former = best.filter((id) => isStarting(previous.begun, id) && isReady(id))
  const begun = arranged([...idsOf(startersOf(kept)), ...former, ...best])
  const added = startersOf(begun).filter(([id]) => !isStarting(kept, id))
  const settled = arranged([...idsOf(wanted), ...idsOf(added)])
  return { begun, regular: withStandIns(occasion, settled, begun) }
}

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
  const isReady = canPlay(occasion)
  const isNew = (id: string) => !(id in lineup) && (isReady(id) || isStarting(begun, id))
  const staying = arrange(roster, lineup)
  const joined = seatNewcomers(occasion, staying, emptyPlacesIn(league, staying), isNew)
  const waiting = playersOnBench(season, joined).filter(
    (one) => !isLocked(season, league, one, week, at),
  )
  return seatTheBest(joined, vacantIn(occasion, joined, lineup), waiting, worthIn(occasion))
}

/**
 * The lineup with the starters whom the manager has benched without a substitute. They are back next
 * week.
 */
const withBenched = ({ league }: Occasion, { begun, now }: WeekSoFar, lineup: Roster) =>
  seat(
    lineup,
    emptyPlacesIn(league, lineup),
    startersOf(begun).filter(([id]) => !isStarting(now, id)),
  )

/** The lineups with which the present week begins anew after a change of the roster. */
export const lineupsWithRoster = (occasion: Occasion, week: WeekSoFar, roster: Roster) => {
  const now = withRoster(occasion, week.now, roster)
  const regular = withStandIns(occasion, regularWith(occasion, week, roster), now)
  return { begun: withBenched(occasion, week, now), now, regular }
}

/** The lineups with which a week begins anew after the league has replaced starters. */
export const lineupsWithSubstitutes = (occasion: Occasion, week: WeekSoFar, lineup: Roster) => {
  const { season } = occasion
  const regular = regularLineup(occasion, week)
  const replaced = startersOf(week.now).filter(([id]) => !isStarting(lineup, id))
  const awayIds = idsOf(replaced).filter((id) => !season.isActive(id, occasion.week))
  const benchedIds = idsOf(replaced).filter((id) => !awayIds.includes(id))
  const staying = mapPlaces(regular, (id, place) => (benchedIds.includes(id) ? BENCH : place))
  return {
    begun: withBenched(occasion, week, lineup),
    regular: withStandIns(occasion, staying, lineup, awayIds),
  }
}
