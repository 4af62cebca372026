import type { Random } from '../season/random'

/** In ms: the shortest and the longest time before an invented manager or an autopick acts. */
const DELAYS = {
  /** How long before the draft a manager enters the room. */
  arrival: [0, 100_000],
  autopick: [1000, 2000],
  chat: [2000, 7000],
  offer: [1000, 4000],
  pick: [2000, 14_000],
} as const

export const createDelays = (random: Random, pace: () => number) => (name: keyof typeof DELAYS) => {
  const [shortest, longest] = DELAYS[name]
  return (shortest + random.next() * (longest - shortest)) / pace()
}

export type Delays = ReturnType<typeof createDelays>
