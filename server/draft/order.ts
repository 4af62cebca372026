import { range } from '@/util/values'
import type { Random } from '../season/random'

/** A turn in the draft, in which a team picks or nominates a player. */
export interface Turn {
  /** From 1, without gaps. */
  readonly number: number
  readonly round: number
  readonly teamId: string
}

type TeamIds = readonly string[]

/** The league's draft order setting → the order of the teams in each round. */
const ROUNDS: Readonly<Record<string, (first: TeamIds, round: number, random: Random) => TeamIds>> =
  {
    snake: (first, round) => (round % 2 === 1 ? first : first.toReversed()),
    linear: (first) => first,
    // Users see this as "Random": each round has a new order.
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
