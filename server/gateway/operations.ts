import type { OperationRows } from '@/api/gateway/operationTypes'
import { wordsOf } from '@/api/gateway/rows'
import { isRecord } from '@/util/values'
import type { Fields } from '../http/fields'
import type { Route } from '../http/routes'

// The app's clients describe their operations and records in rows. The server reads the same rows,
// so it has a route for each operation.

type PathsOf<Class> = Class extends { readonly rows: infer Rows extends OperationRows }
  ? Rows[keyof Rows][0]
  : never

/** Path of an operation → its reply. */
export type Replies<Apis, Call> = {
  readonly [Path in PathsOf<Apis[keyof Apis]>]?: (call: Call) => unknown
}

interface Family {
  /** The exports of a module with clients, such as `api/gateway/live/apis`. */
  readonly apis: object
  /** The functions that `defineModel` makes for the clients' records. */
  readonly codecs: object
}

interface Api {
  readonly apiPath: string
  readonly rows: OperationRows
}

const isApi = (value: unknown): value is Api =>
  typeof value === 'function' && 'apiPath' in value && 'rows' in value && isRecord(value.rows)

/** The row of the record that a function of `defineModel` decodes. */
const rowOf = (decode: unknown) => {
  if (typeof decode === 'function' && 'row' in decode) return String(decode.row)
  throw new Error(`${decode} decodes no record`)
}

const WORD = /^_?(\w+)(\?)?(?::(\[)?([\w!]+))?/
const DATES = ['day', 'time', 'day!']
const NUMBERS = ['season', 'week', 'year', 'limit']

type Asked = (name: string) => unknown

/**
 * The smallest record that a client accepts: lists are empty, optional records are missing, and
 * members named like the request's parameters repeat them.
 */
const leastRecord = (family: Family, decode: unknown, asked: Asked): object => {
  const words = wordsOf(rowOf(decode))
  const [areAllOptional, listed] = words[0] === '?' ? [true, words.slice(1)] : [false, words]
  const members = listed.map((word) => {
    const [, name = word, isOptional = areAllOptional, isList, kind] = WORD.exec(word) ?? []
    if (isList) return [name, []]
    if (!kind) return [name, asked(name)]
    if (DATES.includes(kind)) return [name, asked(name) ?? null]
    // A parameter such as "teamId" is the id of the record's team.
    const askedOfIt: Asked = (member) => asked(member === 'id' ? `${name}Id` : member)
    return [
      name,
      isOptional
        ? undefined
        : leastRecord(family, Reflect.get(family.codecs, `${kind}FromJSON`), askedOfIt),
    ]
  })
  return Object.fromEntries(members)
}

const askedBy =
  ({ fields }: { readonly fields: Fields }): Asked =>
  (name) => {
    const value = fields.maybe(name)
    return value && NUMBERS.includes(name) ? Number(value) : value
  }

/**
 * A route for each operation of a family. Those without a reply of their own send the smallest
 * record.
 */
export const operationRoutes = <Call extends { readonly fields: Fields }>(
  family: Family,
  replies: Readonly<Record<string, ((call: Call) => unknown) | undefined>>,
): Route<Call>[] =>
  Object.values(family.apis)
    .filter(isApi)
    .flatMap(({ apiPath, rows }) =>
      Object.values(rows).map(([path, parameters, decode]): Route<Call> => {
        const required = parameters.match(/\w+(?=\*)/g) ?? []
        const reply = replies[path] ?? ((call: Call) => leastRecord(family, decode, askedBy(call)))
        const answer = (call: Call) => {
          for (const name of required) call.fields.text(name)
          return reply(call)
        }
        return ['GET', `/${apiPath}${path.replace(/\{(\w+)\}/g, ':$1')}`, answer]
      }),
    )
