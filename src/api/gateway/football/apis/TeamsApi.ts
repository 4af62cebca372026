import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { clubs } from '../models/clubs'

export class TeamsApi extends defineApi(API_PATH, clubs, {
  '/teams': 'fullName teamType=PRO|TEAM esbId limit pageToken season -> Teams',
  '/teams/markets': 'countryCode hmaCode limit pageToken -> TeamMarketCollection',
  '/teams/markets/{teamId}': 'teamId -> TeamMarket',
  '/teams/{teamId}': 'teamId -> Team',
}) {}

export const TeamsV2 = apiFactory(TeamsApi)
