import type { HttpRequest } from '@/platform/network/http'
import type { Codes, CodeTable, CodeTableName, Whole, Words } from './rows'
import type { BaseAPI, Configuration, JSONApiResponse } from './runtime'

// Types that read the rows of `defineApi`, which explains their format.

export type OperationRow = readonly [
  path: string,
  parameters: string,
  decode: (json: unknown) => unknown,
]

export type OperationRows = Readonly<Record<string, OperationRow>>

type Placeholder<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never

type UpTo<Word, Mark extends string> = Word extends `${infer Start}${Mark}${string}` ? Start : Word
type Head<Word> = UpTo<UpTo<UpTo<UpTo<Word, '='>, ':'>, '['>, '*'>

type Scalar = string | number | boolean

type Value<Word> = Word extends `${string}:time`
  ? Date
  : Word extends `${string}[]${string}`
    ? readonly Scalar[]
    : Scalar

type Required<Path, Word> = Word extends `${string}*${string}`
  ? Word
  : Head<Word> extends Placeholder<Path>
    ? Word
    : never

type Request<Path, Word> = {
  readonly [Sent in Required<Path, Word> as Head<Sent> & string]: Value<Sent>
} & {
  readonly [Sent in Exclude<Word, Required<Path, Word>> as Head<Sent> & string]?:
    | Value<Sent>
    | null
    | undefined
}

type Operation<Path, Word, Result> = [Word] extends [never]
  ? (overrides?: HttpRequest) => Promise<Result>
  : (requestParameters: Request<Path, Word>, overrides?: HttpRequest) => Promise<Result>

type Answer<Row extends OperationRow> = ReturnType<Row[2]>

type Operations<Rows extends OperationRows> = {
  readonly [Name in keyof Rows]: Operation<Rows[Name][0], Words<Rows[Name][1]>, Answer<Rows[Name]>>
} & {
  readonly [Name in keyof Rows as `${Name & string}Raw`]: Operation<
    Rows[Name][0],
    Words<Rows[Name][1]>,
    JSONApiResponse<Answer<Rows[Name]>>
  >
}

type CodedParameter<Name, Word> = Word extends `${string}=${infer Listed}`
  ? [CodeTableName<Name & string, Head<Word> & string>, Codes<Listed>]
  : never

type CodeTables<Rows extends OperationRows> = {
  readonly [Table in {
    [Name in keyof Rows]: CodedParameter<Name, Words<Rows[Name][1]>>
  }[keyof Rows] as Table[0]]: CodeTable<Table[1]>
}

/** A class with the operations and code tables of the rows. */
export type ApiClass<Rows extends OperationRows> = (new (
  configuration?: Configuration,
) => BaseAPI & Operations<Rows>) &
  CodeTables<Rows> & {
    /** The common start of the rows' paths on the gateway, such as "football/v2". */
    readonly apiPath: string
    /** The local league reads them to answer requests. */
    readonly rows: Rows
  }

/** Checks that each row lists every parameter of its path. */
export type Complete<Rows extends OperationRows> = {
  readonly [Name in keyof Rows]: readonly [
    string,
    Whole<Rows[Name][1], Exclude<Placeholder<Rows[Name][0]>, Head<Words<Rows[Name][1]>>>>,
    unknown,
  ]
}
