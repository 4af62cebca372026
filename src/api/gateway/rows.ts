// Reads the rows of `defineModel` and `defineApi`, which explain them. Spaces and line breaks
// separate the words of a row. Most functions have a type that does the same at compile time.

export type Words<Row, Found = never> = Row extends `${infer Word} ${infer Rest}`
  ? Words<Rest, Found | WithoutBreak<Word>>
  : Exclude<Found | WithoutBreak<Row>, ''>

type WithoutBreak<Word> = Word extends `${infer Text}\n` ? Text : Word

export const wordsOf = (row: string): string[] => row.split(/\s+/).filter(Boolean)

/** The codes in a list such as "ACT|CUT". */
export type Codes<Word, Found = never> = Word extends `${infer Code}|${infer Rest}`
  ? Codes<Rest, Found | Code>
  : Found | Word

type Snake<Text, Done extends string = ''> = Text extends `${infer Letter}${infer Rest}`
  ? Snake<Rest, `${Done}${Done extends '' ? '' : Underscore<Letter>}${Letter}`>
  : Uppercase<Done>

type Underscore<Letter extends string> = Letter extends Lowercase<Letter> ? '' : '_'

type KeyOf<Code extends string> = Code extends Uppercase<Code> ? Code : Snake<Code>

/** A table of known values. The key of "BenchPress" is BENCH_PRESS. */
export type CodeTable<Code> = {
  readonly [Text in Code & string as KeyOf<Text>]: Text
}

const keyOf = (code: string) =>
  code === code.toUpperCase() ? code : code.replace(/\B[A-Z]/g, '_$&').toUpperCase()

export const codeTable = (codes: readonly string[]) =>
  Object.fromEntries(codes.map((code) => [keyOf(code), code]))

/** The name of a code table, such as "GameStatusEnum". */
export type CodeTableName<
  Owner extends string,
  Name extends string,
> = `${Capitalize<Owner>}${Capitalize<Name>}Enum`

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

interface Coded {
  readonly name: string
  readonly codes: string | undefined
}

/** The code tables of a record or an operation. */
export const codeTablesOf = (owner: string, words: readonly Coded[]) =>
  Object.fromEntries(
    words.flatMap(({ name, codes }) =>
      codes ? [[`${capitalized(owner)}${capitalized(name)}Enum`, codeTable(codes.split('|'))]] : [],
    ),
  )

/** Parses a word. The error names the word and its row. */
export const readWord = (grammar: RegExp, word: string, owner: string) => {
  const parts = grammar.exec(word)
  if (parts) return parts
  throw new Error(`"${word}" in the row of ${owner} can't be read`)
}

/**
 * Accepts a complete row. An incomplete one needs a member `missing`, which no string has, so that
 * the compiler's error names what is missing.
 */
export type Whole<Row, Missing> = [Missing | Unsettled<Row>] extends [never]
  ? unknown
  : { readonly missing: Missing | Unsettled<Row> }

// If the compiler only knows that a row is a string, it can't check its names.
type Unsettled<Row> = string extends Words<Row> ? '"as const" after a text in this row' : never
