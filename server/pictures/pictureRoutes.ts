import { readFileSync } from 'node:fs'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { ARTICLES } from '../gateway/articles'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import type { Route } from '../http/routes'
import { CLUBS, type ClubIdentity } from '../season/clubs'
import type { Season } from '../season/types'
import { drawClub, drawLeague, drawPlayer, drawStory, drawTeam } from './drawings'
import type { Uploads } from './uploads'

interface PictureCall {
  readonly reply: FastifyReply
  /** The picture's name, without its ending. */
  readonly name: string
}

export const toPictureCall = (request: FastifyRequest, reply: FastifyReply): PictureCall => ({
  reply,
  name: fieldsOf(request)
    .text('name')
    .replace(/\.png$/, ''),
})

const noPicture = (name: string) =>
  new RequestError(404, 'unknownPicture', `There is no picture "${name}".`)

const clubCalled = (name: string): ClubIdentity => {
  const club = CLUBS.find(({ abbreviation }) => abbreviation === name)
  if (club) return club
  throw noPicture(name)
}

const itself = (name: string) => name

/** Pictures as PNG, which every device can draw; each is drawn once. */
export const createPictureRoutes = (
  season: Season,
  uploads: Uploads,
): readonly Route<PictureCall>[] => {
  const drawn = new Map<string, Buffer>()

  const route = (
    folder: string,
    draw: (subject: string) => Buffer,
    subjectOf = itself,
    path = `/pictures/${folder}/:name`,
  ): Route<PictureCall> => [
    'GET',
    path,
    ({ name, reply }) => {
      const subject = subjectOf(name)
      const key = `${folder}/${subject}`
      const picture = drawn.get(key) ?? draw(subject)
      drawn.set(key, picture)
      return reply.type('image/png').header('Cache-Control', 'public, max-age=86400').send(picture)
    },
  ]

  return [
    route('clubs', (name) => drawClub(clubCalled(name))),
    route('logos', (name) => drawClub(clubCalled(name))),
    route(
      'clubs',
      (name) => drawClub(clubCalled(name)),
      itself,
      '/static/site/img/logos/:size/:name',
    ),
    // The picture of a team that the app knows nothing of yet.
    route('teams', drawTeam, itself, '/content/public/static/img/vuzazad/avatar/:size/:name'),
    route('teams', drawTeam),
    route('leagues', drawLeague),
    route('stories', (name) => {
      const article = ARTICLES.find(({ slug }) => slug === name)
      if (!article) throw noPicture(name)
      return drawStory(article.mark)
    }),
    // The players of a club look alike from afar.
    route(
      'players',
      (abbreviation) => drawPlayer(clubCalled(abbreviation)),
      (playerId) => season.player(playerId)?.clubAbbreviation ?? playerId,
    ),
    // A player without a picture, as the image service crops him: always the same one.
    route(
      'nobody',
      () => drawPlayer(),
      () => 'default',
      '/w_200,h_200,c_fill/pictures/players/:name',
    ),
    // The league's own logo.
    route(
      'logo',
      () => readFileSync('assets/brand/emblem.png'),
      () => 'emblem',
      '/content/static/img/vuzazad/app/2.0/logos/:name',
    ),
    [
      'GET',
      '/pictures/uploads/:name',
      ({ name, reply }) => {
        const picture = uploads.find(name)
        if (!picture) throw noPicture(name)
        return reply.type(picture.type).header('Cache-Control', 'no-cache').send(picture.bytes)
      },
    ],
  ]
}
