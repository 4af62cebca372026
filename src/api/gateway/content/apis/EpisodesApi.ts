/*
 * Requests for episodes. The list names limit, offset and sort one by one, since a query follows
 * the order of its row; a slug gets one episode.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class EpisodesApi extends defineApi(API_PATH, {
  videosEpisodesGet: [
    '/videos/episodes',
    'limit offset mcpobjectid seriesSeason seriesTitle sort tag',
    content.PageableCollectionFromJSON,
  ],
  videosEpisodesSlugGet: ['/videos/episodes/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Episodes = apiFactory(EpisodesApi)
