import { readFile } from 'node:fs/promises'
import type { FastifyReply, FastifyRequest } from 'fastify'
import type { Route } from '../http/routes'
import { projectFile } from '../projectFile'
import { remember } from '../season/collections'
import { AD_FILM, readFilm } from '../videos/films'
import { sendFile } from '../videos/videoRoutes'

interface PageCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

const PAGE = '/league-site/television'

/** The page's script, which includes the app's video player for browsers. */
const buildScript = remember(async (file: string) => {
  const { build } = await import('esbuild')
  const { outputFiles } = await build({
    bundle: true,
    entryPoints: [projectFile(file)],
    format: 'esm',
    logLevel: 'silent',
    minify: true,
    tsconfig: projectFile('tsconfig.json'),
    write: false,
  })
  return outputFiles[0]?.text ?? ''
})

const sendPart = (type: string, file: string) => async (call: PageCall) =>
  call.reply
    .type(type)
    .header('Cache-Control', 'no-cache')
    .send(await readFile(projectFile(`server/casting/page/${file}`)))

/** A page that acts as a television: it plays what the app casts to it. */
export const CASTING_ROUTES: readonly Route<PageCall>[] = [
  ['GET', PAGE, sendPart('text/html', 'television.html')],
  ['GET', `${PAGE}/television.css`, sendPart('text/css', 'television.css')],
  [
    'GET',
    `${PAGE}/television.js`,
    async ({ reply }) =>
      reply.type('text/javascript').send(await buildScript('server/casting/page/television.ts')),
  ],
  [
    'GET',
    `${PAGE}/ad.webm`,
    ({ reply, request }) => sendFile(readFilm(`${AD_FILM}.webm`), request.headers.range, reply),
  ],
]
