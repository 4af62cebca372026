import type { FastifyInstance, InjectOptions } from 'fastify'

/** How the network treats one request. */
export interface Passage {
  /** The reply arrives when this resolves. The server gets the request at once. */
  readonly arrival?: Promise<unknown> | undefined
  readonly fault?:
    | 'lost on the way'
    | 'refused'
    | 'reply lost'
    | 'reply broken'
    | 'answered by a gateway'
    | undefined
}

interface Sent {
  readonly method: string
  readonly path: string
  /** The id of the change that the request makes; null for all other requests. */
  readonly changeId: string | null
  /** The server's status code; null before the answer, or if the server never gets the request. */
  status: number | null
}

type Way = (sent: Sent) => Passage

const METHODS = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] as const

const methodOf = (name = 'GET') => METHODS.find((method) => method === name) ?? 'GET'

const OUT_OF_ORDER = { errors: [{ id: 'outOfOrder', message: 'Try again later.' }] }

const aborted = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('The app has given up waiting')))
  })

const toInject = async (request: Request): Promise<InjectOptions> => {
  const { pathname, search } = new URL(request.url)
  return {
    method: methodOf(request.method),
    url: `${pathname}${search}`,
    headers: Object.fromEntries(request.headers),
    payload: Buffer.from(await request.arrayBuffer()),
  }
}

const nextTurn = () => new Promise((resolve) => setImmediate(resolve))

/**
 * Replaces the network: sends the app's requests to the local league in order. `travel` sets delays
 * and faults.
 */
export const connect = (server: FastifyInstance) => {
  const log: Sent[] = []
  let way: Way = () => ({})
  let underWay = 0
  let last: Promise<unknown> = Promise.resolve()

  const deliver = async (request: InjectOptions | Promise<InjectOptions>) => {
    underWay += 1
    const answer = last.then(async () => server.inject(await request))
    last = answer
    const reply = await answer
    underWay -= 1
    return reply
  }

  const send = async (address: unknown, init: RequestInit = {}): Promise<Response> => {
    const request = new Request(String(address), init)
    const changeId = request.headers.get('Idempotency-Key')
    const method = methodOf(request.method)
    const { pathname: path } = new URL(request.url)
    const sent: Sent = { changeId, method, path, status: null }
    log.push(sent)
    const { arrival, fault } = way(sent)
    const isDelivered = fault !== 'lost on the way' && fault !== 'refused'
    const answer = isDelivered ? deliver(toInject(request)) : null
    answer?.then(({ statusCode }) => {
      sent.status = statusCode
    })
    await Promise.race([arrival, aborted(init.signal)])
    const reply = await answer
    if (fault === 'refused') return new Response(JSON.stringify(OUT_OF_ORDER), { status: 503 })
    if (fault === 'answered by a gateway') return new Response('Bad gateway', { status: 502 })
    if (!reply || fault === 'reply lost') throw new TypeError('The connection broke off')
    const { body, statusCode: status } = reply
    const content = fault === 'reply broken' ? body.slice(0, body.length / 2) : body
    const replyHeaders = Object.entries(reply.headers).map(([name, value]) => [name, String(value)])
    // `Response` rejects even an empty string for statuses without content.
    return new Response(content || null, { status, headers: Object.fromEntries(replyHeaders) })
  }

  return {
    log,
    /** Sends a request without delays and faults. */
    deliver,
    send,
    /** Sets the delays and faults of all further requests. */
    travel: (next: Way) => {
      way = next
    },
    /** Resolves when the app has processed all replies that aren't delayed. */
    quiet: async () => {
      for (let calm = 0; calm < 3; calm = underWay > 0 ? 0 : calm + 1) await nextTurn()
    },
  }
}
