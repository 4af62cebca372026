/*
 * Offers GET calls for promos: a list that can be narrowed by tag and tagParam, and a single promo
 * whose slug fills the placeholder in the path.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { PAGE } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class PromoApi extends defineApi(API_PATH, {
  promosGet: ['/promos', `tag tagParam ${PAGE}`, content.PageableCollectionFromJSON],
  promosSlugGet: ['/promos/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Promo = apiFactory(PromoApi)
