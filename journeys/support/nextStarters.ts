import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import { RESERVE } from '../../server/leagues/rosters/slots'
import type { League, LeagueTeam, Roster } from '../../server/leagues/types'
import type { Season } from '../../server/season/types'
import { createClaims, type Ids, type Standing, startersIn, without } from './claims'

/** What a manager has just done to a lineup. */
export type LineupEvent =
  | { readonly kind: 'moved'; readonly moves?: Roster; readonly week: number }
  | { readonly kind: 'optimized'; readonly week: number }
  | { readonly kind: 'undone' }

export interface Watched {
  readonly league: League
  readonly season: Season
  readonly team: LeagueTeam
}

/** A manager's plan for a coming week. */
interface Plan {
  /** The starters whom the manager has seen. */
  readonly seen: Ids
  /** Starters of `seen` whom the league has brought in. */
  readonly given: Ids
  /** Players who miss the week. The best lineup replaces them for that week only. */
  readonly away: Ids
  /** Newcomers for those who have left the team since. */
  readonly heirs: Ids
}

export const hasSamePlayers = (one: Roster = {}, other: Roster = {}) =>
  isDeepStrictEqual(Object.keys(one).toSorted(), Object.keys(other).toSorted())

/**
 * Follows a team, and judges who starts next week. It says nothing where two players have equal
 * rights, such as a stand-in who was away himself and the one who has played for him.
 */
export const createNextStarters = ({ league, season, team }: Watched) => {
  const { best, claimsAfter, claimsWith, isOutForTheSeason, pointsIn, together, withStandIns } =
    createClaims(league, season)
  const regular = startersIn(team.rosters[season.currentWeek()])
  /** Standings by week, from the present one on. */
  const standings = new Map(
    range(season.currentWeek(), league.calendar.endWeek).map((week): [number, Standing] => [
      week,
      { begun: startersIn(team.rosters[week]), regular },
    ]),
  )
  const plans = new Map<number, Plan>()
  /** Players for whom both is right, to come back and to stay on the bench. */
  const mayReturn = new Set<string>()
  /** Players whom the league has brought in this week because others can't play. */
  const standIns = new Set<string>()

  const missingIn = (week: number) =>
    Object.keys(team.rosters[week] ?? {}).filter((id) => !season.isActive(id, week))

  /** A newcomer may have the place of a starter who left even if that one only stood in. */
  const allowHeirs = (was: Roster, now: Roster) => {
    if (startersIn(was).every((id) => id in now)) return
    for (const id of without(Object.keys(now), Object.keys(was))) mayReturn.add(id)
  }

  /** Keeps what the league or a change of the roster has made of the present week. */
  const rememberPresent = (week: number, was: Roster) => {
    const standing = standings.get(week)
    const now = team.rosters[week] ?? {}
    if (!standing || isDeepStrictEqual(was, now)) return
    const begun = startersIn(now)
    const claims = claimsAfter(standing, was, week)
    const beaten = without(startersIn(was), begun).filter((id) => season.isActive(id, week))
    const claimants = hasSamePlayers(was, now)
      ? without(claims, beaten)
      : claimsWith(claims, was, now, week)
    standings.set(week, { begun, regular: withStandIns(claimants, begun) })
    allowHeirs(was, now)
    // A stand-in who can't play either may come back, or his own stand-in stays.
    for (const id of begun) mayReturn.delete(id)
    if (hasSamePlayers(was, now)) {
      for (const id of without(begun, startersIn(was))) standIns.add(id)
    }
    for (const id of without(startersIn(was), [...begun, ...beaten, ...claimants]))
      mayReturn.add(id)
  }

  /** Keeps what the manager has planned for a coming week. */
  const rememberPlan = (week: number, was: Roster, isBest: boolean) => {
    const [former, seen] = [startersIn(was), startersIn(team.rosters[week])]
    const plan = plans.get(week) ?? { away: [], given: [], seen: former }
    plans.set(week, {
      away: isBest ? missingIn(week) : plan.away,
      given: isBest ? seen : [...plan.given, ...without(former, plan.seen)],
      heirs: [],
      seen,
    })
  }

  /** Newcomers have the places of planned starters who have left. */
  const replaceLeavers = (week: number, was: Roster, plan: Plan) => {
    const now = team.rosters[week] ?? {}
    if (hasSamePlayers(was, now)) {
      // A player who comes back from the reserve may find a newcomer in his place.
      const isBack = Object.keys(now).some((id) => was[id] === RESERVE && now[id] !== RESERVE)
      if (isBack) plans.set(week, { ...plan, heirs: [] })
      return
    }
    const claims = claimsWith([...plan.seen, ...plan.heirs], was, now, week)
    const seen = plan.seen.filter((id) => id in now)
    plans.set(week, { ...plan, heirs: without(claims, seen), seen })
  }

  /** The starters of a planned week if its manager had chosen and benched nobody. */
  const begunWith = (plan: Plan, expected: Ids, week: number) => {
    const starters = startersIn(team.rosters[week])
    const replaced = without([...plan.away, ...plan.heirs], starters)
    return without([...expected, ...plan.given, ...without(starters, plan.seen)], replaced)
  }

  return {
    /** The starters whom the manager has seen in a planned week; undefined if it isn't planned. */
    plannedStarters: (week: number) => plans.get(week)?.seen,

    /** `before`: the rosters before the step; `present`: the week in which it was made. */
    remember: (
      event: LineupEvent | undefined,
      before: Readonly<Record<number, Roster>>,
      present: number,
    ) => {
      const isByHand = event?.kind === 'moved' || event?.kind === 'undone'
      if (!isByHand) rememberPresent(present, before[present] ?? {})
      if (event && event.kind !== 'undone' && event.week > present) {
        rememberPlan(event.week, before[event.week] ?? {}, event.kind === 'optimized')
      }
      for (const [week, plan] of plans) {
        if (team.weekNotes?.[week]?.plan) replaceLeavers(week, before[week] ?? {}, plan)
        else plans.delete(week)
      }
      if (season.currentWeek() > present) standIns.clear()
      for (const week of plans.keys()) {
        if (week > season.currentWeek()) continue
        plans.delete(week)
        for (const id of missingIn(week)) mayReturn.add(id)
      }
    },

    /** Judges who starts in the week after this one. Weeks are judged in their order. */
    faultsAfter: (week: number): readonly unknown[] => {
      const standing = standings.get(week)
      if (!standing) throw new Error(`Week ${week - 1} wasn’t judged`)
      const next = week + 1
      const [now = {}, then = {}] = [team.rosters[week], team.rosters[next]]
      const canPlay = (id: string) => season.isActive(id, next)
      const claims = claimsWith(claimsAfter(standing, now, next), now, then, next)
      const seen = startersIn(now)
      const due = claims.filter((id) => seen.includes(id) || canPlay(id))
      const squad = Object.keys(then).filter((id) => then[id] !== RESERVE)
      const expected = together([
        ...due,
        ...best(
          seen.filter((id) => squad.includes(id)),
          next,
        ),
        ...best(squad.filter(canPlay), next),
      ])

      const plan = plans.get(next)
      if (plan) {
        const begun = begunWith(plan, expected, next)
        standings.set(next, { begun, regular: withStandIns(claims, expected) })
        return []
      }
      const begun = startersIn(then)
      const missing = without(expected, begun)
      standings.set(next, { begun, regular: withStandIns(without(claims, missing), begun) })

      const instead = without(begun, expected)
      const newcomers = without(Object.keys(then), Object.keys(now))
      allowHeirs(now, then)
      const points = pointsIn(next)
      const reasonFor = (id: string) => {
        if (newcomers.includes(id)) return 'a newcomer doesn’t have the leaver’s place'
        if (!due.includes(id)) {
          return seen.includes(id) ? 'the weaker stand-in stays' : 'the weaker player comes'
        }
        if (seen.includes(id)) return 'a starter is lost'
        return plans.has(week)
          ? 'a starter isn’t back after a planned week'
          : 'a starter isn’t back'
      }
      const isUnclear = (id: string) =>
        mayReturn.has(id) || (plans.has(week) && !season.isActive(id, week))
      if (missing.length <= instead.filter(isUnclear).length) return []

      // Points decide who fills an empty place, and who of the stand-ins makes room. But a starter whom
      // the manager has benched without a substitute comes before better players.
      const former = startersIn(team.weekNotes?.[week]?.begun)
      const comesFromBench = (id: string) => id in now && ![...seen, ...former].includes(id)
      const isStandInFor = (one: string, id: string) =>
        seen.includes(one) && standIns.has(one) && canPlay(one) && season.isActive(id, week)
      const isWeaker = (one: string, id: string) =>
        points(one) < points(id) && (comesFromBench(one) || isStandInFor(one, id))
      const hasPlaceOf = (one: string, id: string) =>
        !isUnclear(one) &&
        together([...without(begun, [one]), id]).includes(id) &&
        (due.includes(id) || isWeaker(one, id))
      return (
        missing
          .filter((id) => !isOutForTheSeason(id))
          // Which of several newcomers has whose place isn't said.
          .filter((id) => newcomers.length === 1 || !newcomers.includes(id))
          .filter((id) => instead.length === 0 || instead.some((one) => hasPlaceOf(one, id)))
          .map((id) => ({ fault: reasonFor(id), id, instead }))
      )
    },
  }
}
