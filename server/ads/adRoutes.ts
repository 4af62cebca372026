import type { FastifyReply, FastifyRequest } from 'fastify'
import { createFields, type Fields, fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { drawHouseBanner } from './houseBanners'

interface AdCall {
  readonly fields: Fields
  readonly reply: FastifyReply
}

export const toAdCall = (request: FastifyRequest, reply: FastifyReply): AdCall => ({
  fields: fieldsOf(request),
  reply,
})

/** The sizes that go by a name, in points. */
const NAMED_SIZES: Readonly<Record<string, string>> = {
  BANNER: '320x50',
  LEADERBOARD: '728x90',
  MEDIUM_RECTANGLE: '300x250',
}

const sizeOf = (name: string) => {
  const [, width, height] = /^(\d+)x(\d+)$/.exec(NAMED_SIZES[name] ?? name) ?? []
  const sides = createFields({ width, height })
  return {
    width: sides.integer('width', 0, [1, 1000]),
    height: sides.integer('height', 0, [1, 1000]),
  }
}

/** What the ad service answers to a video that asks for a film before it: there is none. */
const NO_FILM = '<?xml version="1.0" encoding="UTF-8"?>\n<VAST version="3.0"/>\n'

/** The ad service: whoever asks gets the league's own banners in turn. */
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
        const { width, height } = sizeOf(fields.text('size'))
        turn += 1
        return reply
          .type('image/png')
          .header('Cache-Control', 'no-store')
          .send(drawHouseBanner(turn, width, height))
      },
    ],
    ['GET', '/gampad/ads', ({ reply }) => reply.type('text/xml').send(NO_FILM)],
  ]
}
