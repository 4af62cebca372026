import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class MixedApi extends defineApi(API_PATH, content, {
  '/mixed': `mixedGet: ${PAGE} -> PageableCollection`,
  '/mixed/{slug}': `mixedSlugGet: slug ${PAGE} -> PageableCollection`,
}) {}

export const Mixed = apiFactory(MixedApi)
