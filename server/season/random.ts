import { createHash } from 'node:crypto'

export interface Random {
  /** From 0 to just below 1. */
  readonly next: () => number
  /** Including both ends. */
  readonly integer: (from: number, to: number) => number
  readonly chance: (probability: number) => boolean
  readonly pick: <T>(list: readonly T[]) => T
  readonly pickWeighted: <T>(list: readonly T[], weight: (item: T) => number) => T
  readonly shuffle: <T>(list: readonly T[]) => T[]
  /** Mostly near `middle`, and never more than 1.5 × `spread` away from it. */
  readonly around: (middle: number, spread: number) => number
}

// Looking up `Math` in each call takes long in Jest.
const { floor, imul } = Math

const hash = (text: string) => createHash('md5').update(text).digest()

/** The same seeds always give the same numbers (mulberry32). */
export const createRandom = (...seeds: readonly (string | number)[]): Random => {
  let state = hash(seeds.join('/')).readUInt32LE(0)

  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
  const integer = (from: number, to: number) => from + floor(next() * (to - from + 1))

  const pickWeighted = <T>(list: readonly T[], weight: (item: T) => number): T => {
    let left = next() * list.reduce((sum, item) => sum + weight(item), 0)
    for (const item of list) {
      left -= weight(item)
      if (left < 0) return item
    }
    const last = list.at(-1)
    if (last === undefined) throw new Error('Nothing to pick from')
    return last
  }

  return {
    next,
    integer,
    pickWeighted,
    chance: (probability) => next() < probability,
    pick: (list) => pickWeighted(list, () => 1),
    shuffle: (list) =>
      list
        .map((item) => ({ item, place: next() }))
        .sort((a, b) => a.place - b.place)
        .map(({ item }) => item),
    around: (middle, spread) => middle + (next() + next() + next() - 1.5) * spread,
  }
}

/** A lower-case UUID computed from the text. */
export const uuidOf = (text: string): string =>
  hash(text)
    .toString('hex')
    .replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12})$/, '$1-$2-4$3-8$4-$5')
