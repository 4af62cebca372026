/*
 * Request for the list of vertical story videos. It takes no limit, offset or sort; known values
 * of availableTo and publishedTo are in codeTables.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'

export class StoriesVerticalVideoApi extends defineApi(API_PATH, {
  videosStoriesGet: [
    '/videos/stories',
    'author availableTo mcpobjectid publishTimestampEnd publishTimestampStart publishedTo seriesTitle',
    content.PageableCollectionFromJSON,
  ],
}) {}

export const StoriesVerticalVideo = apiFactory(StoriesVerticalVideoApi)
