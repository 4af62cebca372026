/*
 * Keeps running totals of the players' statistics in one game and gives them as of a certain
 * second. The function that `createTally` returns remembers where it stopped: `count` adds a
 * play's credits and points to `totals`, then `shape` renews the lines of the players involved.
 */
import { other, type Play, type Side } from './plays'
import type { Squad } from './squads'
import type { Feat } from './statIds'
import { addTo, type PlayerLines, shapeLines } from './statistics'

export interface CountedLines extends PlayerLines {
  /** Seconds played on the game clock when the lines last changed. */
  readonly changedAt: number
}

const SIDES = ['home', 'away'] as const

/** Shapes the lines when they are first read, since most players' lines never are. */
const shapeLater = (total: Feat, changedAt: number): CountedLines => {
  let shaped: PlayerLines | undefined
  const lines = () => {
    // `total` is the object that `add` goes on changing, so these lines show it as it is at the
    // first read and stay that way. A player in a new play gets a new `CountedLines`.
    shaped ??= shapeLines(total)
    return shaped
  }
  return {
    changedAt,
    get stats() {
      return lines().stats
    },
    get advanced() {
      return lines().advanced
    },
  }
}

/** Adds up the players' statistics. A call for a later second counts only the new plays. */
export const createTally = (
  plays: readonly Play[],
  squads: Readonly<Record<Side, Squad>>,
): ((second: number) => ReadonlyMap<string, CountedLines>) => {
  const totals = new Map<string, Record<string, number>>()
  const lines = new Map<string, CountedLines>()
  // Index of the first play that isn't counted yet.
  let counted = 0
  let countedTo = -1

  const add = (playerId: string, stats: Feat) => {
    const total = totals.get(playerId) ?? {}
    addTo(total, stats)
    totals.set(playerId, total)
  }
  const shape = (playerIds: Iterable<string>, changedAt: number) => {
    for (const playerId of playerIds) {
      lines.set(playerId, shapeLater(totals.get(playerId) ?? {}, changedAt))
    }
  }
  const start = () => {
    totals.clear()
    lines.clear()
    counted = 0
    const defences = SIDES.map((side) => squads[side].teamDefence.id)
    // The zeros give both defences their lines, with the bonuses for allowing nothing, before the
    // first play ends.
    for (const id of defences) add(id, { pointsAllowed: 0, yardsAllowed: 0 })
    shape(defences, 0)
  }
  const count = ({ credits, points }: Play): string[] => {
    for (const { playerId, stats } of credits) add(playerId, stats)
    const scoredOn = SIDES.filter((side) => points[other(side)] > 0)
    for (const side of scoredOn) {
      // When the away side scores 7, the home defence is charged with 7, whichever kind of play
      // brought them.
      add(squads[side].teamDefence.id, { pointsAllowed: points[other(side)] })
    }
    return [
      ...credits.map(({ playerId }) => playerId),
      ...scoredOn.map((side) => squads[side].teamDefence.id),
    ]
  }

  return (second) => {
    // Totals only grow, so going back to an earlier second means counting again from the first
    // play.
    if (countedTo < 0 || second < countedTo) start()
    countedTo = second
    const changed = new Map<string, number>()
    // Stops at the first play that ends later, so `plays` must be in order of `endsAt`.
    for (let play = plays[counted]; play && play.endsAt <= second; play = plays[counted]) {
      for (const playerId of count(play)) changed.set(playerId, play.endsAt)
      counted += 1
    }
    // Once per player, with the latest play: after plays that end at 30 and 65, `changedAt` is 65.
    for (const [playerId, changedAt] of changed) shape([playerId], changedAt)
    // The same map on every call, so a later call changes what an earlier caller holds.
    return lines
  }
}
