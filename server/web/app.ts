import { existsSync } from 'node:fs'
import path from 'node:path'
import files from '@fastify/static'
import websocket, { type WebsocketHandler } from '@fastify/websocket'
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { CASTING_LINE } from '@/platform/services/casting/messages'
import { RequestError } from '../http/RequestError'
import { fromOwnPages } from '../http/thisMachine'

/** These files' names contain a hash of their content, so browsers can keep them for good. */
const NAMED_BY_CONTENT = /[/\\](_expo[/\\]static|assets)[/\\]/

const BACKENDS =
  /^\/(v[123]|identity|football|live|content|fe-store|accounts|pictures|faults|static|image|feeds-rs|league-site|vuzazad-site|videos(?=\/)|play|utilities|gampad|videoauth|reggie|api|sp|saml)(\/|$)/

const isPage = ({ method, url }: FastifyRequest) => {
  const [address = '/'] = url.split('?')
  return ['GET', 'HEAD'].includes(method) && !BACKENDS.test(address) && path.extname(address) === ''
}

/** In bytes. Messages of drafts and of casting are shorter. */
const LONGEST_MESSAGE = 16 * 1024

/**
 * Serves the browser build. An address that no backend answers opens the app on the right screen.
 * The draft server has no path of its own: its web sockets connect to "/".
 */
export const serveApp = async (
  server: FastifyInstance,
  root: string,
  lines: Readonly<Record<'casting' | 'draft', WebsocketHandler>>,
) => {
  const isBuilt = existsSync(path.join(root, 'index.html'))
  if (isBuilt) {
    await server.register(files, {
      root,
      cacheControl: false,
      // The build contains compressed copies of its text files.
      preCompressed: true,
      setHeaders: (reply, file) => {
        const isForEver = NAMED_BY_CONTENT.test(file)
        reply.setHeader(
          'Cache-Control',
          isForEver ? 'public, max-age=31536000, immutable' : 'no-cache',
        )
        // Keeps shared caches from sending a compressed copy to clients that can't read it.
        reply.setHeader('Vary', 'Accept-Encoding')
      },
    })
  }
  const sendApp = (reply: FastifyReply) => {
    if (isBuilt) return reply.sendFile('index.html')
    throw new RequestError(404, 'notBuilt', 'The app is not built for the browser yet: npm start.')
  }
  // Registered after the file routes, which would otherwise accept web sockets and close them.
  await server.register(websocket, {
    options: { maxPayload: LONGEST_MESSAGE },
    preClose: (done) => {
      for (const client of server.websocketServer.clients) client.terminate()
      done()
    },
  })
  server.route({
    method: 'GET',
    url: '/',
    handler: async (_, reply) => sendApp(reply),
    wsHandler: lines.draft,
  })
  server.route({
    method: 'GET',
    url: CASTING_LINE,
    // Another site's page could pretend to be a television and receive a user's video.
    onRequest: async (request) => {
      fromOwnPages(request)
    },
    handler: async () => {
      throw new RequestError(426, 'noSocket', 'Televisions speak over a web socket.')
    },
    wsHandler: lines.casting,
  })
  server.setNotFoundHandler(async (request, reply) => {
    if (isPage(request)) return sendApp(reply)
    const [address = ''] = request.url.split('?')
    throw new RequestError(404, 'unknownRoute', `Nothing answers to ${request.method} ${address}.`)
  })
}
