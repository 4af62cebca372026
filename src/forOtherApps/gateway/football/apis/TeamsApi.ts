/*
 * Offers GET calls for teams and their markets, each as a filtered list and as one record by
 * teamId. The answers are decoded by the clubs model, which describes teams as well, so there is
 * no separate model for teams.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { apiFactory } from '@/api/gateway/runtime'
import { clubs } from '../models/clubs'

export class TeamsApi extends defineApi(API_PATH, {
  teamsGet: [
    '/teams',
    'fullName teamType=PRO|TEAM esbId limit pageToken season',
    clubs.TeamsFromJSON,
  ],
  teamsMarketsGet: [
    '/teams/markets',
    'countryCode hmaCode limit pageToken',
    clubs.TeamMarketCollectionFromJSON,
  ],
  teamsMarketsTeamIdGet: ['/teams/markets/{teamId}', 'teamId', clubs.TeamMarketFromJSON],
  teamsTeamIdGet: ['/teams/{teamId}', 'teamId', clubs.TeamFromJSON],
}) {}

export const TeamsV2 = apiFactory(TeamsApi)
