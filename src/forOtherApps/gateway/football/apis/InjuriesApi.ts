/*
 * Offers GET calls for injuries, either as records for the league or one team, or as reports for a
 * game or a week. The two record calls share a decoder, while each report has its own. Season
 * types here are REG and POST, without the PRE that the clubs' injuries call lists.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { apiFactory } from '@/api/gateway/runtime'
import { injuries } from '../models/injuries'

export class InjuriesApi extends defineApi(API_PATH, {
  injuriesGet: [
    '/injuries',
    'season* seasonType=REG|POST limit pageToken',
    injuries.InjuriesFromJSON,
  ],
  injuriesReportGameGet: ['/injuries/report/game', 'gameId*', injuries.InjuryReportByGameFromJSON],
  injuriesReportWeekGet: [
    '/injuries/report/week',
    'season* seasonType*=REG|POST week*',
    injuries.InjuryReportByWeekFromJSON,
  ],
  injuriesTeamTeamIdGet: [
    '/injuries/team/{teamId}',
    'teamId season* seasonType=REG|POST week limit pageToken',
    injuries.InjuriesFromJSON,
  ],
}) {}

export const InjuriesV2 = apiFactory(InjuriesApi)
