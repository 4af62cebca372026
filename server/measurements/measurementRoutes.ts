import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { bodyOf, fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { fromThisMachine } from '../http/thisMachine'
import type { Collectors, Note } from './collectors'

const notesIn = (request: FastifyRequest): readonly Note[] => {
  const { notes } = bodyOf(request)
  if (Array.isArray(notes) && notes.every(isRecord)) return notes
  throw new RequestError(400, 'notes', 'The request needs a list of notes.', 'notes')
}

/** Stands in for the measuring services, and keeps what the app sends to them. */
export const createMeasurementRoutes = ({
  clear,
  keep,
  told,
}: Collectors): readonly Route<FastifyRequest>[] => [
  [
    'POST',
    '/measurements/:service',
    (request) => {
      if (keep(fieldsOf(request).text('service'), notesIn(request))) return {}
      throw new RequestError(404, 'service', 'We couldn’t find this service.')
    },
  ],
  // The app puts this nonce in its requests for streams. It proves to the ad service that a person
  // is watching.
  [
    'POST',
    '/measurements/adNonces/sessions',
    (request) => {
      const nonce = randomUUID()
      keep('adNonces', [{ ...bodyOf(request), event: 'session', nonce }])
      return { nonce }
    },
  ],
  [
    'GET',
    '/measurements/pages/v2/profile',
    (request) => {
      const { text } = fieldsOf(request)
      keep('pages', [
        { apikey: text('apikey'), event: 'view', url: text('url'), uuid: text('uuid') },
      ])
      return {}
    },
  ],
  // Tests read and clear the messages.
  [
    'GET',
    '/measurements',
    (request) => {
      fromThisMachine(request)
      return Object.fromEntries(told())
    },
  ],
  [
    'DELETE',
    '/measurements',
    (request) => {
      fromThisMachine(request)
      clear()
      return {}
    },
  ],
]
