/*
 * Shapes version-3 replies and unpacks the bodies of version-3 requests. The readers build on one
 * another: each goes through `dataOf` and then checks its own shape, so a malformed body ends in a
 * 400 `RequestError` that names the failing part.
 */
import { isRecord } from '@/util/values'
import { createFields } from '../http/fields'
import { RequestError } from '../http/RequestError'

type Members = Readonly<Record<string, unknown>>

/** A record in the format of version-3 replies. */
export const resource = (type: string, id: string, attributes: Members, more: object = {}) => ({
  type,
  id,
  attributes,
  ...more,
})

export const related = (type: string, id: string) => ({ data: { type, id } })

/** The `data` of a version-3 request. */
export const dataOf = (body: unknown): unknown => {
  // Only an undefined `data` is refused here. Null passes and is left to the shape checks of the
  // callers.
  if (isRecord(body) && body.data !== undefined) return body.data
  throw new RequestError(400, 'badRequest', 'The request lacks its "data".', '/data')
}

export const attributesOf = (body: unknown): Members => {
  const data = dataOf(body)
  if (isRecord(data) && isRecord(data.attributes)) return data.attributes
  throw new RequestError(400, 'badRequest', 'The data lacks its attributes.', '/data/attributes')
}

export const listOf = (body: unknown): Members[] => {
  const data = dataOf(body)
  // An empty array passes, since `every` holds for it.
  if (Array.isArray(data) && data.every(isRecord)) return data
  throw new RequestError(400, 'badRequest', 'The data is no list of resources.', '/data')
}

/** Ids of the list's records, in the same order. */
export const idsOf = (body: unknown): string[] =>
  listOf(body).map((one) => createFields(one).text('id'))
