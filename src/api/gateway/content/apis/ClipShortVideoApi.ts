import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { PAGE, VIDEO_SEARCH } from './parameters'

export class ClipShortVideoApi extends defineApi(API_PATH, content, {
  '/videos/clips': `videosClipsGet: ${VIDEO_SEARCH} -> PageableCollection`,
  '/videos/clips/{slug}': `videosClipsSlugGet: slug ${PAGE} -> Content`,
}) {}

export const Clip = apiFactory(ClipShortVideoApi)
