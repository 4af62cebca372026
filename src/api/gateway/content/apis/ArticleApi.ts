/*
 * Requests for articles: a filtered list that comes in pages, or a single article by its slug.
 * Article makes clients with the current address and token.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class ArticleApi extends defineApi(API_PATH, {
  articlesGet: [
    '/articles',
    `category gameId personId tag teamId ${PAGE}`,
    content.PageableCollectionFromJSON,
  ],
  articlesSlugGet: ['/articles/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Article = apiFactory(ArticleApi)
