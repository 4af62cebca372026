/*
 * Offers one GET call for game replays, with the same filters as the coaches' videos except
 * camerasource and playId, and an answer decoded as a pageable collection.
 */
import { API_PATH } from '@/api/gateway/content/apiPath'
import { SEASON } from '@/api/gateway/content/apis/parameters'
import { content } from '@/api/gateway/content/models'
import { defineApi } from '@/api/gateway/defineApi'
import { apiFactory } from '@/api/gateway/runtime'

export class ReplaysApi extends defineApi(API_PATH, {
  videosReplaysGet: [
    '/videos/replays',
    `awayteamid clipType gameId hometeamid limit mcpobjectid ${SEASON} week`,
    content.PageableCollectionFromJSON,
  ],
}) {}

export const Replay = apiFactory(ReplaysApi)
