import { createHash } from 'node:crypto'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import type { Sender } from '../identity/callers'
import { MEMORY_HEADER, REMEMBERED_FOR } from './rememberedFor'
import { createSharedMemory } from './sharedMemory'

/** In bytes, for all changes together. Most answers are small, but one can have 160 KB. */
const MOST_REMEMBERED = 100_000_000
/** In bytes: what a change takes up besides its answer. */
const SIZE_OF_CHANGE = 1000

interface Answer {
  readonly status: number
  readonly type: string
  readonly payload: unknown
}

interface Change {
  readonly name: string
  readonly sender: Sender
  /** Undefined if the change failed, so that it can be tried again. */
  readonly answer: Promise<Answer | undefined>
  readonly settle: (answer?: Answer) => void
}

const openChange = (name: string, sender: Sender): Change => {
  let settle: Change['settle'] = () => undefined
  const answer = new Promise<Answer | undefined>((resolve) => {
    settle = resolve
  })
  return { name, sender, answer, settle }
}

/** Whether a repeated request gets the same answer. After a fault or with an old token, it can work. */
const isFinal = (status: number) => status < 500 && status !== 401

/** In bytes. Undefined for a stream, which can't be sent again. */
const sizeOf = (payload: unknown) => {
  if (typeof payload === 'string' || Buffer.isBuffer(payload)) return payload.length
  return payload ? undefined : 0
}

/** The texts of a request's body. Pictures aren't compared. */
const textsOf = (body: unknown) =>
  body instanceof FormData || body instanceof URLSearchParams ? [...body] : body

/**
 * The same only for the same request by the same user. Users can have a new token at the next try, so
 * they are known by their account; guests and those who have been signed out only by their token. A
 * digest, since requests can contain passwords.
 */
const nameOf = ({ body, headers, method, url }: FastifyRequest, { isSignedIn, uid }: Sender) => {
  const sender = isSignedIn() ? { uid } : { token: headers.authorization }
  const parts = [headers['idempotency-key'], sender, method, url, textsOf(body)]
  return createHash('sha256').update(JSON.stringify(parts)).digest('base64')
}

/** The memory gives each user the same room, and so each address from which guests send changes. */
const ownerOf = ({ ip }: FastifyRequest, { isSignedIn, uid }: Sender) =>
  isSignedIn() ? `user ${uid}` : `guest at ${ip}`

/**
 * Makes each change take effect once. Apps name a change in the `Idempotency-Key` header, and send it
 * again if they get no answer. The second request waits for the first one, and gets its answer. Only
 * requests that have arrived whole count: others may be stuck on the way.
 */
export const rememberChanges = (
  server: FastifyInstance,
  senderOf: (request: FastifyRequest) => Sender,
) => {
  // An app can begin its last try just before the time is over.
  const changes = createSharedMemory<Change>(MOST_REMEMBERED, 2 * REMEMBERED_FOR * 1000)
  const underWay = new WeakMap<FastifyRequest, Change>()

  server.addHook('onRequest', async (_request, reply) => {
    reply.header(MEMORY_HEADER, REMEMBERED_FOR)
  })

  server.addHook('preValidation', async (request, reply) => {
    if (!request.headers['idempotency-key']) return undefined
    const sender = senderOf(request)
    const name = nameOf(request, sender)
    for (let known = changes.get(name); known; known = changes.get(name)) {
      const answer = await known.answer
      if (answer) return reply.status(answer.status).type(answer.type).send(answer.payload)
    }
    const change = openChange(name, sender)
    changes.keep(ownerOf(request, sender), name, change, SIZE_OF_CHANGE)
    underWay.set(request, change)
    return undefined
  })

  server.addHook('onSend', async (request, reply, payload) => {
    const own = underWay.get(request)
    if (!own) return
    changes.forget(own.name)
    const size = sizeOf(payload)
    if (size === undefined || !isFinal(reply.statusCode)) return own.settle()
    // Changes such as a sign-out also end the sign-in, and with it the name of their next try.
    const name = nameOf(request, own.sender)
    changes.keep(ownerOf(request, own.sender), name, own, SIZE_OF_CHANGE + size)
    const type = String(reply.getHeader('content-type') ?? 'application/json')
    own.settle({ status: reply.statusCode, type, payload })
  })
}
