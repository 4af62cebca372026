import { doesExist, isRecord } from '@/util/values'
import type { Model, Resolved } from './recordTypes'
import { codeTable, codeTablesOf, readWord, wordsOf } from './rows'

type Convert = (value: unknown) => unknown

interface Codec {
  readonly decode: Convert
  readonly encode: Convert
}

const asItIs: Convert = (value) => value
const PLAIN: Codec = { decode: asItIs, encode: asItIs }

const toDate = (value: unknown) =>
  new Date(typeof value === 'string' || typeof value === 'number' ? value : Number.NaN)

const toText = (date: unknown) => {
  if (date instanceof Date) return date.toISOString()
  throw new TypeError('A date is missing')
}

const toDay: Convert = (date) => toText(date).slice(0, 10)

const orNull =
  (convert: Convert): Convert =>
  (value) =>
    value === null ? null : convert(value)

const DATES: Readonly<Record<string, Codec>> = {
  day: { decode: orNull(toDate), encode: orNull(toDay) },
  time: { decode: orNull(toDate), encode: orNull(toText) },
  // A `day!` is always a date, so null is decoded as 1970.
  'day!': { decode: (value) => toDate(value === null ? 0 : value), encode: toDay },
}

type FindCodec = (record: string) => Codec

/** The codec of a list. `complaint` is the error if the list is missing. */
const listOf = ({ decode, encode }: Codec, complaint: string, isOptional: boolean): Codec => {
  const each = (convert: Convert) => (list: unknown) => {
    if (Array.isArray(list)) return list.map((item) => convert(item))
    if (isOptional && !doesExist(list)) return undefined
    throw new TypeError(complaint)
  }
  return { decode: each(decode), encode: each(encode) }
}

interface Field extends Codec {
  readonly name: string
  /** The member's name in JSON. */
  readonly key: string
  readonly codes: string | undefined
}

const WORD = /^(\w+)(\??)(?::(\[)?([\w!]+)\]?|=(.+))?$/

const readField = (record: string, word: string, find: FindCodec, allOptional: boolean): Field => {
  const [, name = '', mark, isList, kind, codes] = readWord(WORD, word, record)
  const isOptional = allOptional || mark === '?'
  const single = kind ? (DATES[kind] ?? find(kind)) : PLAIN
  const { decode, encode } = isList
    ? listOf(single, `${record} lacks its list ${name}`, isOptional)
    : single
  return {
    name,
    // Members such as `_for` and `_long` have no underscore in JSON.
    key: name.replace(/^_/, ''),
    codes,
    decode: isOptional ? (value) => (doesExist(value) ? decode(value) : undefined) : decode,
    encode,
  }
}

interface Step {
  readonly from: string
  readonly to: string
  readonly convert: Convert
}

/** Copies a record member by member. Unknown members are dropped. */
const copyBy =
  (steps: readonly Step[]): Convert =>
  (value) => {
    if (!doesExist(value)) return value
    const source = isRecord(value) ? value : {}
    const copy: Record<string, unknown> = {}
    for (const { from, to, convert } of steps) {
      const converted = convert(source[from])
      if (converted !== undefined) copy[to] = converted
    }
    return copy
  }

const recordOf = (fields: readonly Field[]): Codec => ({
  decode: copyBy(fields.map(({ name, key, decode }) => ({ from: key, to: name, convert: decode }))),
  encode: copyBy(fields.map(({ name, key, encode }) => ({ from: name, to: key, convert: encode }))),
})

/** The codec of one of several records. `type` says which one. */
const unionOf = (union: string, members: readonly string[], find: FindCodec): Codec => {
  const codecs = new Map<unknown, Codec>(members.map((member) => [member, find(member)]))
  const by = (direction: keyof Codec) => (value: unknown) => {
    if (!doesExist(value)) return value
    const type = isRecord(value) ? value.type : undefined
    const codec = codecs.get(type)
    if (codec) return codec[direction](value)
    throw new TypeError(`No variant of ${union} exists with 'type=${type}'`)
  }
  return { decode: by('decode'), encode: by('encode') }
}

type Rows = Readonly<Record<string, string>>

type Named = Readonly<Record<string, unknown>>

const describe = (name: string, row: string, find: FindCodec): Named => {
  const named = ({ decode, encode }: Codec) => ({
    [`${name}FromJSON`]: Object.assign((json: unknown) => decode(json), { row }),
    [`${name}FromJSONTyped`]: (json: unknown) => decode(json),
    [`${name}ToJSON`]: encode,
  })
  const words = wordsOf(row)
  const [mark, ...listed] = words
  if (mark === '=') return { [name]: codeTable(listed), ...named(PLAIN) }
  if (mark === ':') return named(unionOf(name, listed, find))
  const allOptional = mark === '?'
  const fields = (allOptional ? listed : words).map((word) =>
    readField(name, word, find, allOptional),
  )
  return { ...named(recordOf(fields)), ...codeTablesOf(name, fields) }
}

/**
 * Makes the functions that decode and encode a group of records. Each row describes one record. For
 * example
 *
 *     Game: 'id homeTeam:Club date:day status=PLANNED|OVER notes?:[Note]'
 *
 * defines `GameFromJSON`, `GameFromJSONTyped`, `GameToJSON` and `GameStatusEnum`. The row lists the
 * record's members:
 *
 *     id                    any value, copied unchanged
 *     status=PLANNED|OVER   any value, with a table of the known ones
 *     homeTeam:Club         a record
 *     notes:[Note]          a list of records. Decoding fails if it is missing
 *     date:day, start:time  a date or null. `day!` is never null
 *     bio?, notes?:[Note]   optional: null counts as missing, and a missing list is no error
 *     _long                 the member "long" in JSON
 *
 * A sign at the beginning of a row changes all of it:
 *
 *     '? title notes:[Note]'  every member is optional
 *     '= LEFT RIGHT'          a string with a table of known values, not a record
 *     ': Run Kick'            one of these records; its `type` says which one
 *
 * `others` has the records of other groups that the rows refer to.
 */
export const defineModel = <const Described extends Rows, Others extends object = object>(
  rows: Described & Resolved<Described, Others>,
  others?: Others,
): Model<Described, Others> => {
  const known: Record<string, unknown> = { ...others }
  const codec =
    (name: string): Convert =>
    (value) => {
      const convert = known[name]
      if (typeof convert === 'function') return convert(value)
      throw new Error(`There is no ${name}`)
    }
  // Records can refer to each other in a circle, so each one is looked up when it is used.
  const find = (record: string) => ({
    decode: codec(`${record}FromJSON`),
    encode: codec(`${record}ToJSON`),
  })
  const model = Object.assign(
    {},
    ...Object.entries<string>(rows).map(([name, row]) => describe(name, row, find)),
  )
  Object.assign(known, model)
  return model
}
