/*
 * Request for the list of coaches’ videos. The row names the known camera sources, while the clip
 * types, some with spaces, are in codeTables.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { SEASON } from './parameters'

export class CoachesApi extends defineApi(API_PATH, {
  videosCoachesGet: [
    '/videos/coaches',
    `awayteamid camerasource=Sideline|Endzone|Broadcast clipType gameId hometeamid limit mcpobjectid playId ${SEASON} week`,
    content.PageableCollectionFromJSON,
  ],
}) {}

export const Coaches = apiFactory(CoachesApi)
