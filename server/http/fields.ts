import type { FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { RequestError } from './RequestError'

type Values = Readonly<Record<string, unknown>>

/** Typed access to a request's values by name. `text` refuses a request without the value. */
export const createFields = (values: Values) => {
  const maybe = (name: string): string | undefined => {
    const value = [values[name]].flat().at(-1)
    if (typeof value === 'number' || typeof value === 'boolean') return String(value)
    return typeof value === 'string' && value !== '' ? value : undefined
  }
  const text = (name: string): string => {
    const value = maybe(name)
    if (value === undefined) {
      throw new RequestError(400, name, `The request lacks "${name}".`, name)
    }
    return value
  }
  const integer = (name: string, fallback: number, [least, most]: readonly [number, number]) => {
    const value = Number(maybe(name) ?? fallback)
    if (Number.isInteger(value) && value >= least && value <= most) return value
    throw new RequestError(400, name, `"${name}" must be from ${least} to ${most}.`, name)
  }
  return {
    names: () => Object.keys(values),
    /** True even if the value is empty. */
    isSent: (name: string) => values[name] !== undefined,
    maybe,
    text,
    integer,
    list: (name: string) => maybe(name)?.split(',') ?? [],
    flag: (name: string) => ['1', 'true'].includes(maybe(name) ?? ''),
  }
}

export type Fields = ReturnType<typeof createFields>

/** Undefined if the text isn't JSON. */
export const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

const recordOr = (value: unknown): Values => (isRecord(value) ? value : {})

/** Scheme and host of the request, for replies that need absolute addresses. */
export const originOf = ({ host, protocol }: FastifyRequest) => `${protocol}://${host}`

/** Values from the path and the query. */
export const fieldsOf = ({ params, query }: FastifyRequest) =>
  createFields({ ...recordOr(query), ...recordOr(params) })

const recordIn = (body: unknown): Values => {
  if (isRecord(body)) return body
  throw new RequestError(400, 'badRequest', 'The request needs a JSON record as its body.')
}

export const bodyOf = ({ body }: FastifyRequest) => recordIn(body)

export const bodyFields = (body: unknown) => createFields(recordIn(body))
