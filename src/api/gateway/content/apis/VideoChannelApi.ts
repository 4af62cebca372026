import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE } from './parameters'

export class VideoChannelApi extends defineApi(API_PATH, content, {
  '/videochannels': `videochannelsGet: tag ${PAGE} -> PageableCollection`,
  '/videochannels/{slug}': `videochannelsSlugGet: slug ${PAGE} -> Content`,
}) {}

export const VideoChannel = apiFactory(VideoChannelApi)
