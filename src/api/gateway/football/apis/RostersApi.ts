/*
 * Defines the GET operations for rosters and team history. `status[]` is the only list: null
 * leaves it out of the query, while null for a parameter such as `position` stays in.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { rosters } from '../models/rosters'
import { PERSON_STATUS, POSITION } from '../models/shared'

export class RostersApi extends defineApi(API_PATH, {
  rostersGet: [
    '/rosters',
    `season teamId displayName personId status[]=${PERSON_STATUS} position=${POSITION} limit pageToken`,
    rosters.RostersFromJSON,
  ],
  teamsHistoryGet: ['/teams/history', 'season teamId limit pageToken', rosters.TeamHistoryFromJSON],
}) {}

export const RostersV2 = apiFactory(RostersApi)
