import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { content } from '../models'
import { SEASON } from './parameters'

export class CoachesApi extends defineApi(API_PATH, content, {
  '/videos/coaches': `videosCoachesGet: awayteamid camerasource=Sideline|Endzone|Broadcast clipType gameId
    hometeamid limit mcpobjectid playId ${SEASON} week -> PageableCollection`,
}) {}

export const Coaches = apiFactory(CoachesApi)
