import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { gameEvents } from '../models/gameEvents'
import { games } from '../models/games'
import { SEASON_TYPE_ASKED } from '../models/shared'

const PAGE = 'withExternalIds limit pageToken -> Games'

export class GamesApi extends defineApi(
  API_PATH,
  { ...games, ...gameEvents },
  {
    '/games/events/game/{gameId}': 'gameId from:time until:time limit pageToken -> Events',
    '/games/events': 'from:time until:time limit pageToken -> Events',
    '/games/externalId/{source}/{id}':
      'source=elias|vext|pavix|gamedetail|slug id withExternalIds -> Game',
    '/games/{gameId}': 'gameId withExternalIds -> Game',
    '/games/season/{season}/category/{category}': `season category=OTHER|MNF|SNF|TNF ${PAGE}`,
    '/games/season/{season}': `season ${PAGE}`,
    '/games/season/{season}/seasonType/{seasonType}': `season seasonType=${SEASON_TYPE_ASKED}
      ${PAGE}`,
    '/games/season/{season}/seasonType/{seasonType}/week/{week}': `season
      seasonType=${SEASON_TYPE_ASKED} week ${PAGE}`,
    '/games/season/{season}/team/{teamId}': `season teamId ${PAGE}`,
    '/games/timerange': `from*:time until*:time ${PAGE}`,
  },
) {}

export const GamesV2 = apiFactory(GamesApi)
