/*
 * Request for the list of replays, which takes a limit but no offset. VideosReplaysGetClipTypeEnum
 * has the known clip types.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { SEASON } from './parameters'

export class ReplaysApi extends defineApi(API_PATH, {
  videosReplaysGet: [
    '/videos/replays',
    `awayteamid clipType gameId hometeamid limit mcpobjectid ${SEASON} week`,
    content.PageableCollectionFromJSON,
  ],
}) {}

export const Replay = apiFactory(ReplaysApi)
