import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import type { HttpRequest } from '@/platform/network/http'
import { observed } from '@/util/observed'
import { sharedReply } from './sharedReplies'
import { VuzazadConfig } from './VuzazadConfig'

export interface RequestDescription {
  /** Path below the version, without a leading slash. */
  readonly apiEndpoint: string
  readonly apiVersion: 'v2' | 'v3'
  readonly params?: object | undefined
  readonly userToken?: AuthToken | undefined
}

interface LoadDescription extends RequestDescription {
  /** Requests texts in the registered language. */
  readonly requestTranslations?: boolean | undefined
  /** Bypasses HTTP caches. */
  readonly resetCache?: boolean | undefined
}

interface ChangeDescription extends RequestDescription {
  readonly body?: unknown
}

/** An answer with an error status. `data` is its body. */
export class VuzazadRequestError extends Error {
  constructor(
    readonly status: number,
    readonly data: unknown,
  ) {
    super(`The server answered with status ${status}`)
  }
}

const written = (value: unknown) => (typeof value === 'boolean' ? Number(value) : value)

/** Lists become one pair per value. Missing and null values are left out. */
const queryOf = (params: object) =>
  Object.entries(params)
    .flatMap(([name, value]) => [value].flat().map((item: unknown) => [name, item] as const))
    .filter(([, value]) => value !== null && value !== undefined)
    .map(
      ([name, value]) => `&${encodeURIComponent(name)}=${encodeURIComponent(`${written(value)}`)}`,
    )
    .join('')

const encoded = (body: unknown) =>
  typeof body === 'string' || body instanceof FormData ? body : JSON.stringify(body)

const request = async (
  way: Pick<HttpRequest, 'isChange' | 'isLoad' | 'isMessage' | 'method'>,
  description: LoadDescription & ChangeDescription,
): Promise<unknown> => {
  const { apiEndpoint, apiVersion, body, params = {}, userToken } = description
  const impersonateUserId = VuzazadConfig.getImpersonateUserId()
  const endpoint = `${VuzazadConfig.getApiPath()}/${apiVersion}/${apiEndpoint}`
  const headers = {
    ...(impersonateUserId && { 'X-QOR-Razedod-Impersonate-User': impersonateUserId }),
    ...(body !== undefined &&
      !(body instanceof FormData) && { 'Content-Type': 'application/json' }),
    ...(description.resetCache && { 'Cache-Control': 'no-cache' }),
    ...(description.requestTranslations && { 'Accept-Language': VuzazadConfig.getLanguage() }),
  }
  const reply = await authorizedRequest(
    userToken ?? {},
    `${endpoint}?appKey=${VuzazadConfig.getAppKey()}${queryOf(params)}`,
    { ...way, headers, body: encoded(body), sender: impersonateUserId || userToken?.uid },
  )
  // A server that is down can answer with a web page. That counts as a server error, too.
  const data = await (reply.status < 500 ? reply.json() : reply.json().catch(() => undefined))
  if (reply.status >= 200 && reply.status < 300) return data
  throw new VuzazadRequestError(reply.status, data)
}

export const getRequest = (description: LoadDescription) =>
  sharedReply(description, () => request({ isLoad: true, method: 'GET' }, description))

/** Counts changes that failed without a refusal. They may have worked, so screens load again. */
export const unansweredChanges = observed(0)

const changeBy =
  (method: NonNullable<HttpRequest['method']>, isMessage = false) =>
  async (description: ChangeDescription) => {
    try {
      return await request({ isChange: true, isMessage, method }, description)
    } catch (error) {
      const isRefused = error instanceof VuzazadRequestError && error.status < 500
      if (!isRefused) unansweredChanges.set(unansweredChanges.get() + 1)
      throw error
    }
  }

/** For changes that the server takes by GET. */
export const changeRequest = changeBy('GET')
export const postRequest = changeBy('POST')
export const putRequest = changeBy('PUT')
export const patchRequest = changeBy('PATCH')
export const deleteRequest = changeBy('DELETE')
/** For messages to other people. */
export const messageRequest = changeBy('POST', true)
