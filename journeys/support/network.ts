import type { FastifyInstance, InjectOptions } from 'fastify'

/** How the network treats one request. */
export interface Passage {
  /** The reply arrives when this resolves. The server gets the request at once. */
  readonly arrival?: Promise<unknown> | undefined
  readonly fault?: 'lost on the way' | 'refused' | 'reply lost' | 'reply broken' | undefined
}

interface Sent {
  readonly method: string
  readonly path: string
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

  const deliver = async (request: InjectOptions) => {
    underWay += 1
    const answer = last.then(() => server.inject(request))
    last = answer
    const reply = await answer
    underWay -= 1
    return reply
  }

  const send = async (address: unknown, init: RequestInit = {}): Promise<Response> => {
    const { pathname: path, search } = new URL(String(address))
    const sent: Sent = { method: methodOf(init.method), path, status: null }
    log.push(sent)
    const { arrival, fault } = way(sent)
    const isDelivered = fault !== 'lost on the way' && fault !== 'refused'
    const request: InjectOptions = {
      method: methodOf(init.method),
      url: `${path}${search}`,
      headers: Object.fromEntries(new Headers(init.headers)),
      ...(typeof init.body === 'string' && { payload: init.body }),
    }
    const answer = isDelivered ? deliver(request) : null
    answer?.then(({ statusCode }) => {
      sent.status = statusCode
    })
    await Promise.race([arrival, aborted(init.signal)])
    const reply = await answer
    if (fault === 'refused') return new Response(JSON.stringify(OUT_OF_ORDER), { status: 503 })
    if (!reply || fault === 'reply lost') throw new TypeError('The connection broke off')
    const { body, headers, statusCode: status } = reply
    const content = fault === 'reply broken' ? body.slice(0, body.length / 2) : body
    // `Response` rejects even an empty string for statuses without content.
    return new Response(content || null, {
      status,
      headers: { 'Content-Type': String(headers['content-type']) },
    })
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
