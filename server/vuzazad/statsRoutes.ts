import { categoryOf } from '../leagues/slots'
import { LAST_WEEK } from '../season/calendar'
import type { Player, StatLine } from '../season/types'
import type { GameCall, GameRoute } from './call'
import { envelope } from './envelope'
import { gameState } from './gameRoutes'
import { scheduleRecords } from './scheduleRecords'

/** One week's lines of everybody who has one, under the name that the app reads them by. */
const weekLines = (
  { fields, season }: GameCall,
  week: number,
  member: 'stats' | 'projectedStats',
  lineOf: (player: Player) => StatLine,
) => {
  const categories = fields.list('positionCategories')
  return Object.fromEntries(
    season.players
      .filter(({ position }) => !categories.length || categories.includes(categoryOf(position)))
      .map((player) => ({ player, line: lineOf(player) }))
      .filter(({ line }) => Object.keys(line).length > 0)
      .map(({ player: { id, qorGlobalEntityId }, line }) => [
        id,
        {
          playerId: id,
          qorGlobalEntityId,
          [member]: { week: { [season.year]: { [week]: line } } },
        },
      ]),
  )
}

const weekOf = ({ fields, season }: GameCall) =>
  fields.integer('week', season.currentWeek(), [1, LAST_WEEK])

const weekStats = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const lines = season.weekStats(week)
  const players = weekLines(call, week, 'stats', ({ id }) => lines.get(id) ?? {})
  return envelope(season, { state: gameState(season), players }, scheduleRecords(season, [week]))
}

const weekProjections = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const projected = ({ id }: Player) => season.projectedStats(id, week)
  return envelope(season, { players: weekLines(call, week, 'projectedStats', projected) })
}

export const STATS_ROUTES: readonly GameRoute[] = [
  ['GET', '/players/weekstats', weekStats],
  ['GET', '/players/weekprojectedstats', weekProjections],
]
