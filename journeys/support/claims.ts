import { emptyPlaces, startingPlaces } from '../../server/leagues/rosters/lineups'
import { BENCH, fits, isStarterSlot, RESERVE } from '../../server/leagues/rosters/slots'
import { countPoints } from '../../server/leagues/scoring'
import type { League, Roster } from '../../server/leagues/types'
import { highestFirst, rememberWeakly } from '../../server/season/collections'
import type { Season, StatLine } from '../../server/season/types'

export type Ids = readonly string[]

export const startersIn = (lineup: Roster = {}): Ids =>
  Object.keys(lineup).filter((id) => isStarterSlot(lineup[id] ?? BENCH))

export const without = (ids: Ids, others: Ids): Ids => ids.filter((id) => !others.includes(id))
const among = (ids: Ids, others: Ids): Ids => ids.filter((id) => others.includes(id))

/** The players who count as starters of a week besides those in its lineup. */
export interface Standing {
  /** Players who started before the manager changed the lineup. */
  readonly begun: Ids
  /** Players who would start if everybody could play. */
  readonly regular: Ids
}

/** Works out which players have a claim on a place in the next lineup. */
export const createClaims = (league: League, season: Season) => {
  const places = startingPlaces(league)

  /** As many of these players as can start at once, the first ones above all. */
  const together = (ids: Ids): Ids => {
    const holders = new Map<number, string>()
    const settle = (id: string, tried: Set<number>): boolean =>
      places.some((place, seat) => {
        const player = season.player(id)
        if (tried.has(seat) || !player || !fits(player, place)) return false
        tried.add(seat)
        const holder = holders.get(seat)
        if (holder !== undefined && !settle(holder, tried)) return false
        holders.set(seat, id)
        return true
      })
    return [...new Set(ids)].filter((id) => settle(id, new Set()))
  }

  const pointsOf = rememberWeakly((line: StatLine) => countPoints(line, league.scoring))
  const pointsIn = (week: number) => (id: string) => pointsOf(season.projectedStats(id, week))
  const best = (ids: Ids, week: number): Ids => highestFirst(ids, pointsIn(week))
  const isOutForTheSeason = (id: string) => season.player(id)?.outSinceWeek !== null

  /**
   * The players with a claim after a week with this lineup: regular starters, also if they are away,
   * and players whom the manager has chosen. Players who are out for the season come last, and stand-ins
   * have no claim.
   */
  const claimsAfter = ({ begun, regular }: Standing, lineup: Roster, week: number): Ids => {
    const starting = startersIn(lineup)
    const away = without(regular, begun).filter((id) => lineup[id] === BENCH)
    const held = [...away, ...among(starting, regular)]
    const chosen = without(starting, [...begun, ...regular])
    return together([
      ...held.filter((id) => !isOutForTheSeason(id)),
      ...best(chosen, week),
      ...held,
    ])
  }

  /** The claims after a change of the roster: newcomers have those of the players who left. */
  const claimsWith = (claims: Ids, was: Roster, now: Roster, week: number): Ids => {
    const staying = (ids: Ids) => ids.filter((id) => id in now && now[id] !== RESERVE)
    const newcomers = without(Object.keys(now), Object.keys(was))
    if (newcomers.length === 0) return staying(claims)

    const empty = emptyPlaces(league, Object.values(was))
    const leavers = claims.flatMap((id) => (id in now ? [] : (season.player(id) ?? [])))
    const isHeir = (id: string) => {
      const player = season.player(id)
      if (!player || isOutForTheSeason(id)) return false
      const isLike = (leaver: (typeof leavers)[number]) => {
        const place = was[leaver.id] ?? BENCH
        return isStarterSlot(place) ? fits(player, place) : leaver.position === player.position
      }
      return empty.some((place) => fits(player, place)) || leavers.some(isLike)
    }
    const heirs = best(newcomers.filter(isHeir), week)
    // Stand-ins hold places, too, except those of the players who left.
    const held = together([...claims, ...best(startersIn(was), week)])
    return [...staying(claims), ...among(together([...staying(held), ...heirs]), heirs)]
  }

  /**
   * Stand-ins become regular starters if there is a place for them after all others. Places that the
   * manager has left empty are for those whom he has benched.
   */
  const withStandIns = (claims: Ids, starters: Ids): Ids => {
    const settled = starters.filter((id) => {
      const all = together([...claims, ...without(starters, [id]), id])
      return all.includes(id) && (claims.includes(id) || all.length <= starters.length)
    })
    return [...new Set([...claims, ...settled])]
  }

  return { best, claimsAfter, claimsWith, isOutForTheSeason, pointsIn, together, withStandIns }
}
