import type { StatLine } from '@/domain/player/types'
import type { ReplyRecord } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { SeasonWeekStats, StatsByPlayer } from './types'

// A live Sunday brings the lines of thousands of players every few seconds. To compare each of them
// takes longer than to read the reply, so once one has changed, all are taken as they came.

export interface SeasonAndWeek {
  readonly season: number | string
  readonly week: number | string
}

const isSameLine = (held: StatLine, next: StatLine) => {
  const ids = Object.keys(next)
  for (const id of ids) if (held[id] !== next[id]) return false
  return Object.keys(held).length === ids.length
}

const hasWeek = (weeks: unknown, season: string, week: string): weeks is SeasonWeekStats =>
  isRecord(weeks) && isRecord(weeks[season]) && isRecord(weeks[season][week])

const NOTHING: StatLine = {}

/** Sets one line of a player; his other weeks and seasons stay. */
export const withLine = (
  held: SeasonWeekStats | undefined,
  { season, week }: SeasonAndWeek,
  line: StatLine,
): SeasonWeekStats => ({ ...held, [season]: { ...held?.[season], [week]: line } })

/** The week that a map holds alone, as it does until the user looks at another one. */
const soleWeeks = new WeakMap<StatsByPlayer, string>()

interface WeekReply extends SeasonAndWeek {
  readonly players: ReplyRecord
  /** What a player's record calls these statistics: `week` → season → week → line. */
  readonly member: 'projectedLiveStats' | 'projectedStats' | 'stats'
}

/**
 * Lays the lines of a reply's week over those held. A player of the reply without a line gets an
 * empty one, and who isn't in it keeps his own.
 */
export const mergeWeek = (
  held: StatsByPlayer | null | undefined,
  { member, players, ...weekAndSeason }: WeekReply,
): StatsByPlayer => {
  const [season, week] = [String(weekAndSeason.season), String(weekAndSeason.week)]
  const weeksOf = (playerId: string) => {
    const player = players[playerId]
    const statistics = isRecord(player) ? player[member] : undefined
    const weeks = isRecord(statistics) ? statistics.week : undefined
    return hasWeek(weeks, season, week) ? weeks : undefined
  }
  const lineOf = (weeks: SeasonWeekStats | undefined) => weeks?.[season]?.[week] ?? NOTHING
  const playerIds = Object.keys(players)

  const hasChanged = (playerId: string) => {
    const line = held?.[playerId]?.[season]?.[week]
    return !line || !isSameLine(line, lineOf(weeksOf(playerId)))
  }
  if (!playerIds.some(hasChanged)) return held ?? {}

  const isSoleWeek = !held || soleWeeks.get(held) === `${season} ${week}`
  const merged = { ...held }
  for (const playerId of playerIds) {
    const weeks = weeksOf(playerId)
    merged[playerId] =
      isSoleWeek && weeks ? weeks : withLine(held?.[playerId], { season, week }, lineOf(weeks))
  }
  if (isSoleWeek) soleWeeks.set(merged, `${season} ${week}`)
  return merged
}
