import type { HttpRequest } from '@/platform/network/http'
import { doesExist } from '@/util/values'
import type { ApiClass, Complete, OperationRow, OperationRows } from './operationTypes'
import { codeTablesOf, readWord, wordsOf } from './rows'
import { BaseAPI, JSONApiResponse, RequiredError } from './runtime'

type Values = Readonly<Record<string, unknown>>

interface Parameter {
  readonly name: string
  readonly isInPath: boolean
  readonly isRequired: boolean
  readonly isList: boolean
  readonly codes: string | undefined
}

interface Operation {
  readonly name: string
  readonly path: string
  readonly parameters: readonly Parameter[]
}

const WORD = /^(\w+)(\*?)(\[\])?(?::time)?(?:=(.+))?$/

const readOperation = (name: string, [path, listed]: OperationRow): Operation => {
  const parameters = wordsOf(listed).map((word) => {
    const [, sent = '', star, list, codes] = readWord(WORD, word, name)
    const isInPath = path.includes(`{${sent}}`)
    return {
      name: sent,
      isInPath,
      isRequired: isInPath || star === '*',
      isList: Boolean(list),
      codes,
    }
  })
  return { name, path, parameters }
}

/** A value fills exactly one part of a path. "." and ".." would change the path. */
const toSegment = (value: unknown) => {
  const text = String(value)
  if (text === '.' || text === '..') throw new Error(`"${text}" can't be a part of an address`)
  return encodeURIComponent(text)
}

const isSent = ({ name, isInPath, isList }: Parameter, values: Values) =>
  !isInPath && (isList ? doesExist(values[name]) : values[name] !== undefined)

const toQueryValue = (value: unknown) => (value instanceof Date ? value.toISOString() : value)

const toRequest = ({ name, path, parameters }: Operation, values: Values) => {
  const missing = parameters.find((one) => one.isRequired && !doesExist(values[one.name]))
  if (missing) {
    const parameter = `Required parameter requestParameters.${missing.name}`
    const message = `${parameter} was null or undefined when calling ${name}.`
    throw new RequiredError(missing.name, message)
  }
  const query = parameters.filter((one) => isSent(one, values))
  return {
    path: path.replace(/\{(\w+)\}/g, (_, placeholder) => toSegment(values[placeholder])),
    query: Object.fromEntries(query.map((one) => [one.name, toQueryValue(values[one.name])])),
  }
}

/**
 * Makes a class with one operation per row. For example
 *
 *     rostersGet: ['/rosters', 'teamId season* status[]=ACT|CUT until:time', RostersFromJSON]
 *
 * defines `rostersGet`, `rostersGetRaw` (with the whole response) and `RostersGetStatusEnum`.
 * The row has the operation's path, its parameters in the order of the query, and the function that
 * decodes the answer:
 *
 *     teamId          optional
 *     season*         required, like every parameter in the path
 *     status[]        a list
 *     until:time      a date with time
 *     status=ACT|CUT  known values; others are accepted, too
 *
 * Combine the signs in this order: `status*[]=ACT|CUT`.
 */
export const defineApi = <const Rows extends OperationRows>(
  apiPath: string,
  rows: Rows & Complete<Rows>,
): ApiClass<Rows> => {
  class Api extends BaseAPI {
    protected override readonly apiPath = apiPath
  }

  const tables = Object.entries<OperationRow>(rows).map(([name, row]) => {
    const operation = readOperation(name, row)
    const { parameters } = operation
    const [, , decode] = row
    // An operation without parameters takes the overrides as its first argument.
    async function raw(this: BaseAPI, first: Values & HttpRequest = {}, second?: HttpRequest) {
      const { path, query } = toRequest(operation, first)
      const apiKey = this.configuration.apiKey?.('Authorization')
      const headers = apiKey ? { Authorization: apiKey } : {}
      const overrides = parameters.length ? second : first
      const response = await this.request({ path, method: 'GET', headers, query }, overrides)
      return new JSONApiResponse(response, decode)
    }
    async function decoded(this: BaseAPI, ...given: Parameters<typeof raw>) {
      const response = await raw.apply(this, given)
      return response.value()
    }
    Object.assign(Api.prototype, { [`${name}Raw`]: raw, [name]: decoded })
    return codeTablesOf(name, parameters)
  })
  return Object.assign(Api, { apiPath, rows }, ...tables)
}
