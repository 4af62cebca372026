import type { FastifyRequest } from 'fastify'
import type { Route } from './routes'

/** Replies with the IP address from which the request comes. */
export const ADDRESS_ROUTES: readonly Route<FastifyRequest>[] = [
  ['GET', '/address', ({ ip }) => ({ ip })],
]
