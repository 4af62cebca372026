import type { StatLine } from '@/domain/player/types'
import type { SeasonWeekStats, StatsByPlayer } from './types'

// A live Sunday brings the lines of some thousand players every few seconds, so a merge compares
// each line once and makes new records only on the way to one that has changed.

const isSameLine = (held: StatLine, next: StatLine) => {
  let members = 0
  for (const id in next) {
    if (held[id] !== next[id]) return false
    members += 1
  }
  for (const _id in held) members -= 1
  return members === 0
}

type Merge<Value> = (held: Value, next: Value) => Value

/** Lays one map over another, key by key; the held map itself when that changes nothing. */
const mergeMaps =
  <Value>(merge: Merge<Value>): Merge<Readonly<Record<string, Value>>> =>
  (held, next) => {
    let merged: Record<string, Value> | undefined
    for (const key in next) {
      const value = next[key]
      if (value === undefined) continue
      const before = held[key]
      const after = before === undefined ? value : merge(before, value)
      if (after === before) continue
      merged ??= { ...held }
      merged[key] = after
    }
    return merged ?? held
  }

const takeLine: Merge<StatLine> = (held, next) => (isSameLine(held, next) ? held : next)
const mergePlayers = mergeMaps<SeasonWeekStats>(mergeMaps(mergeMaps(takeLine)))

/** Replaces the lines of the weeks and seasons that are new; all others stay. */
export const mergeStats = ({
  nextStats,
  prevStats,
}: {
  readonly nextStats: StatsByPlayer
  readonly prevStats: StatsByPlayer | null | undefined
}): StatsByPlayer => mergePlayers(prevStats ?? {}, nextStats)
