/*
 * Serves the page that plays the part of a television, along with its style sheet, script and ad
 * film. The markup and styles are read from disk for each request, the script comes from
 * `buildScript`, and the film goes through `sendFile` with the request's range.
 */
import { readFile } from 'node:fs/promises'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { buildScript } from '../http/pageScript'
import type { Route } from '../http/routes'
import { projectFile } from '../projectFile'
import { AD_FILM, readFilm } from '../videos/films'
import { sendFile } from '../videos/videoRoutes'

interface PageCall {
  readonly request: FastifyRequest
  readonly reply: FastifyReply
}

/**
 * `Receiver.ts` spells out the ad's address under this path, so change both together.
 */
const PAGE = '/league-site/television'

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
    ({ reply }) =>
      reply.type('text/javascript').send(buildScript('server/casting/page/television.ts')),
  ],
  [
    'GET',
    `${PAGE}/ad.webm`,
    ({ reply, request }) => sendFile(readFilm(`${AD_FILM}.webm`), request.headers.range, reply),
  ],
]
