import type { FastifyRequest } from 'fastify'
import { type Fields, fieldsOf } from '../http/fields'
import type { Route } from '../http/routes'
import { ARTICLES, ARTICLES_PATH, type Article } from './articles'

interface ContentCall {
  readonly fields: Fields
  readonly origin: string
  readonly now: number
}

const HOUR = 3_600_000
const MOST_ITEMS = 100

/** The app's lists of articles; any other list is empty. */
const LANGUAGE_OF_LIST = new Map([
  ['vuzazad-app-home', 'en'],
  ['vuzazad-app', 'en'],
  ['vuzazad-vuzazad-app-spanish', 'es'],
])

const articleItem = ({ now, origin }: ContentCall, { slug, title, byline, age }: Article) => ({
  id: slug,
  type: 'article',
  title,
  slug,
  author: byline,
  publishDate: new Date(now - age * HOUR).toISOString(),
  vuzazadLink: `${origin}${ARTICLES_PATH}/${slug}`,
  webLink: `${origin}${ARTICLES_PATH}/${slug}`,
  thumbnail: { thumbnailUrl: `${origin}/pictures/stories/${slug}.png` },
  tags: [],
})

const mixedList = (call: ContentCall) => {
  const { fields } = call
  const wanted = LANGUAGE_OF_LIST.get(fields.text('slug'))
  const articles = ARTICLES.filter(({ language }) => language === wanted)
  const offset = fields.integer('offset', 0, [0, Infinity])
  const limit = fields.integer('limit', MOST_ITEMS, [1, MOST_ITEMS])
  const page = articles.slice(offset, offset + limit)
  return {
    items: page.map((article) => articleItem(call, article)),
    pagination: { token: offset + limit < articles.length ? String(offset + limit) : null },
  }
}

const nothing = () => ({ items: [], pagination: { token: null } })

export const CONTENT_ROUTES: readonly Route<ContentCall>[] = [
  ['GET', '/content/v1/mixed/:slug', mixedList],
  ['GET', '/content/v1/videos', nothing],
  ['GET', '/content/v1/videos/stories', nothing],
  ['GET', '/content/v1/videos/clips', nothing],
  ['GET', '/live/v1/livestreams', nothing],
]

export const toContentCall =
  (clock: () => number) =>
  (request: FastifyRequest): ContentCall => ({
    fields: fieldsOf(request),
    origin: `${request.protocol}://${request.host}`,
    now: clock(),
  })
