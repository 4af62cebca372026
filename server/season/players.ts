/*
 * Builds the players of a season from a list of clubs and a seed. For each club it walks through
 * SQUAD, draws an injury, a name, a jersey number and a rating for each place, and ends with one
 * DEF entry that stands for the club as a whole. Everything is drawn from one random stream, so an
 * extra draw or a changed order alters the players that come after it.
 */
import { range } from '@/util/values'
import type { ClubIdentity } from './clubs'
import { createNames } from './people'
import { createRandom, type Random, uuidOf } from './random'
import type { InjuryStatus, Player, Position } from './types'

/** How many players a club has at each position, and their range of jersey numbers. */
const SQUAD: ReadonlyArray<{
  position: Position
  count: number
  numbers: readonly [from: number, to: number]
}> = [
  { position: 'QB', count: 3, numbers: [1, 19] },
  { position: 'RB', count: 6, numbers: [20, 39] },
  { position: 'WR', count: 8, numbers: [10, 19] },
  { position: 'TE', count: 4, numbers: [80, 89] },
  { position: 'K', count: 1, numbers: [1, 9] },
  { position: 'DL', count: 10, numbers: [90, 99] },
  { position: 'LB', count: 8, numbers: [40, 59] },
  { position: 'DB', count: 12, numbers: [20, 49] },
]

/**
 * The shares add up to 100, so they read as percentages. Only statuses with `weeksOut` above 0
 * give a player an `outSinceWeek`.
 */
const INJURIES: ReadonlyArray<{ status: InjuryStatus; share: number; weeksOut: number }> = [
  { status: '', share: 84, weeksOut: 0 },
  { status: 'Q', share: 8, weeksOut: 0 },
  { status: 'D', share: 2, weeksOut: 0 },
  { status: 'O', share: 3, weeksOut: 1 },
  { status: 'IR', share: 3, weeksOut: 4 },
]

const HEALTHY = INJURIES.filter(({ status }) => status === '')

/**
 * Falls back to 1 to 99 when the range is used up. Three quarterbacks with numbers from 10 to 19
 * leave too few for eight receivers, for example. The caller's `taken` is updated, so the next
 * call sees the number as used.
 */
const freeNumber = (random: Random, taken: Set<number>, [from, to]: readonly [number, number]) => {
  const isFree = (number: number) => !taken.has(number)
  const free = range(from, to).filter(isFree)
  const number = random.pick(free.length > 0 ? free : range(1, 99).filter(isFree))
  taken.add(number)
  return number
}

/** All clubs' players; `week` is the week of their injury report. */
export const createPlayers = (
  clubs: readonly ClubIdentity[],
  { seed, week }: { seed: number; week: number },
): Player[] => {
  const random = createRandom(seed, 'players')
  const nextName = createNames(random)
  const players: Player[] = []
  const add = (player: Omit<Player, 'id' | 'qorGlobalEntityId'>) => {
    // The id follows from the place in the list, starting at 2001, so it doesn't depend on the
    // seed, while the UUID does.
    const id = String(2001 + players.length)
    players.push({ id, qorGlobalEntityId: uuidOf(`player ${seed} ${id}`), ...player })
  }

  for (const club of clubs) {
    const taken = new Set<number>()
    for (const { position, count, numbers } of SQUAD) {
      // Lies between 0.425 and 1.175 and is shared by the whole position. With 0.8, the third
      // player gets 0.8 - 0.24 = 0.56, give or take 0.09; deep places would fall below zero and
      // are held at 0.05.
      const best = random.around(0.8, 0.25)
      for (let depth = 1; depth <= count; depth++) {
        // At positions with few players, the last one is always healthy.
        const isLastHope = depth === count && count < 4
        // In week 7, 'IR' gives 7 + 1 - 4 = 4 as the first week out and 'O' gives 7. In week 2,
        // 'IR' would give -1, which becomes week 1.
        const injury = random.pickWeighted(isLastHope ? HEALTHY : INJURIES, ({ share }) => share)
        add({
          ...nextName(),
          position,
          jerseyNumber: freeNumber(random, taken, numbers),
          clubAbbreviation: club.abbreviation,
          rating: Math.min(1, Math.max(0.05, best - (depth - 1) * 0.12 + random.around(0, 0.06))),
          depth,
          injury: injury.status,
          outSinceWeek: injury.weeksOut === 0 ? null : Math.max(1, week + 1 - injury.weeksOut),
        })
      }
    }
    add({
      firstName: club.location,
      lastName: club.nickName,
      position: 'DEF',
      jerseyNumber: 0,
      clubAbbreviation: club.abbreviation,
      rating: Math.min(1, Math.max(0.05, random.around(0.55, 0.5))),
      depth: 1,
      injury: '',
      outSinceWeek: null,
    })
  }
  return players
}
