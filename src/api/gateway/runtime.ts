/*
 * Builds, sends and checks the HTTP requests of the gateway's clients. `apiFactory` wraps a token
 * and an address in a `Configuration` and hands it to a new client. A client's `request` turns
 * path, query and body into a URL and an init, passes them through the middleware and the
 * configured fetch function, and rejects unless the status is a success. Clients aren't changed
 * after construction: adding middleware returns a copy that shares the same configuration.
 */
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { type HttpReply, type HttpRequest, httpRequest } from '@/platform/network/http'
import { querystring } from './querystring'

type Fetch = (url: string, init: HttpRequest) => Promise<HttpReply>

interface FetchParams {
  readonly url: string
  readonly init: HttpRequest
}

type Answer<Value> = Promise<Value | null | undefined>

/** Functions that can change each request and each response. */
export interface Middleware {
  /**
   * Returning null or undefined keeps the current request; a returned value replaces both its URL
   * and its init.
   */
  readonly pre?: (context: FetchParams & { readonly fetch: Fetch }) => Answer<FetchParams>
  readonly post?: (
    context: FetchParams & { readonly fetch: Fetch; readonly response: HttpReply },
  ) => Answer<HttpReply>
}

type Headers = Readonly<Record<string, string>>

interface ConfigurationParameters {
  readonly basePath?: string | null | undefined
  readonly fetchApi?: Fetch
  readonly middleware?: readonly Middleware[]
  readonly queryParamsStringify?: (query: object) => string
  readonly username?: string
  readonly password?: string
  /** Value of the authorization header, or a function from the header's name to its value. */
  readonly apiKey?: string | ((header: string) => string)
  readonly accessToken?: string | (() => Promise<string>)
  readonly headers?: Headers
  readonly credentials?: 'omit' | 'include'
}

export class Configuration {
  constructor(private readonly parameters: ConfigurationParameters = {}) {}

  /** Without it, requests go to the registered gateway. */
  get basePath() {
    return this.parameters.basePath
  }
  /**
   * If this is undefined, `BaseAPI.fetchApi` sends with the platform's `httpRequest`.
   */
  get fetchApi() {
    return this.parameters.fetchApi
  }
  get middleware() {
    return this.parameters.middleware ?? []
  }
  get queryParamsStringify() {
    return this.parameters.queryParamsStringify ?? querystring
  }
  get username() {
    return this.parameters.username
  }
  get password() {
    return this.parameters.password
  }
  get apiKey() {
    const { apiKey } = this.parameters
    // A fixed key becomes a function that ignores the header's name, so callers deal with one
    // form. A blank key counts as no key.
    return typeof apiKey === 'string' ? (apiKey ? () => apiKey : undefined) : apiKey
  }
  get accessToken() {
    const { accessToken } = this.parameters
    if (typeof accessToken !== 'string') return accessToken
    return accessToken ? async () => accessToken : undefined
  }
  get headers() {
    return this.parameters.headers
  }
  get credentials() {
    return this.parameters.credentials
  }
}

interface ApiRequest {
  readonly path: string
  readonly method: NonNullable<HttpRequest['method']>
  readonly headers: Headers
  readonly query?: object
  readonly body?: unknown
}

/**
 * The base address is read at call time, so it must be registered before a client without its own
 * `basePath` sends a request; otherwise this throws.
 */
const gatewayAddress = (apiPath: string) => {
  if (QORAPIConfig.baseUrl) return `${QORAPIConfig.baseUrl}/${apiPath}`
  throw new Error('Not Configured')
}

/**
 * These bodies have their own encoding or none, and `JSON.stringify` would destroy their content.
 * Anything else becomes JSON, including plain strings, which gain quotes, and null, which becomes
 * the text "null".
 */
const isSentAsItIs = (body: unknown): body is HttpRequest['body'] =>
  body === undefined || [Blob, FormData, URLSearchParams].some((kind) => body instanceof kind)

const encodeBody = (body: unknown) => (isSentAsItIs(body) ? body : JSON.stringify(body))

// Object spread would lose inherited members of the platform's responses.
const copyOf = (response: HttpReply): HttpReply => ({
  status: response.status,
  url: response.url,
  headers: response.headers,
  blob: response.blob?.bind(response),
  // The arrow functions call the methods on the original response, so they keep their `this`. The
  // copy has no body of its own: reading it reads the original's.
  text: () => response.text(),
  json: () => response.json(),
})

/** Base class of the gateway's clients: builds and sends their requests. */
export class BaseAPI {
  /** Path on the gateway, such as "football/v2". */
  protected readonly apiPath: string = ''
  readonly middleware: readonly Middleware[]

  constructor(readonly configuration = new Configuration()) {
    this.middleware = configuration.middleware
  }

  /**
   * Creating the copy from the same prototype keeps the methods of the subclass without running
   * its constructor. `Object.assign` then copies the own fields, such as `apiPath`, and replaces
   * the middleware with a new array.
   */
  clone(middleware = this.middleware): this {
    const copy: this = Object.create(Object.getPrototypeOf(this))
    return Object.assign(copy, this, { middleware: [...middleware] })
  }

  withMiddleware(...added: readonly Middleware[]) {
    return this.clone([...this.middleware, ...added])
  }

  withPreMiddleware(...added: readonly NonNullable<Middleware['pre']>[]) {
    return this.withMiddleware(...added.map((pre) => ({ pre })))
  }

  withPostMiddleware(...added: readonly NonNullable<Middleware['post']>[]) {
    return this.withMiddleware(...added.map((post) => ({ post })))
  }

  /**
   * Later spreads win: the request's headers replace configured ones of the same name, while
   * `overrides` replaces whole members. An override with `headers` therefore drops both sets
   * instead of merging with them.
   */
  createFetchParams(request: ApiRequest, overrides: HttpRequest = {}): FetchParams {
    const { basePath, credentials, headers, queryParamsStringify } = this.configuration
    const { path, method, query = {}, body } = request
    // Without query keys there is no "?". With the default `querystring` or a configured function,
    // the "?" is added here and not expected from it.
    const search = Object.keys(query).length ? `?${queryParamsStringify(query)}` : ''
    return {
      url: `${basePath ?? gatewayAddress(this.apiPath)}${path}${search}`,
      init: {
        method,
        headers: { ...headers, ...request.headers },
        body: encodeBody(body),
        ...(credentials && { credentials }),
        ...overrides,
      },
    }
  }

  /**
   * Sends a request through the middleware without judging the status; `request` does that. If
   * sending rejects, the `post` functions don't run.
   */
  async fetchApi(url: string, init: HttpRequest): Promise<HttpReply> {
    // Middleware gets this function to send further requests, for example to repeat one. They run
    // through the whole middleware again, so a middleware that calls it needs a condition that
    // ends the recursion.
    const fetch: Fetch = (...request) => this.fetchApi(...request)
    let params: FetchParams = { url, init }
    // The functions run one after another, in the order they were added, and each sees the request
    // as its predecessors left it.
    for (const { pre } of this.middleware) params = (await pre?.({ fetch, ...params })) ?? params
    let response = await (this.configuration.fetchApi ?? httpRequest)(params.url, params.init)
    for (const { post } of this.middleware) {
      // `post` functions run in the same order as `pre`, not in reverse. `params` is the request
      // as finally sent.
      response = (await post?.({ fetch, ...params, response: copyOf(response) })) ?? response
    }
    return response
  }

  /** Rejects if the status isn't a success. The error also has the response's members. */
  async request(request: ApiRequest, overrides?: HttpRequest) {
    const { url, init } = this.createFetchParams(request, overrides)
    const response = await this.fetchApi(url, init)
    // 200 to 299 count as success, so 304 rejects like 404 or 503.
    if (response.status >= 200 && response.status < 300) return response
    const message = `${request.path}: the server answered with status ${response.status}`
    // The members must be own ones for `Object.assign` to take them, hence `copyOf`. Callers can
    // read `error.status` or await `error.json()`.
    throw Object.assign(new Error(message), copyOf(response))
  }
}

export class RequiredError extends Error {
  override readonly name = 'RequiredError'

  constructor(
    readonly field: string,
    message?: string,
  ) {
    super(message)
  }
}

export class JSONApiResponse<Value> {
  constructor(
    readonly raw: HttpReply,
    // Without a transformer, `Value` is what the caller expects the JSON to be.
    private readonly transformer = (json: unknown) => json as Value,
  ) {}

  /**
   * The body is read and transformed on demand, and again with each call; no result is kept.
   */
  async value() {
    return this.transformer(await this.raw.json())
  }
}

interface Access {
  readonly authToken: AuthToken
}

/** The current address and API key for requests with this token. */
export const getConfiguration = ({ apiPath, authToken }: Access & { readonly apiPath: string }) => {
  const basePath = gatewayAddress(apiPath)
  return { apiKey: `Bearer ${authToken.accessToken}`, basePath }
}

/**
 * `apiPath` is needed here as a static member, because the address is computed before an instance
 * exists.
 */
interface ApiClass<Api> {
  readonly apiPath: string
  new (configuration: Configuration): Api
}

/** Makes a new client for each call, so that it has the current token and address. */
export const apiFactory =
  <Api>(Class: ApiClass<Api>) =>
  ({ authToken }: Access) => {
    // `isLoad` comes after the spread, so the method alone decides it: true for GET, false for the
    // rest.
    const fetchApi: Fetch = (url, init) =>
      authorizedRequest(authToken, url, { ...init, isLoad: init.method === 'GET' })
    const parameters = getConfiguration({ apiPath: Class.apiPath, authToken })
    return new Class(new Configuration({ ...parameters, fetchApi }))
  }
