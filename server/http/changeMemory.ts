import { createHash } from 'node:crypto'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { MEMORY_HEADER, REMEMBERED_FOR } from './rememberedFor'

/** An answer can have 160 KB. With more changes than this, the oldest are forgotten early. */
const MOST_REMEMBERED = 1000

interface Answer {
  readonly status: number
  readonly type: string
  readonly payload: unknown
}

interface Change {
  readonly name: string
  readonly since: number
  /** Undefined if the change failed, so that it can be tried again. */
  readonly answer: Promise<Answer | undefined>
  readonly settle: (answer?: Answer) => void
}

const openChange = (name: string): Change => {
  let settle: Change['settle'] = () => undefined
  const answer = new Promise<Answer | undefined>((resolve) => {
    settle = resolve
  })
  return { name, since: Date.now(), answer, settle }
}

/** Whether a repeated request gets the same answer. After a fault or with an old token, it can work. */
const isFinal = (status: number) => status < 500 && status !== 401

/** The texts of a request's body. Pictures aren't compared. */
const textsOf = (body: unknown) =>
  body instanceof FormData || body instanceof URLSearchParams ? [...body] : body

/** The same only for the same request. A digest, since requests can contain passwords. */
const nameOf = ({ body, headers, method, url }: FastifyRequest, user: string) => {
  const sender = user || headers.authorization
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
  userOf: (request: FastifyRequest) => string,
) => {
  const changes = new Map<string, Change>()
  const underWay = new WeakMap<FastifyRequest, Change>()

  const forgetOld = () => {
    const oldest = Date.now() - REMEMBERED_FOR * 1000
    for (const [name, { since }] of changes) {
      if (since > oldest && changes.size < MOST_REMEMBERED) return
      changes.delete(name)
    }
  }

  server.addHook('onRequest', async (_request, reply) => {
    reply.header(MEMORY_HEADER, REMEMBERED_FOR)
  })

  server.addHook('preValidation', async (request, reply) => {
    if (!request.headers['idempotency-key']) return undefined
    forgetOld()
    const name = nameOf(request, userOf(request))
    for (let known = changes.get(name); known; known = changes.get(name)) {
      const answer = await known.answer
      if (answer) return reply.status(answer.status).type(answer.type).send(answer.payload)
    }
    const change = openChange(name)
    changes.set(name, change)
    underWay.set(request, change)
    return undefined
  })

  server.addHook('onSend', async (request, reply, payload) => {
    const own = underWay.get(request)
    if (!own) return
    const isKept = isFinal(reply.statusCode)
    if (!isKept) changes.delete(own.name)
    const type = String(reply.getHeader('content-type') ?? 'application/json')
    own.settle(isKept ? { status: reply.statusCode, type, payload } : undefined)
  })
}
