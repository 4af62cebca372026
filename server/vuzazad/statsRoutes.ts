/*
 * Answers the three requests for a week's player statistics: actual, projected and live projected.
 * Each handler reads the week from the call, gets pairs of player id and line from the season, and
 * has `weekLines` filter and shape them for the envelope. Only the actual statistics support
 * partial updates, through an id that the client sends back.
 */
import { categoryOf } from '../leagues/rosters/slots'
import type { StatLine } from '../season/types'
import { type GameCall, type GameRoute, weekOf } from './call'
import { envelope } from './envelope'
import { seasonNow } from './gameRoutes'
import { scheduleRecords } from './scheduleRecords'

type Lines = Iterable<readonly [playerId: string, line: StatLine]>

/** A week's statistics by player. `member` is the field that contains them in the reply. */
const weekLines = (
  { fields, season }: GameCall,
  week: number,
  member: 'stats' | 'projectedStats' | 'projectedLiveStats',
  lines: Lines,
) => {
  // An empty list means no filter, so players of all positions pass.
  const categories = fields.list('positionCategories')
  const players: Record<string, object> = {}
  for (const [playerId, line] of lines) {
    const player = season.player(playerId)
    // Ids the season doesn't know and lines without any figures are left out of the reply.
    if (!player || Object.keys(line).length === 0) continue
    if (categories.length > 0 && !categories.includes(categoryOf(player.position))) continue
    const { qorGlobalEntityId } = player
    // The line is nested by year and then by week, so week 7 is found under `week[year][7]`.
    const ofWeek = { week: { [season.year]: { [week]: line } } }
    players[playerId] = { playerId, qorGlobalEntityId, [member]: ofWeek }
  }
  return players
}

/**
 * Asks for a line for each player of the season; `weekLines` then drops the empty ones.
 */
const ofEverybody = ({ season }: GameCall, lineOf: (playerId: string) => StatLine): Lines =>
  season.players.map(({ id }) => [id, lineOf(id)])

/** `statUpdateId` contains a time: a request that sends it only gets what has changed since. */
const updateOf = ({ fields, season }: GameCall, week: number) => {
  // For week 7 without categories the scope is "7//", and the id is that plus the time. The slash
  // after the week keeps week 1 from matching an id of week 17.
  const scope = `${week}/${fields.maybe('positionCategories') ?? ''}/`
  const held = fields.maybe('statUpdateId') ?? ''
  // An id for another week or other categories gives NaN, so `since` is undefined and isn't used
  // as a limit.
  const since = held.startsWith(scope) ? Number(held.slice(scope.length)) : Number.NaN
  return {
    statUpdateId: `${scope}${season.now()}`,
    since: Number.isFinite(since) ? since : undefined,
  }
}

const weekStats = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const { since, statUpdateId } = updateOf(call, week)
  const players = weekLines(call, week, 'stats', season.weekStats(week, since))
  // `state` is taken apart so that `statUpdateId` joins its other fields instead of replacing
  // them.
  const { state, ...now } = seasonNow(season)
  return envelope(
    season,
    { ...now, state: { ...state, statUpdateId }, players },
    scheduleRecords(season, [week]),
  )
}

const weekProjections = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const lines = ofEverybody(call, (id) => season.projectedStats(id, week))
  return envelope(season, { players: weekLines(call, week, 'projectedStats', lines) })
}

const weekLiveProjections = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const lines = ofEverybody(call, (id) => season.liveProjectedStats(id, week))
  return envelope(season, { players: weekLines(call, week, 'projectedLiveStats', lines) })
}

export const STATS_ROUTES: readonly GameRoute[] = [
  ['GET', '/players/weekstats', weekStats],
  ['GET', '/players/weekprojectedstats', weekProjections],
  ['GET', '/players/weekliveprojectedstats', weekLiveProjections],
]
