import { isIP } from 'node:net'
import { hostname as machineName } from 'node:os'
import type { FastifyRequest } from 'fastify'
import { RequestError } from './RequestError'

const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1']

/** Names that a stranger can't give to this machine, as he can have one of his own lead here. */
const isOwnName = (name: string) =>
  isIP(name.replace(/^\[|\]$/g, '')) !== 0 ||
  name === machineName().toLowerCase() ||
  /^localhost$|\.(localhost|local)$/.test(name)

/** A browser names the page that asks wherever it would let another site read the answer. */
export const fromOwnPages = (request: FastifyRequest) => {
  const { origin } = request.headers
  const isForeign = origin && !(URL.canParse(origin) && new URL(origin).host === request.host)
  if (!isForeign && isOwnName(request.hostname.toLowerCase())) return request
  throw new RequestError(403, 'notFromHere', 'Only the league’s own pages can ask for this.')
}

/** What changes the league's behaviour for tests is for nobody outside. */
export const fromThisMachine = (request: FastifyRequest) => {
  if (LOOPBACK.includes(request.ip)) return fromOwnPages(request)
  throw new RequestError(403, 'notFromHere', 'Only the machine of the league can ask for this.')
}
