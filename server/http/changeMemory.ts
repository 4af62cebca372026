import type { FastifyInstance, FastifyRequest } from 'fastify'

/** In seconds. */
const REMEMBERED_FOR = 600

/** The header that tells apps how long a change is remembered. */
export const MEMORY_HEADER = 'Remembers-Changes'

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

/**
 * Whether a repeated request gets the same answer. After a server fault, with an old token, or if the
 * first request broke off, the change can still work.
 */
const isFinal = ({ raw }: FastifyRequest, status: number) =>
  status < 500 && status !== 401 && raw.complete !== false

/**
 * Makes each change take effect once. Apps name a change in the `Idempotency-Key` header, and send it
 * again if they get no answer. The second request waits for the first one, and gets its answer.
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
      if (since > oldest) return
      changes.delete(name)
    }
  }

  server.addHook('onRequest', async (request, reply) => {
    reply.header(MEMORY_HEADER, REMEMBERED_FOR)
    const id = request.headers['idempotency-key']
    if (!id) return undefined
    forgetOld()
    const name = [id, userOf(request), request.method, request.url].join(' ')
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
    const isKept = isFinal(request, reply.statusCode)
    if (!isKept) changes.delete(own.name)
    const type = String(reply.getHeader('content-type') ?? 'application/json')
    own.settle(isKept ? { status: reply.statusCode, type, payload } : undefined)
  })
}
