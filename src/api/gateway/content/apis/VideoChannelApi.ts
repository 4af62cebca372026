/*
 * Requests for video channels: a list in pages that can be narrowed by tag, or one channel by its
 * slug, decoded as a content record.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class VideoChannelApi extends defineApi(API_PATH, {
  videochannelsGet: ['/videochannels', `tag ${PAGE}`, content.PageableCollectionFromJSON],
  videochannelsSlugGet: ['/videochannels/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const VideoChannel = apiFactory(VideoChannelApi)
