/*
 * Answers an app's requests for ads: banners as PNG pictures, video ads as XML, and the films that
 * the XML points to. For a film with several breaks, the `xml_vmap1` reply lists addresses that
 * lead back to the same route with `xml_vast3`, and that reply names the files under `/ads/films`.
 * The only state here is the banners' turn.
 */
import type { FastifyReply, FastifyRequest } from 'fastify'
import { found } from '../gateway/found'
import { createFields, type Fields, fieldsOf, originOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { readFilm } from '../videos/films'
import { sendFile } from '../videos/videoRoutes'
import { houseBanner } from './houseBanners'
import { AD_FILES, writeVast } from './vast'
import { writeVmap } from './vmap'

interface AdCall {
  readonly fields: Fields
  readonly reply: FastifyReply
  readonly request: FastifyRequest
}

export const toAdCall = (request: FastifyRequest, reply: FastifyReply): AdCall => ({
  fields: fieldsOf(request),
  reply,
  request,
})

/** Named banner sizes, in points. */
const NAMED_SIZES: Readonly<Record<string, string>> = {
  BANNER: '320x50',
  LEADERBOARD: '728x90',
  MEDIUM_RECTANGLE: '300x250',
}

/**
 * Turns a named or written size into numbers: `BANNER` becomes 320x50, then a width of 320 and a
 * height of 50. With two pixels per point, the limit of 1000 keeps a banner's canvas within 2000
 * by 2000 pixels.
 */
const sizeOf = (name: string) => {
  const [, width, height] = /^(\d+)x(\d+)$/.exec(NAMED_SIZES[name] ?? name) ?? []
  const sides = createFields({ width, height })
  return {
    width: sides.integer('width', 0, [1, 1000]),
    height: sides.integer('height', 0, [1, 1000]),
  }
}

/** The request's `output` → the function that writes the reply. */
const ANSWERS = new Map([
  ['xml_vast3', writeVast],
  ['xml_vmap1', writeVmap],
])

const answerVideo = ({ fields, reply, request }: AdCall) => {
  const write = found([ANSWERS.get(fields.text('output'))])
  // `request.url` has only the path and query. The writers need the origin as well, because the
  // links in their replies are absolute.
  return reply
    .type('text/xml')
    .header('Cache-Control', 'no-store')
    .send(write(new URL(request.url, originOf(request))))
}

const sendAdFilm = ({ fields, reply, request }: AdCall) => {
  // The name comes from `AD_FILES` and not from the request, so this route reads no other films.
  const name = found(AD_FILES.filter((one) => `${one}.webm` === fields.text('file')))
  return sendFile(readFilm(`${name}.webm`), request.headers.range, reply)
}

/** The ad service: banners and video ads, all of them the league's own. */
export const createAdRoutes = (): readonly Route<AdCall>[] => {
  let turn = 0
  return [
    [
      'GET',
      '/ads/banner',
      ({ fields, reply }) => {
        if (!fields.text('unit').startsWith('/')) {
          throw new RequestError(400, 'unit', 'An ad unit starts with "/".', 'unit')
        }
        // The size is read before the turn moves on, so a refused size uses up no banner.
        const { width, height } = sizeOf(fields.text('size'))
        turn += 1
        return reply
          .type('image/png')
          .header('Cache-Control', 'no-store')
          .send(houseBanner(turn, width, height))
      },
    ],
    ['GET', '/gampad/ads', answerVideo],
    ['GET', '/ads/films/:file', sendAdFilm],
  ]
}
