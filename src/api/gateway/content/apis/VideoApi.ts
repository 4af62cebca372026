import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE, VIDEO_SEARCH } from './parameters'

export class VideoApi extends defineApi(API_PATH, content, {
  '/videos': `videosGet: ${VIDEO_SEARCH} -> PageableCollection`,
  '/videos/{slug}': `videosSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Video = apiFactory(VideoApi)
