/*
 * Offers two GET calls for articles: a filtered list, decoded as a pageable collection, and a
 * single article found by the slug in its path, decoded as one content record.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { PAGE } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class ArticleApi extends defineApi(API_PATH, {
  articlesGet: [
    '/articles',
    `category gameId personId tag teamId ${PAGE}`,
    content.PageableCollectionFromJSON,
  ],
  articlesSlugGet: ['/articles/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Article = apiFactory(ArticleApi)
