// A row is one text: blanks and line breaks part its words, whose meaning stands above `defineModel`
// and `defineApi`. The types read it as the code does.

/** The words of a row. */
export type Words<Row, Found = never> = Row extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | WithoutBreak<Word>>
  : Exclude<Found | WithoutBreak<Row>, ''>

type WithoutBreak<Word> = Word extends `${infer Text}\n` ? Text : Word

export const wordsOf = (row: string): string[] => row.split(/\s+/).filter(Boolean)

/** The codes of a word such as "status=ACT|CUT". */
export type Codes<Word, Found = never> = Word extends `${infer Code}|${infer Rest}`
  ? Codes<Rest, Found | Code>
  : Found | Word

type Snake<Text, Done extends string = ''> = Text extends `${infer Letter}${infer Rest}`
  ? Snake<Rest, `${Done}${Done extends '' ? '' : Underscore<Letter>}${Letter}`>
  : Uppercase<Done>

type Underscore<Letter extends string> = Letter extends Lowercase<Letter> ? '' : '_'

type KeyOf<Code extends string> = Code extends Uppercase<Code> ? Code : Snake<Code>

/** The texts that a field or parameter is known to hold: "BenchPress" stands under BENCH_PRESS. */
export type CodeTable<Code> = {
  readonly [Text in Code & string as KeyOf<Text>]: Text
}

const keyOf = (code: string) =>
  code === code.toUpperCase() ? code : code.replace(/\B[A-Z]/g, '_$&').toUpperCase()

export const codeTable = (codes: readonly string[]) =>
  Object.fromEntries(codes.map((code) => [keyOf(code), code]))

/** The name of the code table of a record's field or of an operation's parameter. */
export type CodeTableName<
  Owner extends string,
  Name extends string,
> = `${Capitalize<Owner>}${Capitalize<Name>}Enum`

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

interface Coded {
  readonly name: string
  readonly codes: string | undefined
}

/** The code tables of a record's fields or of an operation's parameters, under their names. */
export const codeTablesOf = (owner: string, words: readonly Coded[]) =>
  Object.fromEntries(
    words.flatMap(({ name, codes }) =>
      codes ? [[`${capitalized(owner)}${capitalized(name)}Enum`, codeTable(codes.split('|'))]] : [],
    ),
  )

/** Takes a word apart, or says which word of which row can't be read. */
export const readWord = (grammar: RegExp, word: string, owner: string) => {
  const parts = grammar.exec(word)
  if (parts) return parts
  throw new Error(`"${word}" in the row of ${owner} can't be read`)
}

/**
 * What a row must be besides a text. One that lacks nothing may be any; another is asked for what
 * no text has, so that the compiler names what is missing.
 */
export type Whole<Row, Missing> = [Missing | Unsettled<Row>] extends [never]
  ? unknown
  : { readonly missing: Missing | Unsettled<Row> }

// A row of texts that the compiler doesn't know would let any name pass.
type Unsettled<Row> = string extends Words<Row> ? '"as const" after a text in this row' : never
