/*
 * Draws up the fixtures of a season from the clubs and a seed. Some weeks have fixed rounds within
 * the divisions; in the others, clubs with a bye step aside and the rest are paired at random with
 * clubs they haven't met. Each week's pairings are then shuffled and spread over the kickoff
 * slots. The weeks have to be made in ascending order, since the pairs already used, the home
 * games and the queue for byes carry over from one to the next.
 */
import { LAST_WEEK } from './calendar'
import type { ClubIdentity } from './clubs'
import { createRandom, type Random } from './random'
import type { SeasonStart } from './types'

/**
 * Both clubs are given by their abbreviations.
 */
interface Pairing {
  readonly home: string
  readonly away: string
}

interface Fixture extends Pairing {
  readonly week: number
  readonly day: SeasonStart['day']
  readonly time: string
  readonly network: string
}

/** Week → games within a division, whose clubs have the numbers 0 to 3. The home club is first. */
const DIVISION_ROUNDS: Readonly<Record<number, ReadonlyArray<readonly [number, number]>>> = {
  2: [
    [0, 1],
    [2, 3],
  ],
  3: [
    [2, 0],
    [3, 1],
  ],
  4: [
    [0, 3],
    [1, 2],
  ],
  16: [
    [1, 0],
    [3, 2],
  ],
  17: [
    [0, 2],
    [1, 3],
  ],
  18: [
    [3, 0],
    [2, 1],
  ],
}

/** Week → number of clubs with a bye. */
const BYES: Readonly<Record<number, number>> = {
  5: 2,
  6: 4,
  7: 4,
  8: 4,
  9: 4,
  10: 4,
  11: 4,
  12: 2,
  13: 2,
  14: 2,
}

/**
 * The first three games of the shuffled week take these slots, one each.
 */
const SHOWCASES = [
  { day: 'Thursday', time: '20:15', network: 'Fernlight' },
  { day: 'Sunday', time: '20:20', network: 'Beacon 9' },
  { day: 'Monday', time: '20:15', network: 'Parade' },
] as const
const LATE_GAMES = 4

/**
 * A club's number in DIVISION_ROUNDS is its place within its division here, so the order of
 * `clubs` decides who hosts whom.
 */
const divisionsOf = (clubs: readonly ClubIdentity[]) => {
  const divisions = new Map<string, string[]>()
  for (const { abbreviation, conference, division } of clubs) {
    const name = `${conference} ${division}`
    divisions.set(name, [...(divisions.get(name) ?? []), abbreviation])
  }
  return [...divisions.values()]
}

/** Pairs up all clubs; undefined if the allowed pairs leave a club over. */
const pairUp = (
  clubs: readonly string[],
  isAllowed: (a: string, b: string) => boolean,
): Array<readonly [string, string]> | undefined => {
  // Tries partners for the first club in turn and steps back when the rest can't be paired. If C
  // and D have met, A-B fails for A, B, C, D, and A-C with B-D is tried next.
  const [first, ...others] = clubs
  // An empty list is a success and ends the recursion; an odd number of clubs ends in undefined.
  if (first === undefined) return []
  for (const partner of others) {
    if (!isAllowed(first, partner)) continue
    const rest = pairUp(
      others.filter((club) => club !== partner),
      isAllowed,
    )
    if (rest) return [[first, partner], ...rest]
  }
  return undefined
}

const withKickoffs = (pairings: readonly Pairing[], week: number, random: Random): Fixture[] =>
  random.shuffle(pairings).map((pairing, index) => {
    const showcase = SHOWCASES[index]
    if (showcase) return { ...pairing, ...showcase, week }
    // Places 3 to 6 are late games; from 7 on they are early.
    const isLate = index < SHOWCASES.length + LATE_GAMES
    const network = index % 2 === 0 ? 'Channel Amber' : 'Norwester'
    return { ...pairing, week, day: 'Sunday', time: isLate ? '16:25' : '13:00', network }
  })

export const createSchedule = (clubs: readonly ClubIdentity[], seed: number): Fixture[] => {
  const random = createRandom(seed, 'schedule')
  const divisions = divisionsOf(clubs)
  const codes = random.shuffle(clubs.map(({ abbreviation }) => abbreviation))
  // Starts with all pairs within a division, in both orders, so that `otherGames` leaves rivals to
  // the division weeks. It also holds each club paired with itself.
  const met = new Set(
    divisions.flatMap((rivals) => rivals.flatMap((a) => rivals.map((b) => a + b))),
  )
  // Counts only games outside the division. The division rounds give each club of a full division
  // three games at home and three away, so they need no balancing.
  const homeGames = new Map<string, number>()
  const waitingForBye = [...codes]

  const rivalGames = (round: ReadonlyArray<readonly [number, number]>): Pairing[] =>
    divisions.flatMap((rivals) =>
      round.flatMap(([first, second]) => {
        const home = rivals[first]
        const away = rivals[second]
        // In a division with fewer than four clubs, games of the absent numbers are dropped.
        return home && away ? [{ home, away }] : []
      }),
    )

  const otherGames = (week: number): Pairing[] => {
    // `splice` takes the clubs off the queue, so none rests twice. BYES adds up to 32 places.
    const resting = waitingForBye.splice(0, BYES[week] ?? 0)
    const playing = random.shuffle(codes.filter((club) => !resting.includes(club)))
    const pairs = pairUp(playing, (a, b) => !met.has(a + b))
    // Earlier weeks aren't reconsidered, so a seed that leaves no complete pairing fails here.
    if (!pairs) throw new Error(`No fixtures for week ${week}`)
    return pairs.map(([a, b]) => {
      met.add(a + b).add(b + a)
      // The club with fewer home games so far is at home; if they are equal, it is the first of
      // the pair.
      const isAHome = (homeGames.get(a) ?? 0) <= (homeGames.get(b) ?? 0)
      const [home, away] = isAHome ? [a, b] : [b, a]
      homeGames.set(home, (homeGames.get(home) ?? 0) + 1)
      return { home, away }
    })
  }

  return Array.from({ length: LAST_WEEK }, (_, index) => index + 1).flatMap((week) => {
    const round = DIVISION_ROUNDS[week]
    return withKickoffs(round ? rivalGames(round) : otherGames(week), week, random)
  })
}
