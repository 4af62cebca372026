import { decimal, integer, textOrEmpty, textsOrNone } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/**
 * Reads and checks a route's parameter, since a browser's address can hold anything. `Sent` is the
 * type that the app passes when it opens the route.
 */
export interface Param<Value, Sent = Value> {
  (sent: unknown): Value
  /** Never set; it only carries the type. */
  readonly sent?: Sent
}

export type Params = Readonly<Record<string, Param<unknown, unknown>>>

type SentOf<Read> = Read extends Param<unknown, infer Sent> ? Sent : never

type MayLack<Read extends Params> = {
  [Name in keyof Read]: undefined extends SentOf<Read[Name]> ? Name : never
}[keyof Read]

/** The parameters that the app passes when it opens a screen. */
export type Handed<Read extends Params> = {
  readonly [Name in Exclude<keyof Read, MayLack<Read>>]: SentOf<Read[Name]>
} & { readonly [Name in MayLack<Read>]?: SentOf<Read[Name]> }

/** The parameters that the screen gets. */
export type Found<Read extends Params> = {
  readonly [Name in keyof Read]: ReturnType<Read[Name]>
}

export const readParams = <Read extends Params>(params: Read, sent: unknown) => {
  const handed = recordAt(sent)
  // Object.fromEntries loses the types.
  return Object.fromEntries(
    Object.entries(params).map(([name, read]) => [name, read(handed[name])]),
  ) as Found<Read>
}

/** "" if missing. */
export const text: Param<string> = textOrEmpty
/** 0 if missing. */
export const count: Param<number> = (sent) => integer(sent) ?? 0
export const amount: Param<number> = (sent) => decimal(sent) ?? 0
export const flag: Param<boolean> = (sent) => sent === true
/** An empty list if missing. */
export const texts: Param<readonly string[]> = textsOrNone

export const list =
  <Value, Sent>(read: Param<Value, Sent>): Param<readonly Value[], readonly Sent[]> =>
  (sent) =>
    Array.isArray(sent) ? sent.map(read) : []

export const record =
  <const Read extends Params>(params: Read): Param<Found<Read>, Handed<Read>> =>
  (sent) =>
    readParams(params, sent)

/** Passed on unchecked: the screen checks it. */
export const unread =
  <Sent>(): Param<unknown, Sent> =>
  (sent) =>
    sent

export const optional = <Value, Sent>(read: Param<Value, Sent>): Param<Value, Sent | undefined> =>
  read
