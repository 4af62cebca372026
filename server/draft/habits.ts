import type { Random } from '../season/random'

/** How long people take, and the server for somebody: the least and the most, in milliseconds. */
const HABITS = {
  /** Before the draft. */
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
