import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class SeriesApi extends defineApi(API_PATH, content, {
  '/series': `seriesGet: tag ${PAGE} -> PageableCollection`,
  '/series/{slug}': `seriesSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Series = apiFactory(SeriesApi)
