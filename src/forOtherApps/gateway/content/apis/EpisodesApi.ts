/*
 * Offers GET calls for video episodes: a list decoded as a pageable collection, and one episode by
 * slug. The list spells out its own limit and offset, while the slug call takes the common PAGE
 * parameters.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { PAGE } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class EpisodesApi extends defineApi(API_PATH, {
  videosEpisodesGet: [
    '/videos/episodes',
    'limit offset mcpobjectid seriesSeason seriesTitle sort tag',
    content.PageableCollectionFromJSON,
  ],
  videosEpisodesSlugGet: ['/videos/episodes/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Episodes = apiFactory(EpisodesApi)
