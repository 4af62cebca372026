import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

/** One endpoint. What `answer` returns is sent as JSON, unless it sends a reply of its own. */
export type Route<Call> = readonly [method: Method, path: string, answer: (call: Call) => unknown]

export const serveRoutes = <Call>(
  server: FastifyInstance,
  routes: readonly Route<Call>[],
  toCall: (request: FastifyRequest, reply: FastifyReply) => Call,
) => {
  for (const [method, url, answer] of routes) {
    server.route({
      method,
      url,
      handler: async (request, reply) => answer(toCall(request, reply)),
    })
  }
}
