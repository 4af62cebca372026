/*
 * Serves a viewer's stream with ads and takes in the player's reports of what is on air.
 * `serveRoutes` gets a function that looks up the session by `anvsid`, so a handler receives it
 * together with the request and reply. A player reads the access answer first, which leads it to
 * the break list and the main playlist, and from there to one playlist for each quality or caption
 * language. Reports go the other way: they are unpacked here and stored in `sessions`, where
 * `/server/session` reads them back.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify'
import { isRecord } from '@/util/values'
import { fieldsOf, originOf, readJson } from '../../http/fields'
import { RequestError } from '../../http/RequestError'
import { type Route, serveRoutes } from '../../http/routes'
import type { Season } from '../../season/types'
import { writeChoices } from '../streams/playlists'
import type { AdSession, AdSessions } from './adSessions'
import { writeBreaks, writeStitched } from './stitchedStream'

interface SessionCall {
  readonly reply: FastifyReply
  readonly request: FastifyRequest
  readonly session: AdSession
}

/** Where the player finds the addresses of the session's stream and ad breaks. */
export const accessAddress = (origin: string, { id }: AdSession): string =>
  `${origin}/videos/sessions/${id}/access.json`

const describe = ({ request, session: { id } }: SessionCall) => {
  const folder = `${originOf(request)}/videos/sessions/${id}`
  return {
    interstitials: `${folder}/breaks.xml`,
    master_m3u8: `${folder}/main.m3u8`,
    session_id: id,
  }
}

/** Video players report what is on air as percent-encoded text, although they call it JSON. */
const readReport = (body: unknown) => {
  // Only a string can hold a report, because the body parser set in `serveSessions` leaves JSON
  // bodies as text. A report such as `{"other":1}` is valid JSON but has no `dfp` record, so it
  // also ends in the error below.
  const report = typeof body === 'string' ? readJson(decode(body)) : undefined
  if (isRecord(report) && isRecord(report.dfp)) return report.dfp
  throw new RequestError(400, 'dfp', 'The report doesn’t say what is on air.', 'dfp')
}

const decode = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    // `decodeURIComponent` throws on a broken escape, such as a lone `%`.
    return ''
  }
}

const createRoutes = (season: Season, sessions: AdSessions): readonly Route<SessionCall>[] => {
  const sendPlaylist = ({ reply, request, session }: SessionCall) => {
    const name = fieldsOf(request)
      .text('name')
      .replace(/\.m3u8$/, '')
    return reply
      .type('application/vnd.apple.mpegurl')
      .header('Cache-Control', 'no-cache')
      .send(name === 'main' ? writeChoices() : writeStitched(session, season, name))
  }
  return [
    ['GET', '/videos/sessions/:anvsid/access.json', describe],
    [
      'GET',
      '/videos/sessions/:anvsid/breaks.xml',
      ({ reply, session }) => reply.type('text/xml').send(writeBreaks(session, season)),
    ],
    ['GET', '/videos/sessions/:anvsid/:name', sendPlaylist],
    ['GET', '/server/session', ({ session }) => session.onAir ?? {}],
    [
      'POST',
      '/server/session/update',
      ({ request, session }) => {
        sessions.tell(session.id, readReport(request.body))
        return {}
      },
    ],
  ]
}

/** Streams with ads, and the reports of their players. */
export const serveSessions = async (
  server: FastifyInstance,
  { season, sessions }: { readonly season: Season; readonly sessions: AdSessions },
) => {
  // Fastify's own JSON parser would refuse percent-encoded text before a route could see it. From
  // here on, JSON bodies reach the handlers of this `server` as plain strings.
  server.removeContentTypeParser('application/json')
  server.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_: FastifyRequest, body: string) => body,
  )
  serveRoutes(server, createRoutes(season, sessions), (request, reply) => ({
    reply,
    request,
    session: sessions.find(fieldsOf(request).text('anvsid')),
  }))
}
