import { isRecord } from './values'

type Lists = 'join' | 'replace'
type Members = Readonly<Record<string, unknown>>

/** Most members are the same text or number. This check is much faster than merging them. */
const isSameValue = (held: unknown, next: unknown) => held === next && next !== undefined

const mergeRecords = (held: Members, next: Members, lists: Lists) => {
  let merged: Record<string, unknown> | undefined
  // Object.keys is twice as fast as Object.entries here, and every live update runs this.
  for (const key of Object.keys(next)) {
    if (isSameValue(held[key], next[key])) continue
    // Data from outside can have this key, which would change the record's prototype.
    if (key === '__proto__') continue
    const isHeld = Object.hasOwn(held, key)
    const mergedValue = isHeld ? mergeValues(held[key], next[key], lists) : next[key]
    if (isHeld && Object.is(mergedValue, held[key])) continue
    merged ??= { ...held }
    merged[key] = mergedValue
  }
  return merged ?? held
}

const mergeValues = (held: unknown, next: unknown, lists: Lists): unknown => {
  if (isRecord(held) && isRecord(next)) return mergeRecords(held, next, lists)
  if (lists === 'join' && Array.isArray(held) && Array.isArray(next)) {
    return next.length ? [...held, ...next] : held
  }
  return keepUnchanged(held, next)
}

/**
 * Merges `next` into `held` at every level, without changing either. Lists are replaced or joined.
 * Unchanged parts stay the same objects. Returns `held` itself if nothing changes.
 */
export const mergeDeep = <Value extends object>(
  held: Value | null | undefined,
  next: Value,
  lists: Lists = 'replace',
  // Merging two Values gives a Value.
): Value => mergeValues(held, next, lists) as Value

type Equality = (held: unknown, next: unknown) => boolean

const keepUnchangedItems = (
  held: readonly unknown[],
  next: readonly unknown[],
  isSamePart: Equality,
) => {
  const items = next.map((item, index) => keepUnchanged(held[index], item, isSamePart))
  const isSame = held.length === next.length && items.every((item, i) => Object.is(item, held[i]))
  return isSame ? held : items
}

const keepUnchangedMembers = (held: Members, next: Members, isSamePart: Equality): Members => {
  // A plain loop without copies, since every live update runs this too.
  const keys = Object.keys(next)
  let isSame = Object.keys(held).length === keys.length
  let members: Record<string, unknown> | undefined
  for (const key of keys) {
    if (isSameValue(held[key], next[key])) continue
    // `__proto__` would change the prototype here as well.
    if (key === '__proto__') {
      const { __proto__: _, ...others } = next
      return keepUnchangedMembers(held, others, isSamePart)
    }
    const kept = keepUnchanged(held[key], next[key], isSamePart)
    isSame = isSame && Object.is(kept, held[key]) && Object.hasOwn(held, key)
    if (Object.is(kept, next[key])) continue
    members ??= { ...next }
    members[key] = kept
  }
  return isSame ? held : (members ?? next)
}

export const isSameMoment = (held: unknown, next: unknown) =>
  held instanceof Date && next instanceof Date && held.getTime() === next.getTime()

/** `next`, with equal parts taken from `held`. Returns `held` itself if nothing differs. */
export const keepUnchanged = <Value>(
  held: unknown,
  next: Value,
  isSamePart: Equality = isSameMoment,
): Value => {
  if (Object.is(held, next)) return next
  const kept: unknown =
    Array.isArray(held) && Array.isArray(next)
      ? keepUnchangedItems(held, next, isSamePart)
      : isRecord(held) && isRecord(next)
        ? keepUnchangedMembers(held, next, isSamePart)
        : isSamePart(held, next)
          ? held
          : next
  // `kept` equals `next` in every part.
  return kept as Value
}
