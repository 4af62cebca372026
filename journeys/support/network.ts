import type { FastifyInstance, InjectOptions } from 'fastify'

/** What becomes of one request and its reply. */
export interface Passage {
  /** The reply waits for it; the league has the request long before. */
  readonly arrival?: Promise<unknown> | undefined
  readonly fault?: 'lost on the way' | 'refused' | 'reply lost' | 'reply broken' | undefined
}

interface Sent {
  readonly method: string
  readonly path: string
  /** What the league answered; null while it hasn't, and when the request never reached it. */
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
 * Stands where the app's HTTP client meets the network: whatever it sends reaches the league's
 * server in the order in which it was sent, and `way` decides how it fares.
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
    // A reply without content may not even hold an empty text.
    return new Response(content || null, {
      status,
      headers: { 'Content-Type': String(headers['content-type']) },
    })
  }

  return {
    log,
    /** Asks the league past all weather. */
    deliver,
    send,
    /** Lets `next` decide how requests fare from now on. */
    travel: (next: Way) => {
      way = next
    },
    /** Until the league has answered everything, and the app has made of it what it can. */
    quiet: async () => {
      for (let calm = 0; calm < 3; calm = underWay > 0 ? 0 : calm + 1) await nextTurn()
    },
  }
}
