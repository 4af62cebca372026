/*
 * Serves the app's configuration along with headers for the device's location. Changes made by
 * tests are kept apart from the configuration, in memory, and laid over it at each request, so
 * that `DELETE` brings back the original values.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { bodyOf, originOf } from '../http/fields'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'
import type { Settings } from '../settings'
import { configurationOf } from './configuration'

interface BootstrapCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/** Headers with the device's location. `createServer` lets browsers read them. */
export const GEO_HEADERS = ['QOR_GEO_COUNTRY', 'QOR_GEO_DMA', 'QOR_GEO_ZIP'] as const

export const createBootstrapRoutes = ({
  country,
  dma,
  zip,
}: Settings): readonly Route<BootstrapCall>[] => {
  // In the order of `GEO_HEADERS`, since the two are matched by index.
  const places = [country, dma, zip]
  let changes: Readonly<Record<string, unknown>> = {}

  return [
    [
      'GET',
      '/v1/config',
      ({ request, reply }) => {
        GEO_HEADERS.forEach((name, index) => {
          reply.header(name, places[index])
        })
        // The changes come last and win: after a post of `{"features.watch": "false"}`, that flag
        // is no longer `true`.
        return { ...configurationOf(originOf(request)), ...changes }
      },
    ],
    // For tests: changes the configuration, for example to switch a flag off.
    [
      'POST',
      '/v1/config',
      ({ request }) => {
        // Adds to earlier changes; a key sent again replaces its old value.
        changes = { ...changes, ...bodyOf(fromThisMachine(request)) }
        return changes
      },
    ],
    [
      'DELETE',
      '/v1/config',
      ({ request }) => {
        // Must come before the reset; its result isn't needed.
        fromThisMachine(request)
        changes = {}
        return changes
      },
    ],
  ]
}
