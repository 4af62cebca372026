import type { StatLine } from '@/domain/player/types'
import type { SeasonWeekStats, StatsByPlayer } from './types'

// A live Sunday brings the lines of thousands of players every few seconds. To compare each of them
// takes as long as to read the reply, so once one has changed, all are taken as they came.

export interface SeasonAndWeek {
  readonly season: string
  readonly week: string
}

const isSameLine = (held: StatLine, next: StatLine) => {
  const ids = Object.keys(next)
  for (const id of ids) if (held[id] !== next[id]) return false
  return Object.keys(held).length === ids.length
}

/** Sets one line of a player; his other weeks and seasons stay. */
export const withLine = (
  held: SeasonWeekStats = {},
  { season, week }: SeasonAndWeek,
  line: StatLine,
): SeasonWeekStats => {
  const seasons: Record<string, SeasonWeekStats[string]> = {}
  seasons[season] = { ...held[season], [week]: line }
  // To spread a record that has years for keys takes twice the time.
  for (const key of Object.keys(held)) if (key !== season) seasons[key] = held[key] ?? {}
  return seasons
}

/** The week that a map holds alone, as it does until the user looks at more than the live one. */
const soleWeeks = new WeakMap<StatsByPlayer, string>()

const isAlone = (weeks: SeasonWeekStats | undefined, season: string) =>
  Object.keys(weeks ?? {}).length === 1 && Object.keys(weeks?.[season] ?? {}).length === 1

const NOTHING: StatLine = {}

interface WeekOfStats {
  readonly prevStats: StatsByPlayer | null | undefined
  readonly playerIds: readonly string[]
  readonly weekAndSeason: SeasonAndWeek
  /** A player without that week gets an empty line, one without any weeks keeps what is held. */
  readonly getPlayerWeekStats: (playerId: string) => SeasonWeekStats | undefined
}

/** Lays one week's lines over those held; the very same map when that changes nothing. */
export const mergeStats = ({
  getPlayerWeekStats,
  playerIds,
  prevStats,
  weekAndSeason,
}: WeekOfStats): StatsByPlayer => {
  const held = prevStats ?? {}
  const { season, week } = weekAndSeason
  const hasChanged = (playerId: string) => {
    const weeks = getPlayerWeekStats(playerId)
    const line = held[playerId]?.[season]?.[week]
    return weeks && !(line && isSameLine(line, weeks[season]?.[week] ?? NOTHING))
  }
  const firstChanged = playerIds.find(hasChanged)
  if (firstChanged === undefined) return held

  // Where no other week is held or sent, the reply's own records serve as they are. All players are
  // sent alike, so one shows what the reply holds.
  const name = `${season} ${week}`
  const isSoleWeek =
    (soleWeeks.get(held) === name || Object.keys(held).length === 0) &&
    isAlone(getPlayerWeekStats(firstChanged), season)
  const merged: Record<string, SeasonWeekStats> = { ...held }
  for (const playerId of playerIds) {
    const weeks = getPlayerWeekStats(playerId)
    if (!weeks) continue
    const line = weeks[season]?.[week]
    merged[playerId] =
      isSoleWeek && line ? weeks : withLine(held[playerId], weekAndSeason, line ?? NOTHING)
  }
  if (isSoleWeek) soleWeeks.set(merged, name)
  return merged
}
