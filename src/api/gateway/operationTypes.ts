import type { HttpRequest } from '@/platform/network/http'
import type { RecordsIn } from './recordTypes'
import type { Codes, CodeTable, CodeTableName, Whole, Words } from './rows'
import type { BaseAPI, Configuration, JSONApiResponse } from './runtime'

// Types that read the rows of `defineApi`, which explains their format.

type OperationName<Row> = Row extends `${infer Name}:${string}` ? Name : never

type Placeholder<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never

type Listed<Row> = Row extends `${string}:${infer Parameters}-> ${string}`
  ? Words<Parameters>
  : never
type Answer<Row> = Row extends `${string}-> ${infer Name}` ? Name : '-> and a record'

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

type Decoded<Records, Name> = Name extends keyof Records ? Records[Name] | null | undefined : never

type Operations<Rows, Records> = {
  readonly [Path in keyof Rows as OperationName<Rows[Path]>]: Operation<
    Path,
    Listed<Rows[Path]>,
    Decoded<Records, Answer<Rows[Path]>>
  >
} & {
  readonly [Path in keyof Rows as `${OperationName<Rows[Path]>}Raw`]: Operation<
    Path,
    Listed<Rows[Path]>,
    JSONApiResponse<Decoded<Records, Answer<Rows[Path]>>>
  >
}

type CodedParameter<Row, Word> = Word extends `${string}=${infer Listed}`
  ? [CodeTableName<OperationName<Row>, Head<Word> & string>, Codes<Listed>]
  : never

type CodeTables<Rows> = {
  readonly [Table in {
    [Path in keyof Rows]: CodedParameter<Rows[Path], Listed<Rows[Path]>>
  }[keyof Rows] as Table[0]]: CodeTable<Table[1]>
}

/** A class with the operations and code tables of the rows. */
export type ApiClass<Rows, Model> = (new (
  configuration?: Configuration,
) => BaseAPI & Operations<Rows, RecordsIn<Model>>) &
  CodeTables<Rows> & {
    /** The common start of the rows' paths on the gateway, such as "football/v2". */
    readonly apiPath: string
    /** Path → row. The local league reads it to answer requests. */
    readonly rows: Rows
  }

type Unnamed<Row> = [OperationName<Row>] extends [never] ? 'a name before its parameters' : never

type Missing<Path, Row, Model> =
  | Unnamed<Row>
  | Exclude<Answer<Row>, keyof RecordsIn<Model>>
  | Exclude<Placeholder<Path>, Head<Listed<Row>>>

/** Checks that each row has a known record as its answer, and every parameter of its path. */
export type Complete<Rows, Model> = {
  readonly [Path in keyof Rows]: Whole<Rows[Path], Missing<Path, Rows[Path], Model>>
}
