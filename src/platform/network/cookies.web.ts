import type { HttpRequest } from './http'

/**
 * Options of a request that identifies the user by a token. Browsers have separate connections for
 * requests without cookies, so these don't wait for fonts and pictures.
 */
export const BY_TOKEN: Pick<HttpRequest, 'credentials'> = { credentials: 'omit' }
