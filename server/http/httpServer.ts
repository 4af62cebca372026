import { constants } from 'node:zlib'
import compress from '@fastify/compress'
import cors from '@fastify/cors'
import fastify from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { GEO_HEADERS } from '../bootstrap/bootstrapRoutes'
import { readForms } from './forms'
import { sendFailure } from './problems'
import { MEMORY_HEADER } from './rememberedFor'

const withoutStaging = (url = '/') =>
  url.startsWith(`${LOCAL_LEAGUE.stagingPath}/`) ? url.slice(LOCAL_LEAGUE.stagingPath.length) : url

/** A server without routes, which pages of any site can use. */
export const createHttpServer = async (logLevel: string) => {
  const server = fastify({
    rewriteUrl: ({ url }) => withoutStaging(url),
    // Handles addresses that can't be decoded, such as "/%zz".
    frameworkErrors: sendFailure,
    routerOptions: { ignoreTrailingSlash: true },
    logger: {
      level: logLevel,
      // Paths are logged without their query, which can hold a league's password or an account's
      // signature.
      serializers: { req: ({ method, url }) => ({ method, path: url.split('?')[0] }) },
    },
  })
  await server.register(cors, {
    origin: '*',
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposedHeaders: [...GEO_HEADERS, MEMORY_HEADER],
    maxAge: 600,
  })
  await server.register(compress, {
    // Compresses quickly rather than well, since most clients are on the same machine.
    brotliOptions: { params: { [constants.BROTLI_PARAM_QUALITY]: 1 } },
    globalDecompression: false,
  })
  readForms(server)
  // A refused web socket request would otherwise stay open and keep the server from closing.
  server.addHook('onResponse', async ({ raw }) => {
    if (raw.headers.upgrade) raw.socket.destroy()
  })
  server.setErrorHandler(sendFailure)
  return server
}
