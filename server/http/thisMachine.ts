import { isIP } from 'node:net'
import { hostname as machineName } from 'node:os'
import type { FastifyRequest } from 'fastify'
import { RequestError } from './RequestError'

const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1']

/**
 * Whether this host name can't belong to another site. A site could point its own domain to this
 * machine, and its pages would then look like the server's.
 */
const isOwnName = (name: string) =>
  isIP(name.replace(/^\[|\]$/g, '')) !== 0 ||
  name === machineName().toLowerCase() ||
  /^localhost$|\.(localhost|local)$/.test(name)

/** Refuses requests from pages of other sites, which browsers name in the `Origin` header. */
export const fromOwnPages = (request: FastifyRequest) => {
  const { origin } = request.headers
  const isForeign = origin && !(URL.canParse(origin) && new URL(origin).host === request.host)
  if (!isForeign && isOwnName(request.hostname.toLowerCase())) return request
  throw new RequestError(403, 'notFromHere', 'Only the league’s own pages can ask for this.')
}

/** Refuses requests from other machines, for routes that only tests and developers use. */
export const fromThisMachine = (request: FastifyRequest) => {
  if (LOOPBACK.includes(request.ip)) return fromOwnPages(request)
  throw new RequestError(403, 'notFromHere', 'Only the machine of the league can ask for this.')
}
