/*
 * Offers GET calls for series: a list filtered by tag, decoded as a pageable collection, and one
 * series by slug, decoded as a single content record.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { PAGE } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class SeriesApi extends defineApi(API_PATH, {
  seriesGet: ['/series', `tag ${PAGE}`, content.PageableCollectionFromJSON],
  seriesSlugGet: ['/series/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Series = apiFactory(SeriesApi)
