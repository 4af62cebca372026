import type { FastifyRequest } from 'fastify'
import { bodyOf } from '../http/fields'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'

/**
 * Stands in for the push service's in-app messages. There are none until a test or a developer adds
 * one.
 */
export const createMessageRoutes = (): readonly Route<FastifyRequest>[] => {
  const messages: unknown[] = []
  return [
    ['GET', '/push/messages', () => ({ messages })],
    [
      'POST',
      '/push/messages',
      (request) => {
        messages.push(bodyOf(fromThisMachine(request)))
        return { messages }
      },
    ],
  ]
}
