import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import type { Season } from '../../season/types'
import type { Weeks } from '../outlook'
import type { League, LeagueTeam, Roster, WeekNotes } from '../types'
import { beginWeek, changeWeek, type Occasion, type WeekSoFar, withRoster } from './nextLineup'
import { countIn, roomIn } from './room'
import { isStarting, mapPlaces, type Seat, startersOf } from './seating'
import { BENCH, RESERVE } from './slots'

/** The roster with this reserve; with its own, if that leaves too little room. */
const withReserve = (league: League, roster: Roster, reserve: Roster) => {
  const changed = mapPlaces(roster, (id, place) => {
    if ((reserve[id] ?? place) === RESERVE) return RESERVE
    return place === RESERVE ? BENCH : place
  })
  const hasRoom =
    roomIn(league, changed) >= Math.min(0, roomIn(league, roster)) &&
    countIn(changed, RESERVE) <= (league.slots[RESERVE] ?? 0)
  return hasRoom ? changed : roster
}

const soFar = ({ rosters, weekNotes }: LeagueTeam, week: number): WeekSoFar => {
  const now = rosters[week] ?? {}
  return { begun: now, rights: startersOf(now), ...weekNotes?.[week], now, week }
}

/** Whether these players start, and nobody else. */
const hasSameStarters = (seats: readonly Seat[], lineup: Roster) =>
  seats.length === startersOf(lineup).length && seats.every(([id, place]) => lineup[id] === place)

const write = (
  team: LeagueTeam,
  week: number,
  lineup: Roster,
  { begun, plan, rights }: WeekNotes,
) => {
  const isUnchanged = isDeepStrictEqual(begun, lineup) && hasSameStarters(rights, lineup)
  const { [week]: _, ...others } = team.weekNotes ?? {}
  const notes = { begun, rights, ...(plan && { plan }) }
  team.weekNotes = isUnchanged && !plan ? others : { ...others, [week]: notes }
  if (!isDeepStrictEqual(team.rosters[week] ?? {}, lineup)) team.rosters[week] = lineup
}

type Moment = Omit<Occasion, 'week'>

/** The week whose lineup doesn't follow another one any more. */
const presentWeek = ({ at, league, season }: Moment) =>
  Math.max(season.weekAt(at), league.calendar.startWeek)

/**
 * Makes the lineup of a coming week anew. It follows the week before: from what that one began with
 * and what it shows now. So a move and its opposite leave no trace.
 */
const followWeek = (occasion: Occasion, team: LeagueTeam, held: Roster) => {
  const { league, week } = occasion
  const previous = soFar(team, week - 1)
  const plan = team.weekNotes?.[week]?.plan
  const roster = withReserve(league, held, { ...previous.now, ...plan?.reserve })
  const following = beginWeek(occasion, previous, roster)
  const { begun } = following
  if (!plan) return write(team, week, begun, following)
  /** Players who have left are replaced for good; players in reserve, until they are back. */
  const keep = (planned: Roster) => {
    const staying = mapPlaces(roster, (id, place) => (isStarting(planned, id) ? BENCH : place))
    return withRoster(occasion, planned, staying, begun)
  }
  const lineup = keep(plan.lineup)
  const best = plan.best && keep(plan.best)
  const was = { ...following, now: begun, week }
  const notes = best ? changeWeek(occasion, was, withRoster(occasion, best, roster)) : following
  const kept = { ...plan, lineup, ...(best && { best }) }
  write(team, week, withRoster(occasion, lineup, roster), { ...notes, plan: kept })
}

/** Makes the lineups after this week anew, with these rosters if the team has changed. */
const followFrom = (
  moment: Moment,
  team: LeagueTeam,
  first: number,
  rosters: ReadonlyMap<number, Roster> = new Map(),
) => {
  for (const week of range(first + 1, moment.league.calendar.endWeek)) {
    const held = rosters.get(week) ?? team.rosters[week]
    if (held) followWeek({ ...moment, week }, team, held)
  }
}

/**
 * Replaces the rosters of these weeks, since players have joined or left the team. The lineups of all
 * coming weeks are made anew.
 */
export const replaceRosters = (
  season: Season,
  league: League,
  team: LeagueTeam,
  rosters: readonly (readonly [week: number, roster: Roster])[],
  at = season.now(),
) => {
  const moment = { at, league, season }
  const week = presentWeek(moment)
  const byWeek = new Map(rosters)
  const present = byWeek.get(week)
  if (present) {
    const [occasion, was] = [{ ...moment, week }, soFar(team, week)]
    const lineup = withRoster(occasion, was.now, present)
    write(team, week, lineup, changeWeek(occasion, was, lineup))
  }
  followFrom(moment, team, week, byWeek)
}

interface NewLineup {
  /** Default: now. */
  readonly at?: number | undefined
  /** Whether starters who can't play are replaced for this week only. */
  readonly isForThoseAway?: boolean
  readonly lineup: Roster
  readonly week: number
}

/** Sets the lineup of one week. Later ones follow it, up to the next one that the manager has set. */
export const setLineup = (
  season: Season,
  league: League,
  team: LeagueTeam,
  { at = season.now(), isForThoseAway = false, lineup, week }: NewLineup,
) => {
  const was = soFar(team, week)
  if (isDeepStrictEqual(was.now, lineup)) return
  const occasion = { at, league, season, week }
  if (week <= presentWeek(occasion)) {
    write(team, week, lineup, isForThoseAway ? changeWeek(occasion, was, lineup) : was)
    return followFrom(occasion, team, week)
  }

  const { [week]: notes, ...others } = team.weekNotes ?? {}
  team.weekNotes = others
  followFrom(occasion, team, week - 1)
  const following = team.rosters[week] ?? {}
  // A week that shows what would follow anyway isn't planned.
  if (isDeepStrictEqual(following, lineup)) return
  const moved = Object.entries(lineup).filter(
    ([id, place]) => (place === RESERVE) !== (following[id] === RESERVE),
  )
  const best = isForThoseAway ? lineup : notes?.plan?.best
  const plan = { lineup, reserve: Object.fromEntries(moved), ...(best && { best }) }
  write(team, week, lineup, { begun: following, plan, rights: startersOf(following) })
  followFrom(occasion, team, week - 1)
}

/** Forgets what a former manager has planned for coming weeks: these follow the present one. */
export const forgetPlans = (season: Season, league: League, team: LeagueTeam) => {
  const moment = { at: season.now(), league, season }
  const week = presentWeek(moment)
  const notes = Object.entries(team.weekNotes ?? {}).filter(([one]) => Number(one) <= week)
  team.weekNotes = Object.fromEntries(notes)
  followFrom(moment, team, week)
}

/** Gives the team the same lineup for all of these weeks, whatever was planned for them. */
export const startAfresh = (team: LeagueTeam, [first, last]: Weeks, lineup: Roster) => {
  for (const week of range(first, last)) team.rosters[week] = lineup
  delete team.weekNotes
}
