import type { AuthToken } from '@/auth/authToken'
import { valueAt } from '@/util/shapeRecord'
import {
  changeRequest,
  deleteRequest,
  getRequest,
  messageRequest,
  patchRequest,
  postRequest,
  putRequest,
  type RequestDescription,
} from '../request'

export interface OfLeague {
  readonly leagueId: string
}

export interface OfTeam extends OfLeague {
  readonly teamId: string
}

/** Optional parameters. */
export type Maybe<Fields> = { readonly [Name in keyof Fields]?: Fields[Name] | null | undefined }

export type Fields = Readonly<Record<string, string | number | boolean | null | undefined>>

export interface ServiceRequest<Params> {
  readonly params: Params
  readonly userToken?: AuthToken | undefined
}

/** The parameters of a service's method, without the token. */
export type ParamsOf<Method extends (request: ServiceRequest<never>) => unknown> =
  Parameters<Method>[0]['params']

interface Shape<Params> {
  /** Default: all parameters that aren't in the path. */
  readonly query?: (params: Params) => object
  /** The body or a promise of it. With a body, the query is empty by default. */
  readonly body?: (params: Params) => unknown
}

// An id can come from a link, so it must not change the endpoint.
const pathPart = (value: unknown) => {
  const id = String(value ?? '')
  if (['', '.', '..'].includes(id)) throw new Error(`"${id}" can't be part of an address`)
  return encodeURIComponent(id)
}

const PLACEHOLDER = /\{(\w+)\}/g

const outsidePath = (path: string, params: object) =>
  Object.fromEntries(Object.entries(params).filter(([name]) => !path.includes(`{${name}}`)))

/** Makes a service's methods from paths such as "leagues/{leagueId}/teams". */
export const endpoints = (apiVersion: RequestDescription['apiVersion']) => {
  const by =
    (send: typeof postRequest) =>
    <Params extends object>(path: string, { body, query }: Shape<Params> = {}) =>
    async ({ params, userToken }: ServiceRequest<Params>) =>
      send({
        apiEndpoint: path.replace(PLACEHOLDER, (_, name: string) =>
          pathPart(valueAt(params, name)),
        ),
        apiVersion,
        body: body && (await body(params)),
        params: query ? query(params) : body ? undefined : outsidePath(path, params),
        userToken,
      })

  const get = by(getRequest)

  return {
    get,
    /** For endpoints without a token. */
    getOpen: <Params extends object>(path: string, shape?: Shape<Params>) => {
      const load = get(path, shape)
      return (params: Params) => load({ params })
    },
    /** For changes that the server takes by GET. */
    change: by(changeRequest),
    post: by(postRequest),
    put: by(putRequest),
    patch: by(patchRequest),
    remove: by(deleteRequest),
    /** For messages to other people, which no later change takes back. */
    tell: by(messageRequest),
  }
}

/** Joins a list with commas; `undefined` without a list. */
export const joined = (values: readonly (string | number)[] | null | undefined) => values?.join(',')
