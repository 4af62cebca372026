/*
 * Defines the GET operations for games and their events. `defineApi` reads the rows once, when the
 * class is created, and gives each a method for the decoded answer and a `Raw` one for the whole
 * response. Values named in the path are put there, and the other ones that are given become the
 * query.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { gameEvents } from '../models/gameEvents'
import { games } from '../models/games'
import { SEASON_TYPE_ASKED } from '../models/shared'

/**
 * Ends each row that answers with a list of games. The rows for a single game take
 * `withExternalIds` but no paging.
 */
const PAGE = 'withExternalIds limit pageToken'

/**
 * For example, `season` 2024, `teamId` "a b" and `limit` 5 in the team row give the path
 * `/games/season/2024/team/a%20b` and a query with only `limit`. `from` and `until` are dates sent
 * as ISO text, required just for the time range.
 */
export class GamesApi extends defineApi(API_PATH, {
  gamesEventsGameGameIdGet: [
    '/games/events/game/{gameId}',
    'gameId from:time until:time limit pageToken',
    gameEvents.EventsFromJSON,
  ],
  gamesEventsGet: [
    '/games/events',
    'from:time until:time limit pageToken',
    gameEvents.EventsFromJSON,
  ],
  gamesExternalIdSourceIdGet: [
    '/games/externalId/{source}/{id}',
    'source=elias|vext|pavix|gamedetail|slug id withExternalIds',
    games.GameFromJSON,
  ],
  gamesGameIdGet: ['/games/{gameId}', 'gameId withExternalIds', games.GameFromJSON],
  gamesSeasonSeasonCategoryCategoryGet: [
    '/games/season/{season}/category/{category}',
    `season category=OTHER|MNF|SNF|TNF ${PAGE}`,
    games.GamesFromJSON,
  ],
  gamesSeasonSeasonGet: ['/games/season/{season}', `season ${PAGE}`, games.GamesFromJSON],
  gamesSeasonSeasonSeasonTypeSeasonTypeGet: [
    '/games/season/{season}/seasonType/{seasonType}',
    `season seasonType=${SEASON_TYPE_ASKED} ${PAGE}`,
    games.GamesFromJSON,
  ],
  gamesSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet: [
    '/games/season/{season}/seasonType/{seasonType}/week/{week}',
    `season seasonType=${SEASON_TYPE_ASKED} week ${PAGE}`,
    games.GamesFromJSON,
  ],
  gamesSeasonSeasonTeamTeamIdGet: [
    '/games/season/{season}/team/{teamId}',
    `season teamId ${PAGE}`,
    games.GamesFromJSON,
  ],
  gamesTimerangeGet: ['/games/timerange', `from*:time until*:time ${PAGE}`, games.GamesFromJSON],
}) {}

export const GamesV2 = apiFactory(GamesApi)
