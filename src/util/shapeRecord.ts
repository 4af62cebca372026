import { UNREADABLE, type Unreadable } from './conversions'
import { isRecord } from './values'

export type ReplyRecord = Readonly<Record<string, unknown>>

/** When a field is written; a merge keeps what it held of a field that isn't. */
type Written = 'always' | 'whenSet' | 'whenPresent' | 'required'

interface Field<Value, When extends Written> {
  readonly convert: (sent: unknown) => Value
  /** The member's name in the reply, where it differs from the field's. */
  readonly from: string | undefined
  readonly when: When
}

const field =
  <When extends Written>(when: When) =>
  <Value>(convert: (sent: unknown) => Value, from?: string): Field<Value, When> => ({
    convert,
    from,
    when,
  })

/** Written even when the member is absent: the field then reads as absent. */
export const always = field('always')
/** Written only when the member is there and not "", 0, false or null. */
export const whenSet = field('whenSet')
/** Written only when the reply has the member at all, null included. */
export const whenPresent = field('whenPresent')
/** A record without it is of no use: shaping fails and names the member. */
export const required = field('required')

type Table = Readonly<Record<string, Field<unknown, Written>>>

type ValueOf<Entry> =
  Entry extends Field<infer Value, infer When>
    ? When extends 'whenSet' | 'required'
      ? Exclude<Value, Unreadable | null | undefined>
      : Exclude<Value, Unreadable>
    : never

// A value of the wrong form is left out, so only what converts everything is sure to be there.
type IsSure<Entry> =
  Entry extends Field<infer Value, infer When>
    ? When extends 'required'
      ? true
      : When extends 'always'
        ? Unreadable extends Value
          ? false
          : true
        : false
    : false

/** The record that a table of fields shapes. */
export type Shaped<Fields extends Table> = {
  readonly [Key in keyof Fields as IsSure<Fields[Key]> extends true ? Key : never]: ValueOf<
    Fields[Key]
  >
} & {
  readonly [Key in keyof Fields as IsSure<Fields[Key]> extends true ? never : Key]?: ValueOf<
    Fields[Key]
  >
}

const isWritten = (when: Written, reply: ReplyRecord, member: string) => {
  if (when === 'whenSet') return Boolean(reply[member])
  return when !== 'whenPresent' || Object.hasOwn(reply, member)
}

/**
 * Shapes a reply's record by a table of fields. A member of the wrong form is left out, so that
 * a merge keeps the value it held.
 */
export const shapeRecord = <Fields extends Table>(
  fields: Fields,
  reply: ReplyRecord,
): Shaped<Fields> => {
  const shaped: Record<string, unknown> = {}
  const missing: string[] = []
  // By keys, as in `mergeDeep`.
  for (const name of Object.keys(fields)) {
    const field = fields[name]
    const from = field?.from ?? name
    if (!field || !isWritten(field.when, reply, from)) continue
    const value = field.convert(reply[from])
    const isNothing = value === UNREADABLE || value === null || value === undefined
    if (field.when === 'required' && isNothing) missing.push(from)
    else if (value !== UNREADABLE) shaped[name] = value
  }
  if (missing.length) throw new Error(`Can't read ${missing.join(', ')} of the reply`)
  // The loop has just written what the table's type promises.
  return shaped as Shaped<Fields>
}

/** What stands under a path of keys in outside data; undefined when a step is missing. */
export const valueAt = (data: unknown, ...path: readonly string[]): unknown =>
  path.reduce((value, key) => (isRecord(value) ? value[key] : undefined), data)

/** The record under a path of keys; an empty one when there is none. */
export const recordAt = (data: unknown, ...path: readonly string[]): ReplyRecord => {
  const value = valueAt(data, ...path)
  return isRecord(value) ? value : {}
}

/** The records of a reply's map or list with their keys; what is no record is skipped. */
export const recordsOf = (sent: unknown): [string, ReplyRecord][] =>
  Object.entries(sent ?? {}).filter(
    (entry): entry is [string, ReplyRecord] => entry[0] !== '__proto__' && isRecord(entry[1]),
  )

/** Shapes each record of a reply's map under its own key. */
export const shapeMap = <Value>(
  sent: unknown,
  shape: (record: ReplyRecord, key: string) => Value,
): Readonly<Record<string, Value>> =>
  Object.fromEntries(recordsOf(sent).map(([key, record]) => [key, shape(record, key)]))
