/**
 * Small helpers for single values, lists and numbers, which share no state and leave their
 * arguments unchanged. `doesExist` turns away only null and undefined, so 0, "" and false pass,
 * and `format` relies on it to hand a missing value back as it came. The list helpers return new
 * arrays or maps that hold the same item objects, not copies.
 */
export const doesExist = <Value>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined

/** False for lists, dates and null. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date)

/** All integers from `first` to `last`, both included. */
export const range = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(0, last - first + 1) || 0 }, (_, index) => first + index)

/** Keeps the first item of each key. */
export const unique = <Item, Key>({
  data,
  keyExtractor,
}: {
  data: readonly Item[]
  keyExtractor: (item: Item) => Key
}): Item[] => {
  const seen = new Set<Key>()
  return data.filter((item) => {
    const key = keyExtractor(item)
    // `add` returns the set, which is truthy, so a new key is recorded and its item kept in one
    // step.
    return !seen.has(key) && seen.add(key)
  })
}

/** Groups items by key, in their order. */
export const groupBy = <Item, Key>(
  items: readonly Item[],
  keyOf: (item: Item) => Key,
): Map<Key, Item[]> => {
  const groups = new Map<Key, Item[]>()
  for (const item of items) {
    const key = keyOf(item)
    const group = groups.get(key)
    // The array is already in the map, so pushing to it is enough.
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return groups
}

/**
 * An index outside the list replaces nothing and gives an equal copy.
 */
export const replaceAt = <Item>(items: readonly Item[], index: number, item: Item): Item[] =>
  items.map((held, place) => (place === index ? item : held))

interface Bounds {
  readonly min?: number | undefined
  readonly max?: number | undefined
}

export const clamp = (value: number, { min, max }: Bounds): number => {
  if (min === undefined && max === undefined) throw new Error('Range: undefined')
  if (min !== undefined && max !== undefined && min > max) {
    throw new Error('Range: minimum value should not exceed maximum value')
  }
  // Bounds are compared with undefined, not tested for truth, so that 0 works as a bound:
  // `clamp(-2, { min: 0 })` is 0.
  const capped = max === undefined ? value : Math.min(value, max)
  return min === undefined ? capped : Math.max(capped, min)
}

/** Formats a number for the device's language: 12345 → "12,345". */
export const format = (value: number | string | null | undefined) =>
  doesExist(value) ? value.toLocaleString() : value

/** 2.5 → "+2.5"; -2.5 → "-2.5". */
export const withSign = (change: number): string => (change > 0 ? `+${change}` : String(change))
