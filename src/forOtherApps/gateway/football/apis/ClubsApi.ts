/*
 * Offers GET calls for what clubs publish about themselves: depth charts, games, injuries,
 * rosters, transactions and a search in their content. Each entry ties a path and its parameters
 * to a decoder from the clubs model, and every placeholder in a path is also named in the
 * parameters. The five search calls take the club from the path and the words from q.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { apiFactory } from '@/api/gateway/runtime'
import { clubs } from '../models/clubs'

/**
 * The search and tags calls share this list and the next one, so a new code here reaches both.
 */
const TYPE = 'type=ARTICLE|AUDIO|CONTENTLIST|EVENT|IMAGE|PERSONLIST|PROMO|VIDEO'
const ORDER =
  'orderBy=CREATED_DATE|LAST_MODIFIED|LAST_MODIFIED_DATE|LAST_PUBLISH_DATE|ORIGINAL_PUBLISH_DATE'

/**
 * Three search calls, feelingLucky, search and tags, are decoded as the same SearchResponse. The
 * tags call takes an authorId where the other search calls take a distance.
 */
export class ClubsApi extends defineApi(API_PATH, {
  clubsDepthchartTeamTeamIdGet: [
    '/clubs/depthchart/team/{teamId}',
    'teamId',
    clubs.ClubDepthChartFromJSON,
  ],
  clubsGamesGet: ['/clubs/games', 'season* teamId* limit pageToken', clubs.ClubGamesFromJSON],
  clubsGamesTeamTeamIdGameGameIdGet: [
    '/clubs/games/team/{teamId}/game/{gameId}',
    'gameId teamId',
    clubs.ClubGameFromJSON,
  ],
  clubsInjuriesGet: [
    '/clubs/injuries',
    'gameId season seasonType=PRE|REG|POST teamId week limit pageToken',
    clubs.ClubInjuryResponseFromJSON,
  ],
  clubsRosterPersonPersonIdGet: [
    '/clubs/roster/person/{personId}',
    'personId',
    clubs.ClubRosterPersonFromJSON,
  ],
  clubsRosterTeamTeamIdGet: [
    '/clubs/roster/team/{teamId}',
    'teamId personId limit pageToken',
    clubs.ClubRosterResponseFromJSON,
  ],
  clubsSearchTeamIdAutoCompleteGet: [
    '/clubs/search/{teamId}/autoComplete',
    'teamId q* distance',
    clubs.AutoCompleteResponseFromJSON,
  ],
  clubsSearchTeamIdClosestWordGet: [
    '/clubs/search/{teamId}/closestWord',
    'teamId q* distance',
    clubs.ClosestWordResponseFromJSON,
  ],
  clubsSearchTeamIdFeelingLuckyGet: [
    '/clubs/search/{teamId}/feelingLucky',
    'teamId q* distance',
    clubs.SearchResponseFromJSON,
  ],
  clubsSearchTeamIdSearchGet: [
    '/clubs/search/{teamId}/search',
    `teamId q* ${TYPE} distance ${ORDER} limit pageToken`,
    clubs.SearchResponseFromJSON,
  ],
  clubsSearchTeamIdTagsGet: [
    '/clubs/search/{teamId}/tags',
    `teamId q* ${TYPE} authorId ${ORDER} limit pageToken`,
    clubs.SearchResponseFromJSON,
  ],
  clubsTransactionsGet: [
    '/clubs/transactions',
    'month teamId* year* limit pageToken',
    clubs.ClubTransactionsFromJSON,
  ],
}) {}

export const ClubsV2 = apiFactory(ClubsApi)
