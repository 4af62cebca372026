/*
 * Requests for mixed content. Unlike in the other content APIs, a slug gets a list here too, not a
 * single record.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class MixedApi extends defineApi(API_PATH, {
  mixedGet: ['/mixed', PAGE, content.PageableCollectionFromJSON],
  mixedSlugGet: ['/mixed/{slug}', `slug ${PAGE}`, content.PageableCollectionFromJSON],
}) {}

export const Mixed = apiFactory(MixedApi)
