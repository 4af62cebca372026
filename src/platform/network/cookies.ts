import type { HttpRequest } from './http'

/** Options of a request that identifies the user by a token. Only browsers need any. */
export const BY_TOKEN: Pick<HttpRequest, 'credentials'> = {}
