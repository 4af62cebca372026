import type { HttpRequest } from '@/platform/network/http'
import { doesExist } from '@/util/values'
import type { ApiClass, Complete } from './operationTypes'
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
  readonly answer: string
}

const ROW = /^(\w+):(.*)-> (\w+)$/s
const WORD = /^(\w+)(\*?)(\[\])?(?::time)?(?:=(.+))?$/

const readOperation = (path: string, row: string): Operation => {
  const [, name = '', listed = '', answer = ''] = readWord(ROW, row, path)
  const parameters = wordsOf(listed).map((word) => {
    const [, sent = '', star, list, codes] = readWord(WORD, word, path)
    const isInPath = path.includes(`{${sent}}`)
    return {
      name: sent,
      isInPath,
      isRequired: isInPath || star === '*',
      isList: Boolean(list),
      codes,
    }
  })
  return { name, path, parameters, answer }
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
 *     '/rosters': 'rostersGet: teamId season* status[]=ACT|CUT until:time limit -> Rosters'
 *
 * defines `rostersGet`, `rostersGetRaw` (with the whole response) and `RostersGetStatusEnum`.
 * The row has the operation's name, its parameters in the order of the query, and the record of the
 * answer:
 *
 *     limit           optional
 *     season*         required, like every parameter in the path
 *     status[]        a list
 *     until:time      a date with time
 *     status=ACT|CUT  known values; others are accepted, too
 *
 * Combine the signs in this order: `status*[]=ACT|CUT`.
 */
export const defineApi = <
  Model extends object,
  const Rows extends Readonly<Record<string, string>>,
>(
  apiPath: string,
  model: Model,
  rows: Rows & Complete<Rows, Model>,
): ApiClass<Rows, Model> => {
  class Api extends BaseAPI {
    protected override readonly apiPath = apiPath
  }

  const named = new Map<string, unknown>(Object.entries(model))
  const decoderOf = (answer: string) => {
    const decode = named.get(`${answer}FromJSON`)
    if (typeof decode === 'function') return (json: unknown) => decode(json)
    throw new Error(`There is no record ${answer}`)
  }

  const operations = Object.entries<string>(rows).map(([path, row]) => readOperation(path, row))
  for (const operation of operations) {
    const { name, parameters } = operation
    const decode = decoderOf(operation.answer)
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
  }

  const tables = operations.map(({ name, parameters }) => codeTablesOf(name, parameters))
  return Object.assign(Api, { apiPath, rows }, ...tables)
}
