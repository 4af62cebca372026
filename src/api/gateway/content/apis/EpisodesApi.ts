import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class EpisodesApi extends defineApi(API_PATH, content, {
  '/videos/episodes':
    'videosEpisodesGet: limit offset mcpobjectid seriesSeason seriesTitle sort tag -> PageableCollection',
  '/videos/episodes/{slug}': `videosEpisodesSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Episodes = apiFactory(EpisodesApi)
