import type { FastifyRequest } from 'fastify'
import * as contentApis from '@/qor-api/generated/content/apis'
import { content } from '@/qor-api/generated/content/models'
import * as liveApis from '@/qor-api/generated/live/apis'
import { live } from '@/qor-api/generated/live/models'
import { type Fields, fieldsOf } from '../http/fields'
import type { Route } from '../http/routes'
import { LAST_WEEK } from '../season/calendar'
import type { Season } from '../season/types'
import { ARTICLES, ARTICLES_PATH, type Article } from './articles'
import { found } from './found'
import { operationRoutes, type Replies } from './operations'
import { type Film, filmItem, filmsOf, storiesOf } from './videos'

interface ContentCall {
  readonly fields: Fields
  readonly origin: string
  readonly season: Season
}

const HOUR = 3_600_000
const MOST_ITEMS = 100

/** The app's lists of articles; any other list is empty. */
const LANGUAGE_OF_LIST = new Map([
  ['vuzazad-app-home', 'en'],
  ['vuzazad-app', 'en'],
  ['vuzazad-vuzazad-app-spanish', 'es'],
])

const articleItem = ({ origin, season }: ContentCall, { slug, title, byline, age }: Article) => ({
  id: slug,
  type: 'article',
  title,
  slug,
  author: byline,
  publishDate: new Date(season.now() - age * HOUR).toISOString(),
  vuzazadLink: `${origin}${ARTICLES_PATH}/${slug}`,
  webLink: `${origin}${ARTICLES_PATH}/${slug}`,
  thumbnail: { thumbnailUrl: `${origin}/pictures/stories/${slug}.png` },
  tags: [],
})

const pageOf = <Thing>(
  call: ContentCall,
  things: readonly Thing[],
  toItem: (call: ContentCall, thing: Thing) => object,
) => {
  const offset = call.fields.integer('offset', 0, [0, Infinity])
  const end = offset + call.fields.integer('limit', MOST_ITEMS, [1, MOST_ITEMS])
  return {
    items: things.slice(offset, end).map((thing) => toItem(call, thing)),
    pagination: end < things.length ? { token: String(end) } : {},
  }
}

const mixedList = (call: ContentCall) => {
  const wanted = LANGUAGE_OF_LIST.get(call.fields.text('slug'))
  return pageOf(
    call,
    ARTICLES.filter(({ language }) => language === wanted),
    articleItem,
  )
}

const article = (call: ContentCall) => {
  const wanted = call.fields.text('slug')
  return articleItem(call, found(ARTICLES.filter(({ slug }) => slug === wanted)))
}

const HIGHLIGHT = { slug: 'highlights-vc', title: 'Highlights' }
const STORY = { slug: 'longest-touchdowns-vc', title: 'Longest Touchdowns' }

const asItem =
  (category: typeof HIGHLIGHT) =>
  ({ origin, season }: ContentCall, film: Film) =>
    filmItem(season, origin, film, category)

/** The touchdowns of a week, or of one of its players. */
const highlights = (call: ContentCall) => {
  const { fields, season } = call
  const isThisSeason = (fields.maybe('season') ?? season.year) === season.year
  const week = fields.integer('week', season.currentWeek(), [0, LAST_WEEK])
  const films = isThisSeason ? filmsOf(season, season.gamesOfWeek(week)) : []
  const personId = fields.maybe('personId')?.toLowerCase()
  const wanted = films.filter(
    ({ players }) =>
      !personId || players.some(({ qorGlobalEntityId }) => qorGlobalEntityId === personId),
  )
  return pageOf(call, wanted, asItem(HIGHLIGHT))
}

const CONTENT_REPLIES: Replies<typeof contentApis, ContentCall> = {
  '/articles': (call) => pageOf(call, ARTICLES, articleItem),
  '/articles/{slug}': article,
  '/mixed/{slug}': mixedList,
  '/videos': highlights,
  '/videos/stories': (call) => pageOf(call, storiesOf(call.season), asItem(STORY)),
}

export const CONTENT_ROUTES: readonly Route<ContentCall>[] = [
  ...operationRoutes({ apis: contentApis, codecs: content }, CONTENT_REPLIES),
  // No camera has been set up yet.
  ...operationRoutes({ apis: liveApis, codecs: live }, {}),
]

export const toContentCall =
  (season: Season) =>
  (request: FastifyRequest): ContentCall => ({
    fields: fieldsOf(request),
    origin: `${request.protocol}://${request.host}`,
    season,
  })
