import type { Random } from '../season/random'

/** In ms: the shortest and the longest time before an invented manager or an autopick acts. */
const HABITS = {
  /** How long before the draft a manager enters the room. */
  arrival: [0, 100_000],
  autopick: [1000, 2000],
  offer: [1000, 4000],
  pick: [2000, 14_000],
  talk: [2000, 7000],
} as const

export const createHabits = (random: Random, pace: () => number) => (name: keyof typeof HABITS) => {
  const [least, most] = HABITS[name]
  return (least + random.next() * (most - least)) / pace()
}

export type Habits = ReturnType<typeof createHabits>
