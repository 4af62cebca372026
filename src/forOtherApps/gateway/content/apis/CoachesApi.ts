/*
 * Offers one GET call for coaches' videos, filtered by game, teams, play, week and camera, where
 * the camera source is one of three listed values and the answer is a pageable collection.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { SEASON } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class CoachesApi extends defineApi(API_PATH, {
  videosCoachesGet: [
    '/videos/coaches',
    `awayteamid camerasource=Sideline|Endzone|Broadcast clipType gameId hometeamid limit mcpobjectid playId ${SEASON} week`,
    content.PageableCollectionFromJSON,
  ],
}) {}

export const Coaches = apiFactory(CoachesApi)
