import type { FastifyRequest } from 'fastify'
import * as contentApis from '@/qor-api/generated/content/apis'
import { content } from '@/qor-api/generated/content/models'
import * as liveApis from '@/qor-api/generated/live/apis'
import { live } from '@/qor-api/generated/live/models'
import { type Fields, fieldsOf } from '../http/fields'
import type { Route } from '../http/routes'
import { ARTICLES, ARTICLES_PATH, type Article } from './articles'
import { found } from './found'
import { operationRoutes, type Replies } from './operations'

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

const pageOf = (call: ContentCall, articles: readonly Article[]) => {
  const offset = call.fields.integer('offset', 0, [0, Infinity])
  const end = offset + call.fields.integer('limit', MOST_ITEMS, [1, MOST_ITEMS])
  return {
    items: articles.slice(offset, end).map((article) => articleItem(call, article)),
    pagination: end < articles.length ? { token: String(end) } : {},
  }
}

const mixedList = (call: ContentCall) => {
  const wanted = LANGUAGE_OF_LIST.get(call.fields.text('slug'))
  return pageOf(
    call,
    ARTICLES.filter(({ language }) => language === wanted),
  )
}

const article = (call: ContentCall) => {
  const wanted = call.fields.text('slug')
  return articleItem(call, found(ARTICLES.filter(({ slug }) => slug === wanted)))
}

const CONTENT_REPLIES: Replies<typeof contentApis, ContentCall> = {
  '/articles': (call) => pageOf(call, ARTICLES),
  '/articles/{slug}': article,
  '/mixed/{slug}': mixedList,
}

export const CONTENT_ROUTES: readonly Route<ContentCall>[] = [
  ...operationRoutes({ apis: contentApis, codecs: content }, CONTENT_REPLIES),
  // No camera has been set up yet.
  ...operationRoutes({ apis: liveApis, codecs: live }, {}),
]

export const toContentCall =
  (clock: () => number) =>
  (request: FastifyRequest): ContentCall => ({
    fields: fieldsOf(request),
    origin: `${request.protocol}://${request.host}`,
    now: clock(),
  })
