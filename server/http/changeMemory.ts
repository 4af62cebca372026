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
  /**
   * Whether the sender was signed in after the change. The answer is repeated only while that is still
   * so: a user's answers end with their sign-in, but the answer to a sign-out can be repeated.
   */
  readonly wasSignedIn: boolean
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
 * The same only for the same request. It has the user's id instead of their token, which can be renewed
 * between two tries. A digest, since requests can contain passwords.
 */
const nameOf = ({ body, headers, method, url }: FastifyRequest, { uid }: Sender) => {
  const sender = uid === undefined ? { token: headers.authorization } : { uid }
  const parts = [headers['idempotency-key'], sender, method, url, textsOf(body)]
  return createHash('sha256').update(JSON.stringify(parts)).digest('base64')
}

/**
 * Makes each change take effect once. Apps name a change in the `Idempotency-Key` header, and send it
 * again if they get no answer. The second request waits for the first one, and gets its answer. Only
 * requests that have arrived whole count: others may be stuck on the way.
 */
export const rememberChanges = (
  server: FastifyInstance,
  senderOf: (request: FastifyRequest) => Sender,
) => {
  const changes = createSharedMemory<Change>(MOST_REMEMBERED, REMEMBERED_FOR * 1000)
  const underWay = new WeakMap<FastifyRequest, Change>()

  const forget = (change: Change) => {
    if (changes.get(change.name) === change) changes.forget(change.name)
  }

  server.addHook('onRequest', async (_request, reply) => {
    reply.header(MEMORY_HEADER, REMEMBERED_FOR)
  })

  server.addHook('preValidation', async (request, reply) => {
    if (!request.headers['idempotency-key']) return undefined
    const sender = senderOf(request)
    const name = nameOf(request, sender)
    for (let known = changes.get(name); known; known = changes.get(name)) {
      const answer = await known.answer
      if (answer?.wasSignedIn === sender.isSignedIn()) {
        return reply.status(answer.status).type(answer.type).send(answer.payload)
      }
      forget(known)
    }
    const change = openChange(name, sender)
    const owner = sender.isSignedIn() ? `user ${sender.uid}` : `guest at ${request.ip}`
    changes.keep(owner, name, change, SIZE_OF_CHANGE)
    underWay.set(request, change)
    return undefined
  })

  server.addHook('onSend', async (request, reply, payload) => {
    const own = underWay.get(request)
    if (!own) return
    const size = sizeOf(payload)
    const isKept = size !== undefined && isFinal(reply.statusCode)
    if (isKept) changes.grow(own.name, size)
    else forget(own)
    const type = String(reply.getHeader('content-type') ?? 'application/json')
    const wasSignedIn = own.sender.isSignedIn()
    own.settle(isKept ? { status: reply.statusCode, type, payload, wasSignedIn } : undefined)
  })
}
