import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import { BENCH } from '../../server/leagues/rosters/slots'
import { countPoints } from '../../server/leagues/scoring'
import type { League, LeagueTeam, Roster } from '../../server/leagues/types'
import type { Season } from '../../server/season/types'
import { createRights, type Ids, isStarting, type Standing, startersIn } from './startingRights'

/** What a manager has just done to a lineup. */
export interface LineupEvent {
  readonly kind: 'moved' | 'optimized' | 'undone'
  readonly moves?: Roster
  readonly week: number
}

export interface Watched {
  readonly league: League
  readonly season: Season
  readonly team: LeagueTeam
}

export const hasSamePlayers = (one: Roster = {}, other: Roster = {}) =>
  isDeepStrictEqual(Object.keys(one).toSorted(), Object.keys(other).toSorted())

/**
 * The least and the most right that a player can have to start next week. Two starters have no fixed order,
 * so the rules leave open who of them plays.
 */
const LEAST_AND_MOST_RIGHT = {
  nobody: [-1, -1],
  missing: [0, 0],
  onBench: [1, 1],
  missingStarter: [2, 2],
  heir: [1, 3],
  standIn: [3, 3],
  unclear: [1, 5],
  starter: [4, 5],
} as const

/** Follows a team, and finds players who sit next week while others start with less right. */
export const createNextStarters = ({ league, season, team }: Watched) => {
  const { afterChange, afterMoves, canReplace, withNewcomers } = createRights(league, season)
  const lineupIn = (week: number) => team.rosters[week] ?? {}
  const first = season.currentWeek()
  const rights = new Map(startersIn(lineupIn(first)).map((id) => [id, 'starter'] as const))
  /** Each week's lineup as the league has made it, without the manager's moves since. */
  const standings = new Map(
    range(first, league.calendar.endWeek).map((week): [number, Standing] => [
      week,
      { lineup: lineupIn(week), rights, week },
    ]),
  )
  const standingIn = (week: number, lineup: Roster) => {
    const standing = standings.get(week)
    if (!standing) throw new Error(`The league has no Week ${week}`)
    return afterMoves(standing, lineup)
  }
  /** The starters whom the manager saw when they planned a week, by week. */
  const plans = new Map<number, Ids>()

  const pointsIn = (id: string, week: number) =>
    countPoints(season.projectedStats(id, week), league.scoring)

  /** Players who sit although they have more right than a starter for sure, or the same and are clearly better. */
  const faultsBetween = (now: Standing, next: Roster, week: number) => {
    const rights = withNewcomers(now, next, week)
    const roleOf = (id: string) => {
      if (id === '') return 'nobody'
      if (season.isActive(id, week)) return rights.get(id) ?? 'onBench'
      return isStarting(now.lineup, id) ? 'missingStarter' : 'missing'
    }
    const isMissed = (id: string, other: string) => {
      const [[least], [, most]] = [
        LEAST_AND_MOST_RIGHT[roleOf(id)],
        LEAST_AND_MOST_RIGHT[roleOf(other)],
      ]
      const isClearlyBetter = pointsIn(id, week) > pointsIn(other, week) + 2
      return (least > most || (least === most && isClearlyBetter)) && canReplace(next, id, other)
    }
    return Object.keys(next)
      .filter((id) => next[id] === BENCH && season.isActive(id, week))
      .flatMap((id) =>
        ['', ...startersIn(next)]
          .filter((other) => isMissed(id, other))
          .map((other) => ({ sits: [id, roleOf(id)], starts: [other, roleOf(other)] })),
      )
  }

  return {
    /** The starters whom the manager has seen in a planned week; undefined if it isn't planned. */
    plannedStarters: (week: number) => plans.get(week),

    /** `before`: the rosters before the step; `present`: the week in which it was made. */
    remember: (
      event: LineupEvent | undefined,
      before: Readonly<Record<number, Roster>>,
      present: number,
    ) => {
      const [was, now] = [before[present] ?? {}, lineupIn(present)]
      const isByHand = event?.kind === 'moved' || event?.kind === 'undone'
      if (!isByHand && !isDeepStrictEqual(was, now)) {
        standings.set(present, afterChange(standingIn(present, was), now, present))
      }
      if (event && event.week > present) plans.set(event.week, startersIn(lineupIn(event.week)))
      for (const [week, seen] of plans) {
        const lineup = lineupIn(week)
        plans.set(
          week,
          seen.filter((id) => id in lineup),
        )
        if (week <= season.currentWeek() || !team.weekNotes?.[week]?.plan) plans.delete(week)
      }
    },

    /** Judges who starts in the week after this one. Weeks are judged in their order. */
    faultsAfter: (week: number): readonly unknown[] => {
      const now = standingIn(week, lineupIn(week))
      const { begun = {}, plan } = team.weekNotes?.[week + 1] ?? {}
      const next = plan ? begun : lineupIn(week + 1)
      standings.set(week + 1, afterChange(now, next, week + 1))
      return plan?.best ? [] : faultsBetween(now, next, week + 1)
    },
  }
}
