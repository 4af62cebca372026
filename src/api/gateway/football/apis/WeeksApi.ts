/*
 * Declares the reads of season weeks: by date, by season, by season type, or one exact week. The
 * list operations decode a page of weeks, the other two a single week.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { SEASON_TYPE_ASKED, SORT_ORDER } from '../models/shared'
import { weeks } from '../models/weeks'

/**
 * Parameters named in a path's braces are required; the sort order and paging ones may be left
 * out.
 */
export class WeeksApi extends defineApi(API_PATH, {
  weeksDateDateGet: ['/weeks/date/{date}', 'date', weeks.WeekFromJSON],
  weeksSeasonSeasonGet: [
    '/weeks/season/{season}',
    `season sortOrder=${SORT_ORDER} limit pageToken`,
    weeks.WeeksFromJSON,
  ],
  weeksSeasonSeasonSeasonTypeSeasonTypeGet: [
    '/weeks/season/{season}/seasonType/{seasonType}',
    `season seasonType=${SEASON_TYPE_ASKED} sortOrder=${SORT_ORDER} limit pageToken`,
    weeks.WeeksFromJSON,
  ],
  weeksSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet: [
    '/weeks/season/{season}/seasonType/{seasonType}/week/{week}',
    `season seasonType=${SEASON_TYPE_ASKED} week`,
    weeks.WeekFromJSON,
  ],
}) {}

export const WeeksV2 = apiFactory(WeeksApi)
