interface Container {
  [segment: string]: unknown
}

const isContainer = (value: unknown): value is Container =>
  typeof value === 'object' && value !== null

const isPosition = (segment: string | undefined) => segment !== undefined && /^\d+$/.test(segment)

const place = (top: Container, segments: readonly string[], value: unknown) => {
  let container: unknown = top
  for (const [index, segment] of segments.entries()) {
    // Another key has put a plain value on the way: the earlier one wins.
    if (!isContainer(container)) return
    const isLast = index === segments.length - 1
    const held = Object.hasOwn(container, segment) ? container[segment] : undefined
    const made = isPosition(segments[index + 1]) ? [] : isLast ? value : {}
    container[segment] = held || made
    container = container[segment]
  }
}

/** Dotted keys as nested records: `{ 'a.b': 1 }` becomes `{ a: { b: 1 } }`; numbers make lists. */
export const unflattenObject = ({ obj }: { readonly obj: Readonly<Container> }): Container => {
  const top: Container = {}
  for (const [key, value] of Object.entries(obj)) {
    const segments = key.split('.')
    // Names no text, but what a record inherits from.
    if (!segments.includes('__proto__')) place(top, segments, value)
  }
  return top
}

interface Nested {
  readonly obj: object
  /** Takes the keys, which begin with `extraKey`. */
  readonly res?: Container
  readonly extraKey?: string
}

/** Nested records and lists as dotted keys, the reverse of `unflattenObject`. */
export const flattenObject = ({ obj, res = {}, extraKey = '' }: Nested): Container => {
  for (const [name, value] of Object.entries(obj)) {
    const key = `${extraKey}${name}`
    if (isContainer(value)) flattenObject({ obj: value, res, extraKey: `${key}.` })
    else res[key] = value
  }
  return res
}
