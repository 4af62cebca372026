/*
 * Offers GET calls for video channels in the same shape as those for series: a list filtered by
 * tag, and one channel whose slug is put into the path.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { PAGE } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class VideoChannelApi extends defineApi(API_PATH, {
  videochannelsGet: ['/videochannels', `tag ${PAGE}`, content.PageableCollectionFromJSON],
  videochannelsSlugGet: ['/videochannels/{slug}', `slug ${PAGE}`, content.ContentFromJSON],
}) {}

export const VideoChannel = apiFactory(VideoChannelApi)
