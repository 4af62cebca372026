/*
 * Requests for promos: a list that can be narrowed by tag and tagParam, or a single promo by its
 * slug.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class PromoApi extends defineApi(API_PATH, {
  promosGet: ['/promos', `tag tagParam ${PAGE}`, content.PageableCollectionFromJSON],
  promosSlugGet: ['/promos/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Promo = apiFactory(PromoApi)
