/*
 * Requests for videos of all clip types: a list with the shared video search parameters, or one
 * video by its slug.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE, VIDEO_SEARCH } from './parameters'

export class VideoApi extends defineApi(API_PATH, {
  videosGet: ['/videos', VIDEO_SEARCH, content.PageableCollectionFromJSON],
  videosSlugGet: ['/videos/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Video = apiFactory(VideoApi)
