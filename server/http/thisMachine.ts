import type { FastifyRequest } from 'fastify'
import { RequestError } from './RequestError'

const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1']

/** What changes the league's behaviour for tests is for nobody outside. */
export const fromThisMachine = (request: FastifyRequest) => {
  if (LOOPBACK.includes(request.ip)) return request
  throw new RequestError(403, 'notFromHere', 'Only the machine of the league can ask for this.')
}
