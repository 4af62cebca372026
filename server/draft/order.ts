import { range } from '@/util/values'
import type { Random } from '../season/random'

/** A place in the draft: who takes or nominates somebody. */
export interface Turn {
  /** From 1, without gaps. */
  readonly number: number
  readonly round: number
  readonly teamId: string
}

type TeamIds = readonly string[]

/** Who picks in which order, by the league's setting. */
const ROUNDS: Readonly<Record<string, (first: TeamIds, round: number, random: Random) => TeamIds>> =
  {
    snake: (first, round) => (round % 2 === 1 ? first : first.toReversed()),
    linear: (first) => first,
    // "Random" to the league: each round is drawn.
    custom: (first, _round, random) => random.shuffle(first),
  }

export const turnsIn = (type: unknown, first: TeamIds, rounds: number, random: Random): Turn[] => {
  const orderOf = ROUNDS[String(type)] ?? ROUNDS.snake
  return range(1, rounds).flatMap((round) =>
    (orderOf?.(first, round, random) ?? first).map((teamId, place) => ({
      number: (round - 1) * first.length + place + 1,
      round,
      teamId,
    })),
  )
}
