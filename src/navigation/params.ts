import { decimal, integer, textOrEmpty, textsOrNone } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/**
 * Reads a route's parameter, since a browser's address may hold anything. `Sent` is what the jumps
 * hand over.
 */
export interface Param<Value, Sent = Value> {
  (sent: unknown): Value
  /** Never there: it only carries the type. */
  readonly sent?: Sent
}

export type Params = Readonly<Record<string, Param<unknown, unknown>>>

type SentOf<Read> = Read extends Param<unknown, infer Sent> ? Sent : never

type MayLack<Read extends Params> = {
  [Name in keyof Read]: undefined extends SentOf<Read[Name]> ? Name : never
}[keyof Read]

/** What whoever opens a screen hands over. */
export type Handed<Read extends Params> = {
  readonly [Name in Exclude<keyof Read, MayLack<Read>>]: SentOf<Read[Name]>
} & { readonly [Name in MayLack<Read>]?: SentOf<Read[Name]> }

/** What the screen gets. */
export type Found<Read extends Params> = {
  readonly [Name in keyof Read]: ReturnType<Read[Name]>
}

export const readParams = <Read extends Params>(params: Read, sent: unknown) => {
  const handed = recordAt(sent)
  // Object.fromEntries forgets what the readers give.
  return Object.fromEntries(
    Object.entries(params).map(([name, read]) => [name, read(handed[name])]),
  ) as Found<Read>
}

/** Empty where none was sent. */
export const text: Param<string> = textOrEmpty
/** 0 where none was sent, as for the other numbers. */
export const count: Param<number> = (sent) => integer(sent) ?? 0
export const amount: Param<number> = (sent) => decimal(sent) ?? 0
export const flag: Param<boolean> = (sent) => sent === true
/** None where none were sent, as for the other lists. */
export const texts: Param<readonly string[]> = textsOrNone

export const list =
  <Value, Sent>(read: Param<Value, Sent>): Param<readonly Value[], readonly Sent[]> =>
  (sent) =>
    Array.isArray(sent) ? sent.map(read) : []

export const record =
  <const Read extends Params>(params: Read): Param<Found<Read>, Handed<Read>> =>
  (sent) =>
    readParams(params, sent)

/** What only its screen can check, which takes it as it came. */
export const unread =
  <Sent>(): Param<unknown, Sent> =>
  (sent) =>
    sent

/** Whoever opens the screen may leave it out. */
export const optional = <Value, Sent>(read: Param<Value, Sent>): Param<Value, Sent | undefined> =>
  read
