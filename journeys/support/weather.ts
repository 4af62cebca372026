import type { Random } from '../../server/season/random'
import type { Passage } from './network'

const FAULTS: ReadonlyArray<{ readonly fault: Passage['fault']; readonly share: number }> = [
  { fault: undefined, share: 80 },
  { fault: 'lost on the way', share: 6 },
  { fault: 'refused', share: 5 },
  { fault: 'reply lost', share: 5 },
  { fault: 'reply broken', share: 4 },
]

/** A random bad network: replies come late, out of order, broken or not at all. */
export const createWeather = (random: Random) => {
  let held: (() => void)[] = []

  return {
    passage: (): Passage => ({
      fault: random.pickWeighted(FAULTS, ({ share }) => share).fault,
      arrival: random.chance(0.3) ? new Promise<void>((resolve) => held.push(resolve)) : undefined,
    }),
    /** Delivers a share of the delayed replies, in random order. Default: all. */
    clearUp: (share = 1) => {
      const arriving = random.shuffle(held).slice(0, Math.ceil(held.length * share))
      held = held.filter((arrive) => !arriving.includes(arrive))
      for (const arrive of arriving) arrive()
    },
  }
}
