import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'

export class StoriesVerticalVideoApi extends defineApi(API_PATH, content, {
  '/videos/stories': `videosStoriesGet: author availableTo mcpobjectid publishTimestampEnd publishTimestampStart
    publishedTo seriesTitle -> PageableCollection`,
}) {}

export const StoriesVerticalVideo = apiFactory(StoriesVerticalVideoApi)
