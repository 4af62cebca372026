/*
 * Requests for video clips: a list that takes the shared video search parameters, or one clip by
 * its slug, decoded as a single content record.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE, VIDEO_SEARCH } from './parameters'

export class ClipShortVideoApi extends defineApi(API_PATH, {
  videosClipsGet: ['/videos/clips', VIDEO_SEARCH, content.PageableCollectionFromJSON],
  videosClipsSlugGet: ['/videos/clips/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const Clip = apiFactory(ClipShortVideoApi)
