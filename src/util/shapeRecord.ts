import { UNREADABLE, type Unreadable } from './conversions'
import { isRecord } from './values'

export type ReplyRecord = Readonly<Record<string, unknown>>

/** When a field is written. A merge keeps the old value of a field that isn't. */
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

/** Written even if the member is missing. */
export const always = field('always')
/** Written unless the member is missing, "", 0, false or null. */
export const whenSet = field('whenSet')
/** Written if the reply has the member, even if it is null. */
export const whenPresent = field('whenPresent')
/** Shaping fails without this member, and the error names it. */
export const required = field('required')

type Table = Readonly<Record<string, Field<unknown, Written>>>

type ValueOf<Entry> =
  Entry extends Field<infer Value, infer When>
    ? When extends 'whenSet' | 'required'
      ? Exclude<Value, Unreadable | null | undefined>
      : Exclude<Value, Unreadable>
    : never

// Fields that are never missing: `required` ones, and `always` ones that can convert every value.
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
 * Converts a reply's record by a table of fields. Unless it is `required`, a member whose
 * conversion gives `UNREADABLE` is left out, so that a merge keeps the old value.
 */
export const shapeRecord = <Fields extends Table>(
  fields: Fields,
  reply: ReplyRecord,
): Shaped<Fields> => {
  const shaped: Record<string, unknown> = {}
  const missing: string[] = []
  // Object.keys is faster than Object.entries.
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
  // The loop has written every field that the type promises.
  return shaped as Shaped<Fields>
}

/** The value at a path of keys in data from outside; `undefined` if a step is missing. */
export const valueAt = (data: unknown, ...path: readonly string[]): unknown =>
  path.reduce((value, key) => (isRecord(value) ? value[key] : undefined), data)

/** The record at a path of keys; `{}` if there is none. */
export const recordAt = (data: unknown, ...path: readonly string[]): ReplyRecord => {
  const value = valueAt(data, ...path)
  return isRecord(value) ? value : {}
}

/** The keys and records of a reply's map or list. Other values are skipped. */
export const recordsOf = (sent: unknown): [string, ReplyRecord][] =>
  Object.entries(sent ?? {}).filter(
    (entry): entry is [string, ReplyRecord] => entry[0] !== '__proto__' && isRecord(entry[1]),
  )

/** Converts each record of a reply's map; the keys stay. */
export const shapeMap = <Value>(
  sent: unknown,
  shape: (record: ReplyRecord, key: string) => Value,
): Readonly<Record<string, Value>> =>
  Object.fromEntries(recordsOf(sent).map(([key, record]) => [key, shape(record, key)]))
