import type { Codes, CodeTable, CodeTableName, Whole, Words } from './rows'

// Types that read the rows of `defineModel`.

type Nothing = null | undefined

/** The type of a record, such as `RecordOf<typeof games, 'Game'>`. */
export type RecordOf<Model, Name extends keyof RecordsIn<Model>> = RecordsIn<Model>[Name]

/** Name → type, for all records of a model. */
export type RecordsIn<Model> = {
  readonly [Key in keyof Model as Key extends `${infer Name}FromJSON`
    ? Name
    : never]: Model[Key] extends (json: never) => infer Value ? Exclude<Value, Nothing> : never
}

type Head<Word> = Word extends `${infer Name}${':' | '='}${string}` ? Name : Word
type WithoutMark<Name> = Name extends `${infer Plain}?` ? Plain : Name
type FieldName<Word> = WithoutMark<Head<Word>> & string

type Value<Word, Records> = Word extends `${string}:${infer Kind}`
  ? Kind extends 'day' | 'time'
    ? Date | null
    : Kind extends 'day!'
      ? Date
      : Kind extends `[${infer Name}]`
        ? readonly (Named<Records, Name> | null)[]
        : Named<Records, Kind> | null
  : unknown

type Named<Records, Name> = Name extends keyof Records ? Records[Name] : never

// Required lists and dates are always present: decoding fails without a list, and a missing date
// becomes an invalid one.
type Presence<Word> =
  Head<Word> extends `${string}?`
    ? 'unless null'
    : Word extends `${string}:${'[' | 'day' | 'time'}${string}`
      ? 'always'
      : 'maybe'

type Present<Word, When> = Word extends string
  ? Presence<Word> extends When
    ? Word
    : never
  : never

type OptionalFields<Word, Records> = {
  readonly [Sent in Word as FieldName<Sent>]?: NonNullable<Value<Sent, Records>>
}

type Fields<Word, Records> = {
  readonly [Sent in Present<Word, 'always'> as FieldName<Sent>]: Value<Sent, Records>
} & {
  readonly [Sent in Present<Word, 'maybe'> as FieldName<Sent>]?: Value<Sent, Records>
} & OptionalFields<Present<Word, 'unless null'>, Records>

type Member<Name, Records> = Name extends keyof Records
  ? Records[Name] & { readonly type: Name }
  : never

type RecordOfRow<Row, Records> = Row extends `= ${string}`
  ? unknown
  : Row extends `: ${infer Members}`
    ? Member<Words<Members>, Records>
    : Row extends `? ${infer Optional}`
      ? OptionalFields<Words<Optional>, Records>
      : Fields<Words<Row>, Records>

type Records<Rows, Others> = {
  readonly [Name in keyof Rows]: RecordOfRow<Rows[Name], Records<Rows, Others> & Others>
}

interface Decoder<Type> {
  (json: unknown): Type | Nothing
  /** The record's row. The local league reads it to make replies. */
  readonly row: string
}

type Codecs<Types> = {
  readonly [Name in keyof Types & string as `${Name}FromJSON`]: Decoder<Types[Name]>
} & {
  readonly [Name in keyof Types & string as `${Name}FromJSONTyped`]: (
    json: unknown,
    ignoreDiscriminator: boolean,
  ) => Types[Name] | Nothing
} & {
  readonly [Name in keyof Types & string as `${Name}ToJSON`]: (
    record: Types[Name] | Nothing,
  ) => unknown
}

type CodedField<Name extends string, Word> = Word extends `${string}=${infer Listed}`
  ? [CodeTableName<Name, FieldName<Word>>, Codes<Listed>]
  : never

/** The code tables of a row: those of its fields, or its own. */
type TablesOfRow<Name extends string, Row> = Row extends `= ${infer Listed}`
  ? [Name, Words<Listed>]
  : CodedField<Name, Words<Row>>

type CodeTables<Rows> = {
  readonly [Table in {
    [Name in keyof Rows & string]: TablesOfRow<Name, Rows[Name]>
  }[keyof Rows & string] as Table[0]]: CodeTable<Table[1]>
}

/** All codecs and code tables of the rows. */
export type Model<Rows, Others> = Codecs<Records<Rows, RecordsIn<Others>>> & CodeTables<Rows>

type Reference<Word> = Word extends `${string}:${infer Kind}`
  ? Kind extends 'day' | 'day!' | 'time'
    ? never
    : Kind extends `[${infer Name}]`
      ? Name
      : Kind
  : never

type ReferencesOf<Row> = Row extends `= ${string}`
  ? never
  : Row extends `: ${infer Members}`
    ? Words<Members>
    : Reference<Words<Row>>

/** Checks that the rows only name existing records. */
export type Resolved<Rows, Others> = {
  readonly [Name in keyof Rows]: Whole<
    Rows[Name],
    Exclude<ReferencesOf<Rows[Name]>, keyof Rows | keyof RecordsIn<Others>>
  >
}
