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
    '/games/events/game/{gameId}':
      'gamesEventsGameGameIdGet: gameId from:time until:time limit pageToken -> Events',
    '/games/events': 'gamesEventsGet: from:time until:time limit pageToken -> Events',
    '/games/externalId/{source}/{id}':
      'gamesExternalIdSourceIdGet: source=elias|vext|pavix|gamedetail|slug id withExternalIds -> Game',
    '/games/{gameId}': 'gamesGameIdGet: gameId withExternalIds -> Game',
    '/games/season/{season}/category/{category}': `gamesSeasonSeasonCategoryCategoryGet:
      season category=OTHER|MNF|SNF|TNF ${PAGE}`,
    '/games/season/{season}': `gamesSeasonSeasonGet: season ${PAGE}`,
    '/games/season/{season}/seasonType/{seasonType}': `gamesSeasonSeasonSeasonTypeSeasonTypeGet:
      season seasonType=${SEASON_TYPE_ASKED} ${PAGE}`,
    '/games/season/{season}/seasonType/{seasonType}/week/{week}': `gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet:
      season seasonType=${SEASON_TYPE_ASKED} week ${PAGE}`,
    '/games/season/{season}/team/{teamId}': `gamesSeasonSeasonTeamTeamIdGet: season teamId ${PAGE}`,
    '/games/timerange': `gamesTimerangeGet: from*:time until*:time ${PAGE}`,
  },
) {}

export const GamesV2 = apiFactory(GamesApi)
