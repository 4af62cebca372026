import type { FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { bodyOf, fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'

type Notes = readonly Readonly<Record<string, unknown>>[]

const SERVICES = ['analytics', 'attribution', 'crashes', 'events']
const MOST_KEPT = 1000

const notesIn = (request: FastifyRequest): Notes => {
  const { notes } = bodyOf(request)
  if (Array.isArray(notes) && notes.every(isRecord)) return notes
  throw new RequestError(400, 'notes', 'The request needs a list of notes.', 'notes')
}

/** Plays the services that measure the app, so that one can see what leaves it. */
export const createMeasurementRoutes = (): readonly Route<FastifyRequest>[] => {
  const nothing = () => new Map<string, Notes>(SERVICES.map((service) => [service, []]))
  let told = nothing()

  return [
    [
      'POST',
      '/measurements/:service',
      (request) => {
        const service = fieldsOf(request).text('service')
        const kept = told.get(service)
        if (!kept) throw new RequestError(404, 'service', 'No such service measures the app.')
        told.set(service, [...kept, ...notesIn(request)].slice(-MOST_KEPT))
        return {}
      },
    ],
    // For tests, which ask what has come and start anew.
    [
      'GET',
      '/measurements',
      (request) => {
        fromThisMachine(request)
        return Object.fromEntries(told)
      },
    ],
    [
      'DELETE',
      '/measurements',
      (request) => {
        fromThisMachine(request)
        told = nothing()
        return {}
      },
    ],
  ]
}
