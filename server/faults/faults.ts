import { setTimeout as pause } from 'node:timers/promises'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { bodyFields } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { createSocketFaults, isSocketFault, SOCKET_FAULTS } from './socketFaults'

const LONGEST_PAUSE = 60_000
const MOST_TIMES = 1000

interface Fault {
  /** Path of the requests that the fault affects; "*" matches anything. */
  readonly path: string
  readonly kind: string
  /** Number of requests that the fault still affects. */
  times: number
  readonly ms: number
}

/** Kind of fault → what it does to a request. Returns the reply if it has answered the request. */
const REQUEST_FAULTS: Readonly<Record<string, (reply: FastifyReply, fault: Fault) => unknown>> = {
  slow: (_, { ms }) => pause(ms, undefined, { ref: false }),
  refused: () => {
    throw new RequestError(
      503,
      'outOfOrder',
      'This service is down right now. Please try again later.',
    )
  },
  broken: (reply) => reply.type('application/json').send('{"games": {"1020'),
  dropped: (reply) => {
    reply.hijack()
    reply.raw.destroy()
    return reply
  },
}

/** Whether the pattern matches the path. With many "*", a regular expression would be slow. */
const matches = (pattern: string, path: string) => {
  const [start = '', ...parts] = pattern.split('*')
  const end = parts.pop()
  if (end === undefined) return path === start
  if (!path.startsWith(start)) return false
  let reached = start.length
  for (const part of parts) {
    const place = path.indexOf(part, reached)
    if (place < 0) return false
    reached = place + part.length
  }
  return path.slice(reached).endsWith(end)
}

const readFault = (request: FastifyRequest): Fault => {
  const fields = bodyFields(request.body)
  const [path, kind] = [fields.text('path'), fields.text('kind')]
  if (!path.startsWith('/')) {
    throw new RequestError(400, 'path', 'Name the path that the fault strikes, such as "/v2/*".')
  }
  if (!Object.hasOwn(REQUEST_FAULTS, kind) && !isSocketFault(kind)) {
    const kinds = [...Object.keys(REQUEST_FAULTS), ...SOCKET_FAULTS]
    throw new RequestError(400, 'kind', `A fault is one of: ${kinds.join(', ')}.`)
  }
  const times = fields.maybe('times') ? fields.integer('times', 1, [1, MOST_TIMES]) : Infinity
  return { path, kind, times, ms: fields.integer('ms', 3000, [0, LONGEST_PAUSE]) }
}

/** Faults that tests switch on to see how the app handles them. */
export const createFaults = () => {
  let faults: Fault[] = []
  const all = () => ({ faults })
  const sockets = createSocketFaults()

  return {
    sockets,
    /** Runs before each request is answered, and applies the first fault for its path. */
    apply: async (request: FastifyRequest, reply: FastifyReply) => {
      const path = request.url.split('?')[0] ?? ''
      if (request.method === 'OPTIONS' || path.startsWith('/faults')) return undefined
      const fault = faults.find((one) => matches(one.path, path))
      if (!fault) return undefined
      fault.times -= 1
      faults = faults.filter(({ times }) => times > 0)
      return REQUEST_FAULTS[fault.kind]?.(reply, fault)
    },

    routes: [
      ['GET', '/faults', all],
      [
        'POST',
        '/faults',
        (request) => {
          const fault = readFault(request)
          const isAffected = (path: string) => matches(fault.path, path)
          if (isSocketFault(fault.kind)) sockets.apply(fault.kind, isAffected)
          else faults.push(fault)
          return all()
        },
      ],
      [
        'DELETE',
        '/faults',
        () => {
          faults = []
          return all()
        },
      ],
    ] satisfies readonly Route<FastifyRequest>[],
  }
}
