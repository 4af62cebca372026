/*
 * Requests for series: a list in pages that can be narrowed by tag, or one series by its slug.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class SeriesApi extends defineApi(API_PATH, {
  seriesGet: ['/series', `tag ${PAGE}`, content.PageableCollectionFromJSON],
  seriesSlugGet: ['/series/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Series = apiFactory(SeriesApi)
