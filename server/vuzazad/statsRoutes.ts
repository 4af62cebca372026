import { categoryOf } from '../leagues/slots'
import { RANGE_STATS } from '../season/statIds'
import { addLines, earnedByRange } from '../season/statistics'
import type { Player, StatLine } from '../season/types'
import { type GameCall, type GameRoute, weekOf } from './call'
import { envelope } from './envelope'
import { seasonNow } from './gameRoutes'
import { rounded } from './playerFigures'
import { scheduleRecords } from './scheduleRecords'

/** One week's lines of everybody who has one, under the name that the app reads them by. */
const weekLines = (
  { fields, season }: GameCall,
  week: number,
  member: 'stats' | 'projectedStats' | 'projectedLiveStats',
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

const weekStats = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const lines = season.weekStats(week)
  const players = weekLines(call, week, 'stats', ({ id }) => lines.get(id) ?? {})
  return envelope(season, { ...seasonNow(season), players }, scheduleRecords(season, [week]))
}

const weekProjections = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const projected = ({ id }: Player) => season.projectedStats(id, week)
  return envelope(season, { players: weekLines(call, week, 'projectedStats', projected) })
}

const GAME_MINUTES = 60

/** The share of a player's game that is still to be played. */
const shareLeft = ({ season }: GameCall, { clubAbbreviation }: Player, week: number) => {
  const game = season.gameOfClub(clubAbbreviation, week)
  if (!game) return 0
  const { clock, phase, quarter } = season.gameState(game)
  if (phase === 'PREGAME') return 1
  if (phase === 'FINAL' || quarter > 4) return 0
  const [minutes = 0, seconds = 0] = clock.split(':').map(Number)
  return ((4 - quarter) * 15 + minutes + seconds / 60) / GAME_MINUTES
}

const EARNED = new Set(RANGE_STATS.flatMap(({ ranges }) => ranges.map(([id]) => id)))

/** What he has done so far and what the rest of his game should add to it. */
const weekLiveProjections = (call: GameCall) => {
  const { season } = call
  const week = weekOf(call)
  const lineOf = (player: Player): StatLine => {
    const left = shareLeft(call, player, week)
    const rest = Object.entries(season.projectedStats(player.id, week)).map(([id, amount]) => [
      id,
      rounded(amount * left),
    ])
    const whole = addLines([season.stats(player.id, week), Object.fromEntries(rest)])
    // A bonus goes by the whole game: the part that is over may have earned another one.
    const counted = Object.entries(whole).filter(([id]) => !EARNED.has(id))
    const inWholes = counted.map(([id, amount]) => [id, Math.round(amount)])
    return { ...Object.fromEntries(counted), ...earnedByRange(Object.fromEntries(inWholes)) }
  }
  return envelope(season, { players: weekLines(call, week, 'projectedLiveStats', lineOf) })
}

export const STATS_ROUTES: readonly GameRoute[] = [
  ['GET', '/players/weekstats', weekStats],
  ['GET', '/players/weekprojectedstats', weekProjections],
  ['GET', '/players/weekliveprojectedstats', weekLiveProjections],
]
