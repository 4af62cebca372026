/*
 * Defines the GET for standings, which fails before anything is sent if `season` or `seasonType`
 * is null or missing.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { standings } from '../models/standings'

export class StandingsApi extends defineApi(API_PATH, {
  standingsGet: [
    '/standings',
    'seasonType*=PRE|REG week season* limit pageToken',
    standings.StandingsFromJSON,
  ],
}) {}

export const StandingsV2 = apiFactory(StandingsApi)
