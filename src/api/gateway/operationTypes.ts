import type { HttpRequest } from '@/platform/network/http'
import type { RecordsIn } from './recordTypes'
import type { Codes, CodeTable, CodeTableName, Whole, Words } from './rows'
import type { BaseAPI, Configuration, JSONApiResponse } from './runtime'

// What the rows of `defineApi` say to the compiler.

type Camel<Text> = Text extends `${infer First}-${infer Rest}`
  ? `${Capitalize<First>}${Camel<Rest>}`
  : Capitalize<Text & string>

type Joined<Path> = Path extends `/${infer Segment}/${infer Rest}`
  ? `${Joined<`/${Segment}`>}${Joined<`/${Rest}`>}`
  : Path extends `/{${infer Name}}`
    ? Capitalize<Name>
    : Path extends `/${infer Segment}`
      ? Camel<Segment>
      : never

/** "/weeks/date/{date}" is `weeksDateDateGet`. */
type OperationName<Path> = `${Uncapitalize<Joined<Path>>}Get`

type Placeholder<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Placeholder<Rest>
  : never

type Listed<Row> = Row extends `${infer Parameters}-> ${string}` ? Words<Parameters> : never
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
  readonly [Path in keyof Rows as OperationName<Path>]: Operation<
    Path,
    Listed<Rows[Path]>,
    Decoded<Records, Answer<Rows[Path]>>
  >
} & {
  readonly [Path in keyof Rows as `${OperationName<Path>}Raw`]: Operation<
    Path,
    Listed<Rows[Path]>,
    JSONApiResponse<Decoded<Records, Answer<Rows[Path]>>>
  >
}

type CodedParameter<Path, Word> = Word extends `${string}=${infer Listed}`
  ? [CodeTableName<OperationName<Path>, Head<Word> & string>, Codes<Listed>]
  : never

type CodeTables<Rows> = {
  readonly [Table in {
    [Path in keyof Rows]: CodedParameter<Path, Listed<Rows[Path]>>
  }[keyof Rows] as Table[0]]: CodeTable<Table[1]>
}

/** A class with the operations that the rows describe, and with their code tables. */
export type ApiClass<Rows, Model> = (new (
  configuration?: Configuration,
) => BaseAPI & Operations<Rows, RecordsIn<Model>>) &
  CodeTables<Rows> & {
    /** The family's place on the gateway. */
    readonly apiPath: string
    /** The operations by their paths, for those who answer them. */
    readonly rows: Rows
  }

type Missing<Path, Row, Model> =
  Exclude<Answer<Row>, keyof RecordsIn<Model>> | Exclude<Placeholder<Path>, Head<Listed<Row>>>

/** The rows, each with a known record for its answer and with every parameter of its path. */
export type Complete<Rows, Model> = {
  readonly [Path in keyof Rows]: Whole<Rows[Path], Missing<Path, Rows[Path], Model>>
}
