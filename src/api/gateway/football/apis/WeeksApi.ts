import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { SEASON_TYPE_ASKED, SORT_ORDER } from '../models/shared'
import { weeks } from '../models/weeks'

export class WeeksApi extends defineApi(API_PATH, weeks, {
  '/weeks/date/{date}': 'weeksDateDateGet: date -> Week',
  '/weeks/season/{season}': `weeksSeasonSeasonGet: season sortOrder=${SORT_ORDER} limit pageToken -> Weeks`,
  '/weeks/season/{season}/seasonType/{seasonType}': `weeksSeasonSeasonSeasonTypeSeasonTypeGet: season seasonType=${SEASON_TYPE_ASKED}
    sortOrder=${SORT_ORDER} limit pageToken -> Weeks`,
  '/weeks/season/{season}/seasonType/{seasonType}/week/{week}': `weeksSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet: season
    seasonType=${SEASON_TYPE_ASKED} week -> Week`,
}) {}

export const WeeksV2 = apiFactory(WeeksApi)
