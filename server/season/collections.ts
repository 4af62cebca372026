import { MINUTE } from '@/util/durations'

interface Store<K, V> {
  readonly get: (key: K) => V | undefined
  readonly set: (key: K, value: V) => unknown
}

const rememberIn =
  <K, V>(made: Store<K, V>, make: (key: K) => V) =>
  (key: K): V => {
    const held = made.get(key)
    if (held !== undefined) return held
    const value = make(key)
    made.set(key, value)
    return value
  }

/** Calls `make` once for each key. */
export const remember = <K, V>(make: (key: K) => V) => rememberIn(new Map<K, V>(), make)

/** Like `remember`, for objects that come and go: values are freed with their keys. */
export const rememberWeakly = <K extends object, V>(make: (key: K) => V) =>
  rememberIn(new WeakMap<K, V>(), make)

/** Sorts by worth, which is computed once for each item. */
export const highestFirst = <Item>(items: readonly Item[], worth: (item: Item) => number): Item[] =>
  items
    .map((item) => ({ item, value: worth(item) }))
    .sort((one, other) => other.value - one.value)
    .map(({ item }) => item)

/** Calls `make` only when the key differs from the last one. */
export const rememberLast = <K, V>(make: (key: K) => V) => {
  let held: { readonly key: K; readonly value: V } | undefined
  return (key: K): V => {
    if (held?.key !== key) held = { key, value: make(key) }
    return held.value
  }
}

/** How long `whileUsed` keeps a value after its last use. */
const HELD_FOR = 2 * MINUTE

export const whileUsed = <V>(make: () => V) => {
  let held: { readonly value: V } | undefined
  let end: NodeJS.Timeout | undefined
  return (): V => {
    clearTimeout(end)
    end = setTimeout(() => {
      held = undefined
    }, HELD_FOR).unref()
    held ??= { value: make() }
    return held.value
  }
}

export const find = <K, V>(map: ReadonlyMap<K, V>, key: K, what: string): V => {
  const value = map.get(key)
  if (value === undefined) throw new Error(`No ${what} "${key}"`)
  return value
}
