interface Container {
  [segment: string]: unknown
}

const isContainer = (value: unknown): value is Container =>
  typeof value === 'object' && value !== null

const isPosition = (segment: string | undefined) => segment !== undefined && /^\d+$/.test(segment)

const place = (top: Container, segments: readonly string[], value: unknown) => {
  let container: unknown = top
  for (const [index, segment] of segments.entries()) {
    // An earlier key has put a plain value here; the earlier key wins.
    if (!isContainer(container)) return
    const isLast = index === segments.length - 1
    const held = Object.hasOwn(container, segment) ? container[segment] : undefined
    const made = isPosition(segments[index + 1]) ? [] : isLast ? value : {}
    container[segment] = held || made
    container = container[segment]
  }
}

/** Nests dotted keys: `{ 'a.b': 1 }` becomes `{ a: { b: 1 } }`. Numbers in keys make lists. */
export const unflattenObject = ({ obj }: { readonly obj: Readonly<Container> }): Container => {
  const top: Container = {}
  for (const [key, value] of Object.entries(obj)) {
    const segments = key.split('.')
    // `__proto__` would change the prototype.
    if (!segments.includes('__proto__')) place(top, segments, value)
  }
  return top
}

interface Nested {
  readonly obj: object
  /** The result, to which the keys are added. */
  readonly res?: Container
  readonly extraKey?: string
}

/** The reverse of `unflattenObject`. Every key begins with `extraKey`. */
export const flattenObject = ({ obj, res = {}, extraKey = '' }: Nested): Container => {
  for (const [name, value] of Object.entries(obj)) {
    const key = `${extraKey}${name}`
    if (isContainer(value)) flattenObject({ obj: value, res, extraKey: `${key}.` })
    else res[key] = value
  }
  return res
}
