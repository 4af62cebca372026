/*
 * Lists the `/clubs` addresses, from depth charts and games to search and transactions. Each
 * address is a key, and its text has an operation name, the parameters and, after the arrow, the
 * name of a record. The words for the content type and the sort order are constants because the
 * search and tags rows share them.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { clubs } from '../models/clubs'

const TYPE = 'type=ARTICLE|AUDIO|CONTENTLIST|EVENT|IMAGE|PERSONLIST|PROMO|VIDEO'
/**
 * Separate from `TYPE` because other words stand between the two: `distance` in the search row and
 * `authorId` in the tags row.
 */
const ORDER =
  'orderBy=CREATED_DATE|LAST_MODIFIED|LAST_MODIFIED_DATE|LAST_PUBLISH_DATE|ORIGINAL_PUBLISH_DATE'

/**
 * Names in braces carry no star, since being in the path already makes a parameter required.
 * `teamId` is starred for `/clubs/games` and `/clubs/transactions`, whose addresses don't contain
 * it.
 */
export class ClubsApi extends defineApi(API_PATH, clubs, {
  '/clubs/depthchart/team/{teamId}': 'clubsDepthchartTeamTeamIdGet: teamId -> ClubDepthChart',
  '/clubs/games': 'clubsGamesGet: season* teamId* limit pageToken -> ClubGames',
  '/clubs/games/team/{teamId}/game/{gameId}':
    'clubsGamesTeamTeamIdGameGameIdGet: gameId teamId -> ClubGame',
  '/clubs/injuries': `clubsInjuriesGet: gameId season seasonType=PRE|REG|POST teamId week limit pageToken
    -> ClubInjuryResponse`,
  '/clubs/roster/person/{personId}': 'clubsRosterPersonPersonIdGet: personId -> ClubRosterPerson',
  '/clubs/roster/team/{teamId}':
    'clubsRosterTeamTeamIdGet: teamId personId limit pageToken -> ClubRosterResponse',
  '/clubs/search/{teamId}/autoComplete':
    'clubsSearchTeamIdAutoCompleteGet: teamId q* distance -> AutoCompleteResponse',
  '/clubs/search/{teamId}/closestWord':
    'clubsSearchTeamIdClosestWordGet: teamId q* distance -> ClosestWordResponse',
  '/clubs/search/{teamId}/feelingLucky':
    'clubsSearchTeamIdFeelingLuckyGet: teamId q* distance -> SearchResponse',
  '/clubs/search/{teamId}/search': `clubsSearchTeamIdSearchGet: teamId q* ${TYPE} distance ${ORDER} limit pageToken
    -> SearchResponse`,
  '/clubs/search/{teamId}/tags': `clubsSearchTeamIdTagsGet: teamId q* ${TYPE} authorId ${ORDER} limit pageToken
    -> SearchResponse`,
  '/clubs/transactions':
    'clubsTransactionsGet: month teamId* year* limit pageToken -> ClubTransactions',
}) {}

export const ClubsV2 = apiFactory(ClubsApi)
