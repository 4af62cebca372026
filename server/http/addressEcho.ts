import type { FastifyRequest } from 'fastify'
import type { Route } from './routes'

/** Tells whoever asks by which address he comes. */
export const ADDRESS_ROUTES: readonly Route<FastifyRequest>[] = [
  ['GET', '/address', ({ ip }) => ({ ip })],
]
