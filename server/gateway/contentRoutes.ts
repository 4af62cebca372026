/*
 * Answers the content operations of the gateway from the season, the press and the fixed guide
 * films. `toContentCall` turns each request into a `ContentCall`, the table of replies picks a
 * function by path, and that function builds its items and usually cuts one page from them. The
 * functions keep no state between requests. Items carry addresses based on the request's origin,
 * so they are built anew for each call.
 */
import type { FastifyRequest } from 'fastify'
import { content } from '@/api/gateway/content/models'
import * as contentApis from '@/forOtherApps/gateway/content/apis'
import { type Fields, fieldsOf, originOf } from '../http/fields'
import type { Route } from '../http/routes'
import { LAST_WEEK } from '../season/calendar'
import type { Season } from '../season/types'
import { found } from './found'
import { GUIDE_FILMS, guideFilmItem } from './guideFilms'
import { articleItem, MIXED_LISTS } from './mixedLists'
import { operationRoutes, type Replies } from './operations'
import type { Press } from './press'
import { storiesOf, storyVideoItem } from './stories'
import { type Film, filmItem, filmsOf } from './videos'

interface ContentCall {
  readonly fields: Fields
  readonly origin: string
  readonly press: Press
  readonly season: Season
}

const MOST_ITEMS = 100

/**
 * The token is the offset of the next page. With 25 items and a limit of 10, the tokens are `10`
 * and `20`, and the third page has none. An offset past the end gives an empty page.
 */
const pageOf = ({ fields }: ContentCall, items: readonly object[]) => {
  const offset = fields.integer('offset', 0, [0, Infinity])
  const end = offset + fields.integer('limit', MOST_ITEMS, [1, MOST_ITEMS])
  return {
    items: items.slice(offset, end),
    pagination: end < items.length ? { token: String(end) } : {},
  }
}

const mixedList = (call: ContentCall) => {
  // An unknown slug gives an empty list instead of an error.
  const items = MIXED_LISTS.get(call.fields.text('slug'))?.(call) ?? []
  // Sorts before the page is cut, as otherwise each page would be in order only within itself. The
  // sort works in place on the array that the list's function returned.
  const newestFirst = items.sort((one, other) => (one.publishDate < other.publishDate ? 1 : -1))
  return pageOf(call, newestFirst)
}

const articles = ({ origin, press }: ContentCall) =>
  press.articles().map((one) => articleItem(origin, one))

const article = (call: ContentCall) => {
  const wanted = call.fields.text('slug')
  return found(articles(call).filter(({ slug }) => slug === wanted))
}

const HIGHLIGHT = { slug: 'highlights-vc', title: 'Highlights' }

/** Films of a week's touchdowns; with a `personId`, only those with that player. */
const highlights = (call: ContentCall) => {
  const { fields, origin, season } = call
  // Without a season the current one is meant. Another season gives an empty page, not an error.
  const isThisSeason = (fields.maybe('season') ?? season.year) === season.year
  const week = fields.integer('week', season.currentWeek(), [0, LAST_WEEK])
  const films = isThisSeason ? filmsOf(season, season.gamesOfWeek(week)) : []
  // Ids are compared in lower case, so the request may use capitals but the season's own ids must
  // not.
  const personId = fields.maybe('personId')?.toLowerCase()
  const isWanted = ({ players }: Film) =>
    !personId || players.some(({ qorGlobalEntityId }) => qorGlobalEntityId === personId)
  const items = films.filter(isWanted).map((film) => filmItem(season, origin, film, HIGHLIGHT))
  return pageOf(call, items)
}

const stories = ({ origin, season }: ContentCall) =>
  storiesOf(season).map((story) => storyVideoItem(origin, story))

const guides = (call: ContentCall) => {
  const wanted = call.fields.maybe('mcpobjectid')
  // The id is compared with the film's slug; without one, all guides are listed.
  const films = GUIDE_FILMS.filter(({ slug }) => !wanted || slug === wanted)
  return pageOf(
    call,
    films.map((film) => guideFilmItem(call.origin, film)),
  )
}

const CONTENT_REPLIES: Replies<typeof contentApis, ContentCall> = {
  '/articles': (call) => pageOf(call, articles(call)),
  '/articles/{slug}': article,
  '/mixed/{slug}': mixedList,
  '/videos': highlights,
  '/videos/clips': guides,
  '/videos/stories': (call) => pageOf(call, stories(call)),
}

export const CONTENT_ROUTES: readonly Route<ContentCall>[] = operationRoutes(
  { apis: contentApis, codecs: content },
  CONTENT_REPLIES,
)

/**
 * Season and press are bound once, while fields and origin are read from each request.
 */
export const toContentCall =
  (season: Season, press: Press) =>
  (request: FastifyRequest): ContentCall => ({
    press,
    fields: fieldsOf(request),
    origin: originOf(request),
    season,
  })
