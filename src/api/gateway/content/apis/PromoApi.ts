import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class PromoApi extends defineApi(API_PATH, content, {
  '/promos': `promosGet: tag tagParam ${PAGE} -> PageableCollection`,
  '/promos/{slug}': `promosSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Promo = apiFactory(PromoApi)
