import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import { emptyPlaces } from '../../server/leagues/rosters/lineups'
import { isLocked } from '../../server/leagues/rosters/locks'
import { countIn, roomIn } from '../../server/leagues/rosters/room'
import { BENCH, fits, isStarterSlot, RESERVE } from '../../server/leagues/rosters/slots'
import type { League, LeagueTeam, Roster } from '../../server/leagues/types'
import type { Season } from '../../server/season/types'

/** What a manager has just done to a lineup. */
export type LineupEvent =
  | { readonly kind: 'moved'; readonly moves?: Roster; readonly week: number }
  | { readonly kind: 'optimized'; readonly week: number }
  | { readonly kind: 'undone' }

interface Watched {
  readonly league: League
  readonly season: Season
  readonly team: LeagueTeam
}

interface Plan {
  readonly awayIds: readonly string[]
  /** How many places the manager has left empty. */
  readonly empty: number
  /** How many of these somebody could have taken. */
  readonly neglected: number
  readonly starters: readonly string[]
}

const startersIn = (lineup: Roster = {}) =>
  Object.keys(lineup).filter((id) => isStarterSlot(lineup[id] ?? BENCH))

const without = (ids: readonly string[], others: readonly string[]) =>
  ids.filter((id) => !others.includes(id))

/**
 * Watches the lineups of a team: what its manager sees this week is what starts next week. The
 * function is called after each step and returns what is wrong.
 */
export const watchLineups = ({ league, season, team }: Watched) => {
  const { endWeek } = league.calendar
  const everyPlace = Object.entries(league.slots)
  let rosters = { ...team.rosters }
  let present = season.currentWeek()
  /** Starters whom the league has replaced because they couldn't play. */
  const away = new Set<string>()
  /** Players who may come back although nobody has moved them. */
  const mayReturn = new Set<string>()
  /** Players whom the league has let in while others are away. */
  const standIns = new Set<string>()
  /** By week, what the manager has planned. */
  const plans = new Map<number, Plan>()

  /** Places that the manager has left empty this week. */
  let leftEmpty = 0

  const canPlay = (id: string, week: number) => {
    const player = season.player(id)
    if (!player || isLocked(season, league, player, week)) return false
    return season.isActive(id, week)
  }
  const benchOf = (lineup: Roster, week: number) =>
    Object.keys(lineup)
      .filter((id) => lineup[id] === BENCH && canPlay(id, week))
      .flatMap((id) => season.player(id) ?? [])
  /** Those of these starters who can’t play although somebody on the bench could. */
  const idleIn = (starters: readonly string[], lineup: Roster, week: number) => {
    const bench = benchOf(lineup, week)
    return starters.filter(
      (id) => !canPlay(id, week) && bench.some((player) => fits(player, lineup[id] ?? BENCH)),
    )
  }
  const emptyIn = (lineup: Roster = {}) => emptyPlaces(league, Object.values(lineup))
  /** Empty places in which somebody on the bench could play. */
  const neglectedIn = (lineup: Roster = {}, week: number) => {
    const bench = benchOf(lineup, week)
    return emptyIn(lineup).filter((place) => bench.some((player) => fits(player, place))).length
  }

  const remember = (event: LineupEvent | undefined) => {
    const isByHand = event?.kind === 'moved' && event.week === present
    const [was = {}, now = {}] = [rosters[present], team.rosters[present]]
    for (const id of startersIn(was)) {
      const isReplaced = now[id] === BENCH && !isByHand && !season.isActive(id, present)
      if (isReplaced) mayReturn.add(id)
      if (isReplaced && !standIns.has(id)) away.add(id)
    }
    for (const id of Object.keys(now)) if (!was[id] && !canPlay(id, present)) mayReturn.add(id)
    const isForStandIn = without(startersIn(was), startersIn(now)).some((id) => standIns.has(id))
    const isLeagueFilling = away.size + mayReturn.size > 0
    for (const id of without(startersIn(now), startersIn(was))) {
      if (isByHand || !was[id] ? isForStandIn : isLeagueFilling) standIns.add(id)
      else standIns.delete(id)
    }
    for (const id of away) {
      mayReturn.add(id)
      if (!now[id] || now[id] === RESERVE) away.delete(id)
    }
    if (event && event.kind !== 'undone' && event.week > present) {
      const lineup = team.rosters[event.week]
      const starters = startersIn(lineup)
      const replaced = without(startersIn(rosters[event.week]), starters)
      const awayIds = [
        ...(plans.get(event.week)?.awayIds ?? []),
        ...replaced.filter((id) => event.kind === 'optimized' && !canPlay(id, event.week)),
      ]
      const neglected = neglectedIn(lineup, event.week)
      plans.set(event.week, { awayIds, empty: emptyIn(lineup).length, neglected, starters })
    }
    for (const [week, plan] of plans) {
      const isOnTeam = (id: string) => team.rosters[week]?.[id] !== undefined
      plans.set(week, { ...plan, starters: plan.starters.filter(isOnTeam) })
      if (!team.weekNotes?.[week]?.plan) plans.delete(week)
    }
  }

  const turnWeeks = () => {
    for (; present < season.currentWeek(); present++) {
      const [now = {}, next = {}] = [team.rosters[present], team.rosters[present + 1]]
      const starters = startersIn(next)
      if (away.size + mayReturn.size === 0) standIns.clear()
      for (const id of [...away, ...mayReturn]) {
        if (!starters.includes(id)) continue
        away.delete(id)
        mayReturn.delete(id)
      }
      const newcomers = without(Object.keys(next), Object.keys(now))
      const late = newcomers.filter((id) => !canPlay(id, present + 1))
      for (const id of [...late, ...(plans.get(present + 1)?.awayIds ?? [])]) mayReturn.add(id)
      if (plans.has(present + 1)) away.clear()
      plans.delete(present + 1)
      leftEmpty = 0
    }
  }

  /** How a week follows the one before it. */
  const faultsAfter = (week: number) => {
    const [now = {}, next = {}] = [team.rosters[week], team.rosters[week + 1]]
    const hasSamePlayers = isDeepStrictEqual(
      Object.keys(now).toSorted(),
      Object.keys(next).toSorted(),
    )
    if (plans.has(week + 1) || !hasSamePlayers) return []
    const asNow = Object.fromEntries(
      Object.entries(next).map(([id, place]) => {
        if (now[id] === RESERVE) return [id, RESERVE]
        return [id, place === RESERVE ? BENCH : place]
      }),
    )
    if (!isDeepStrictEqual(asNow, next)) {
      return roomIn(league, asNow) >= 0 ? ['the reserve doesn’t follow'] : []
    }
    const leaving = without(startersIn(now), startersIn(next))
    const coming = without(startersIn(next), startersIn(now))
    const idle = idleIn(coming, next, week + 1)
    if (idle.length > 0) return [{ fault: 'players start who can’t play', idle }]
    const isExcused = (id: string) =>
      week === present ? mayReturn.has(id) : !season.isActive(id, week)
    const excused = coming.filter(isExcused)
    if (leaving.length > excused.length) return [{ coming, fault: 'starters are lost', leaving }]
    if (coming.length - excused.length > emptyIn(now).length) {
      return [{ coming, fault: 'benched players start', leaving }]
    }
    const isQuiet = coming.length + leaving.length + mayReturn.size === 0
    return isQuiet && !isDeepStrictEqual(now, next) ? ['places change'] : []
  }

  const faultsIn = (week: number) => {
    const roster = team.rosters[week] ?? {}
    const misfits = Object.entries(roster).filter(([id, place]) => {
      const player = season.player(id)
      return !player || !fits(player, place)
    })
    const full = everyPlace.filter(([id, size]) => id !== BENCH && countIn(roster, id) > size)
    const plan = plans.get(week)
    const lost = (plan?.starters ?? []).filter((id) => roster[id] === BENCH)
    const neglected = neglectedIn(roster, week)
    const isFilled = plan && emptyIn(roster).length < plan.neglected
    return [
      ...misfits.map((misfit) => ({ misfit })),
      ...full.map((place) => ({ fault: 'too many', place })),
      ...(roomIn(league, roster) < 0 ? ['the roster is too large'] : []),
      ...lost.map((id) => ({ fault: 'a planned starter is benched', id })),
      ...(isFilled ? ['a place that was left empty is filled'] : []),
      ...(week > present && neglected > (plan?.empty ?? 0) ? ['an empty place'] : []),
    ]
  }

  const faultsOfAway = () =>
    [...away].flatMap((id) => {
      const back = range(present + 1, endWeek).find((week) => canPlay(id, week))
      if (back === undefined || range(present + 1, back).some((week) => plans.has(week))) return []
      const isBenched = team.rosters[present]?.[id] === BENCH && team.rosters[back]?.[id] === BENCH
      return isBenched ? [{ fault: 'a starter isn’t back', id, week: back }] : []
    })

  /** Regular starters whom the best lineup has replaced in their bye week are back after it. */
  const faultsOfBest = (event: LineupEvent | undefined) => {
    if (event?.kind !== 'optimized' || plans.has(event.week + 1)) return []
    const { week } = event
    const regular = week === present ? rosters[week] : team.rosters[week - 1]
    return without(startersIn(rosters[week]), startersIn(team.rosters[week]))
      .filter((id) => startersIn(regular).includes(id) && !standIns.has(id))
      .filter((id) => !season.isActive(id, week) && canPlay(id, week + 1))
      .filter((id) => team.rosters[week + 1]?.[id] === BENCH)
      .map((id) => ({ fault: 'a starter isn’t back after the best lineup', id }))
  }

  /** A player who comes for a starter has his place. */
  const faultsOfArrival = () => {
    const [was = {}, now = {}] = [rosters[present], team.rosters[present]]
    const [leaver = '', ...others] = without(Object.keys(was), Object.keys(now))
    const place = was[leaver] ?? BENCH
    if (!isStarterSlot(place) || others.length + leftEmpty + away.size + mayReturn.size > 0)
      return []
    return without(Object.keys(now), Object.keys(was))
      .flatMap((id) => season.player(id) ?? [])
      .filter((player) => fits(player, place) && canPlay(player.id, present))
      .filter(({ id }) => now[id] !== place)
      .map(({ id }) => ({ fault: 'a newcomer doesn’t have the place of the starter who left', id }))
  }

  /** The place of a player who has left goes to somebody who can play. */
  const faultsOfFilling = () => {
    const [was = {}, now = {}] = [rosters[present], team.rosters[present]]
    if (without(Object.keys(was), Object.keys(now)).length === 0) return []
    return idleIn(without(startersIn(now), startersIn(was)), now, present).map((id) => ({
      fault: 'a player starts who can’t play',
      id,
    }))
  }

  /** The manager sees what he has just chosen. */
  const faultsOfMove = (event: LineupEvent | undefined) =>
    event?.kind === 'moved'
      ? Object.entries(event.moves ?? {})
          .filter(([id, place]) => team.rosters[event.week]?.[id] !== place)
          .map(([id]) => ({ fault: 'a move doesn’t show', id }))
      : []

  return (event: LineupEvent | undefined): readonly unknown[] => {
    const changed = range(present, endWeek).filter(
      (week) => !isDeepStrictEqual(rosters[week], team.rosters[week]),
    )
    const before = rosters[present]
    const isMoved = event && event.kind !== 'undone'
    const neglected = neglectedIn(team.rosters[present], present)
    if (isMoved) leftEmpty = emptyIn(team.rosters[present]).length
    const isNeglected = !isMoved && neglected > Math.max(leftEmpty, neglectedIn(before, present))
    const misplaced = [...faultsOfArrival(), ...faultsOfFilling(), ...faultsOfBest(event)]
    remember(event)
    turnWeeks()
    rosters = { ...team.rosters }
    return [
      ...(event?.kind === 'undone' ? changed.map((week) => ({ fault: 'not undone', week })) : []),
      ...(isNeglected ? ['an empty place this week'] : []),
      ...range(present, endWeek).flatMap((week) =>
        faultsIn(week).map((fault) => ({ fault, week })),
      ),
      ...range(present, endWeek - 1).flatMap((week) =>
        faultsAfter(week).map((fault) => ({ fault, week })),
      ),
      ...faultsOfAway(),
      ...faultsOfMove(event),
      ...misplaced,
    ]
  }
}
