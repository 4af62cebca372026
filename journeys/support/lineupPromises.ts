/*
 * Compares a team's rosters before and after each step and lists the broken promises. The returned
 * function keeps the rosters and the week of its last call, finds the weeks that have changed and
 * checks them against that snapshot. It then checks the current and later weeks by themselves, and
 * neighbouring weeks in pairs. `nextStarters` is told of the events and says which starters are
 * planned for a week, which loosens some checks and tightens others. An empty list means that no
 * fault was found.
 */
import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import { emptyPlaces } from '../../server/leagues/rosters/lineups'
import { isLocked } from '../../server/leagues/rosters/locks'
import { countIn, roomIn } from '../../server/leagues/rosters/room'
import { BENCH, fits, RESERVE } from '../../server/leagues/rosters/slots'
import type { Roster } from '../../server/leagues/types'
import { createNextStarters, hasSamePlayers, type LineupEvent, type Watched } from './nextStarters'
import { startersIn, without } from './startingRights'

/**
 * Watches the lineups of a team: what its manager sees this week is what starts next week. The
 * function is called after each step and returns what is wrong.
 */
export const watchLineups = ({ league, season, team }: Watched) => {
  const { endWeek } = league.calendar
  const nextStarters = createNextStarters({ league, season, team })
  // A shallow copy, so a change is noticed only if a week gets a new roster object. Altering one
  // in place would change the snapshot too.
  let rosters = { ...team.rosters }
  let present = season.currentWeek()

  const canPlay = (id: string, week: number) => {
    const player = season.player(id)
    if (!player || isLocked(season, league, player, week)) return false
    return season.isActive(id, week)
  }
  const emptyIn = (lineup: Roster = {}) => emptyPlaces(league, Object.values(lineup))
  /** Players on the bench who could play in one of these places. */
  const couldFill = (places: readonly string[], lineup: Roster, week: number) =>
    Object.keys(lineup).filter((id) => {
      const player = season.player(id)
      const isFree = lineup[id] === BENCH && canPlay(id, week)
      return isFree && player && places.some((place) => fits(player, place))
    })

  /** The reserve follows, and so do the places if the same players start. */
  const faultsOfPlaces = (week: number) => {
    const [now = {}, next = {}] = [team.rosters[week], team.rosters[week + 1]]
    if (nextStarters.plannedStarters(week + 1) || !hasSamePlayers(now, next)) return []
    // Next week's lineup as it would be with this week's reserve. If a player is in reserve now
    // and on the bench next week, the two differ. That is a fault unless the adjusted lineup would
    // have less than zero room.
    const asNow = Object.fromEntries(
      Object.entries(next).map(([id, place]) => {
        if (now[id] === RESERVE) return [id, RESERVE]
        return [id, place === RESERVE ? BENCH : place]
      }),
    )
    if (!isDeepStrictEqual(asNow, next)) {
      return roomIn(league, asNow) >= 0 ? ['the reserve doesn’t follow'] : []
    }
    const hasSameStarters = without(startersIn(now), startersIn(next)).length === 0
    const isFull = startersIn(now).length === startersIn(next).length
    return hasSameStarters && isFull && !isDeepStrictEqual(now, next) ? ['places change'] : []
  }

  const faultsIn = (week: number) => {
    const roster = team.rosters[week] ?? {}
    const misfits = Object.entries(roster).filter(([id, place]) => {
      const player = season.player(id)
      return !player || !fits(player, place)
    })
    const full = Object.entries(league.slots).filter(
      ([id, size]) => id !== BENCH && countIn(roster, id) > size,
    )
    const lost = (nextStarters.plannedStarters(week) ?? []).filter((id) => roster[id] === BENCH)
    return [
      ...misfits.map((misfit) => ({ misfit })),
      ...full.map((place) => ({ fault: 'too many', place })),
      ...(roomIn(league, roster) < 0 ? ['the roster is too large'] : []),
      ...lost.map((id) => ({ fault: 'a planned starter is benched', id })),
    ]
  }

  /** What has become of a lineup that the manager hasn't touched in this step. */
  const faultsOfChange = (week: number) => {
    const [was = {}, now = {}] = [rosters[week], team.rosters[week]]
    const [starters, former] = [startersIn(now), startersIn(was)]
    const newcomers = without(Object.keys(now), Object.keys(was))
    const coming = without(starters, [
      ...former,
      ...newcomers,
      ...(nextStarters.plannedStarters(week) ?? []),
    ])
      // A player who comes back from the reserve has his place again.
      .filter((id) => was[id] === BENCH)
    // The best player replaces a planned starter in reserve, and that needn't be the newcomer.
    const isReserved = nextStarters.plannedStarters(week)?.some((id) => now[id] === RESERVE)
    // Places that a newcomer could have had: those still empty, and those that went to players
    // from the bench.
    const open = [...emptyIn(now), ...(isReserved ? [] : coming.map((id) => now[id] ?? BENCH))]
    const unseated = couldFill(open, now, week).filter((id) => newcomers.includes(id))
    const leaving = without(former, starters)
    // Places that were empty before are counted as taken, which leaves those emptied by this
    // change. If one of two like places was empty and the starter in the other leaves, two are
    // empty now, but only one is vacated.
    const vacated = emptyPlaces(league, [...Object.values(now), ...emptyIn(was)])
    // Somebody who can't play may come in only if nobody on the bench could take his place.
    const idle = coming.filter(
      (id) => !canPlay(id, week) && couldFill([now[id] ?? BENCH], now, week).length > 0,
    )
    return [
      ...unseated.map((id) => ({ fault: 'a newcomer doesn’t take an empty place', id })),
      ...idle.map((id) => ({ fault: 'a player starts who can’t play', id })),
      ...(coming.length > leaving.length
        ? [{ coming, fault: 'a place that was left empty is filled' }]
        : []),
      ...(couldFill(vacated, now, week).length > 0 ? ['the place of a leaver stays empty'] : []),
    ]
  }

  /** Whether the lineup of this week only changes where it must. */
  const isKept = (week: number) => {
    // Here `present` is still the week of the last call. A later week is held to its old lineup
    // only if starters are planned for it. In the current week, the optimizing mode may rearrange
    // the same players freely, but a change of players is checked in that mode too.
    if (week > present) return nextStarters.plannedStarters(week) !== undefined
    const isBest = team.lineupMode === 'auto_optimize_lineup'
    return !isBest || !hasSamePlayers(rosters[week], team.rosters[week])
  }

  /** The manager sees what he has just chosen. */
  const faultsOfMove = (event: LineupEvent | undefined) =>
    event?.kind === 'moved'
      ? Object.entries(event.moves ?? {})
          .filter(([id, place]) => team.rosters[event.week]?.[id] !== place)
          .map(([id]) => ({ fault: 'a move doesn’t show', id }))
      : []

  return (event: LineupEvent | undefined): readonly unknown[] => {
    const isUndone = event?.kind === 'undone'
    const changed = range(present, endWeek).filter(
      (week) => !isDeepStrictEqual(rosters[week], team.rosters[week]),
    )
    const week = season.currentWeek()
    if (!event && changed.length === 0 && week === present) return []
    // Has to come before the snapshot is replaced below, because it needs the rosters and the week
    // from before the step.
    nextStarters.remember(event, rosters, present)
    const ofStep = [
      ...(isUndone ? changed.map((one) => ({ fault: 'not undone', week: one })) : []),
      ...faultsOfMove(event),
      ...changed
        .filter((one) => isKept(one) && (isUndone || one !== event?.week))
        .flatMap((one) => faultsOfChange(one).map((fault) => ({ fault, week: one }))),
    ]
    present = week
    rosters = { ...team.rosters }
    return [
      ...ofStep,
      ...range(present, endWeek).flatMap((one) =>
        faultsIn(one).map((fault) => ({ fault, week: one })),
      ),
      ...range(present, endWeek - 1).flatMap((one) =>
        [...nextStarters.faultsAfter(one), ...faultsOfPlaces(one)].map((fault) => ({
          fault,
          week: one + 1,
        })),
      ),
    ]
  }
}
