import { isDeepStrictEqual } from 'node:util'
import { range } from '@/util/values'
import type { Season } from '../../season/types'
import type { Weeks } from '../outlook'
import type { League, LeagueTeam, Roster, WeekNotes } from '../types'
import {
  arrange,
  canPlay,
  lineupAfter,
  type Occasion,
  playersWaiting,
  replaceMissing,
} from './nextLineup'
import { countIn, roomIn } from './room'
import { emptyPlacesIn, isStarting, mapPlaces, startersOf } from './seating'
import { BENCH, fits, RESERVE } from './slots'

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

const notesOf = ({ rosters, weekNotes }: LeagueTeam, week: number): WeekNotes =>
  weekNotes?.[week] ?? { awayIds: [], before: rosters[week] ?? {}, leftEmpty: [], standInIds: [] }

const soFar = (team: LeagueTeam, week: number) => ({
  ...notesOf(team, week),
  now: team.rosters[week] ?? {},
})

const write = (team: LeagueTeam, week: number, lineup: Roster, notes: WeekNotes) => {
  const { awayIds, before, leftEmpty, plan } = notes
  const isUnchanged = isDeepStrictEqual(before, lineup) && awayIds.length + leftEmpty.length === 0
  const { [week]: _, ...others } = team.weekNotes ?? {}
  team.weekNotes = isUnchanged && !plan ? others : { ...others, [week]: notes }
  if (!isDeepStrictEqual(team.rosters[week] ?? {}, lineup)) team.rosters[week] = lineup
}

/**
 * The manager's lineup for a coming week. Who has left the team is replaced for good, who is in
 * reserve only until they are back.
 */
const keepPlan = (
  occasion: Occasion,
  roster: Roster,
  { before, leftEmpty, plan }: Required<Pick<WeekNotes, 'before' | 'leftEmpty' | 'plan'>>,
) => {
  const staying = mapPlaces(roster, (id, place) => {
    if (isStarting(plan.lineup, id)) return plan.lineup[id] ?? BENCH
    return place === RESERVE ? RESERVE : BENCH
  })
  const planned = replaceMissing(occasion, staying, before, leftEmpty)
  const lineup = replaceMissing(occasion, arrange(roster, planned), before, leftEmpty)
  return { lineup, plan: { ...plan, lineup: planned } }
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
  const { leftEmpty, plan } = notesOf(team, week)
  const roster = withReserve(league, held, { ...previous.now, ...plan?.reserve })
  const before = lineupAfter(occasion, previous, roster)
  const isReady = canPlay(occasion)
  const awayIds = startersOf(before)
    .map(([id]) => id)
    .filter((id) => !isReady(id) && (!isStarting(previous.now, id) || plan?.awayIds.includes(id)))
  const notes = { awayIds, before, leftEmpty, standInIds: [] }
  if (plan) {
    const { lineup, ...kept } = keepPlan(occasion, roster, { before, leftEmpty, plan })
    return write(team, week, lineup, { ...notes, ...kept })
  }
  const lineup = awayIds.length > 0 ? lineupAfter(occasion, previous, roster, isReady) : before
  write(team, week, lineup, { ...notes, standInIds: standInsOf(lineup, before) })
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

/** The players who start in this lineup only because others are away. */
const standInsOf = (lineup: Roster, before: Roster) =>
  startersOf(lineup).flatMap(([id]) => (isStarting(before, id) ? [] : id))

/**
 * What the present week begins with if it begins anew with this roster, because the league changes
 * it. What managers change by themselves doesn't count, or they couldn't take it back.
 */
const beginAnew = (
  occasion: Occasion,
  team: LeagueTeam,
  roster: Roster,
  isAway: (playerId: string) => boolean,
) => {
  const week = soFar(team, occasion.week)
  const before = lineupAfter(occasion, week, roster)
  const starterIds = startersOf(before).map(([id]) => id)
  const awayIds = starterIds.filter((id) => week.awayIds.includes(id) || isAway(id))
  return { awayIds, before, leftEmpty: week.leftEmpty }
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
    const occasion = { ...moment, week }
    const was = team.rosters[week] ?? {}
    const isReady = canPlay(occasion)
    const notes = beginAnew(occasion, team, present, (id) => !(id in was) && !isReady(id))
    const lineup = replaceMissing(occasion, present, notes.before, notes.leftEmpty)
    write(team, week, lineup, { ...notes, standInIds: standInsOf(lineup, notes.before) })
  }
  followFrom(moment, team, week, byWeek)
}

interface NewLineup {
  /** Default: now. */
  readonly at?: number | undefined
  /** Whether the player is replaced for this week only. */
  readonly isAway?: (playerId: string) => boolean
  readonly lineup: Roster
  readonly week: number
}

/** Sets the lineup of one week. Later ones follow it, up to the next one that the manager has set. */
export const setLineup = (
  season: Season,
  league: League,
  team: LeagueTeam,
  { at = season.now(), isAway = () => false, lineup, week }: NewLineup,
) => {
  const was = team.rosters[week] ?? {}
  if (isDeepStrictEqual(was, lineup)) return
  const occasion = { at, league, season, week }
  const waiting = playersWaiting(occasion, lineup)
  const leftEmpty = emptyPlacesIn(league, lineup).filter((place) =>
    waiting.some((player) => fits(player, place)),
  )
  const replacedIds = startersOf(was).flatMap(([id]) =>
    lineup[id] === BENCH && isAway(id) ? id : [],
  )
  if (week <= presentWeek(occasion)) {
    if (replacedIds.length > 0) {
      const notes = beginAnew(occasion, team, was, (id) => replacedIds.includes(id))
      const standInIds = standInsOf(lineup, notes.before)
      write(team, week, lineup, { ...notes, leftEmpty, standInIds })
    } else write(team, week, lineup, { ...notesOf(team, week), leftEmpty })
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
  const plan = {
    awayIds: [...(notes?.plan?.awayIds ?? []), ...replacedIds],
    lineup,
    reserve: Object.fromEntries(moved),
  }
  write(team, week, lineup, { awayIds: [], before: lineup, leftEmpty, plan, standInIds: [] })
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
