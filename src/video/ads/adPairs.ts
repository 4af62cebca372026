type Text = string | null | undefined

/** A parameter of an ad request. An empty value is sent, `undefined` isn't. */
export type Pair = readonly [name: string, value: number | string | undefined]

export const joinPairs = (pairs: readonly Pair[], equals: string, and: string): string =>
  pairs
    .filter(([, value]) => value !== undefined)
    .map((pair) => pair.join(equals))
    .join(and)

export const flag = (isOn: unknown): 0 | 1 => (isOn ? 1 : 0)

export const clean = (text: Text): string | undefined =>
  text?.replace(/[^A-Za-z0-9_\- ]/g, '').replaceAll(' ', '_') || undefined
