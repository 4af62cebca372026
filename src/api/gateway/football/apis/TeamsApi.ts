/*
 * Lists the `/teams` addresses with their parameters and records, which come from the same `clubs`
 * models that ClubsApi uses. Only `teamId` is required, and only where the address contains it.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { clubs } from '../models/clubs'

export class TeamsApi extends defineApi(API_PATH, clubs, {
  '/teams': 'teamsGet: fullName teamType=PRO|TEAM esbId limit pageToken season -> Teams',
  '/teams/markets': 'teamsMarketsGet: countryCode hmaCode limit pageToken -> TeamMarketCollection',
  '/teams/markets/{teamId}': 'teamsMarketsTeamIdGet: teamId -> TeamMarket',
  '/teams/{teamId}': 'teamsTeamIdGet: teamId -> Team',
}) {}

export const TeamsV2 = apiFactory(TeamsApi)
