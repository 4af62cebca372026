/*
 * Defines the GET operations for games in progress: drive charts, summaries, the timeline, and
 * player and team statistics. The rows differ in how they find a game: most have `{gameId}` in the
 * path, and the collection of summaries is chosen by season and week.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { liveStatistics } from '../models/liveStatistics'
import { liveSummaries } from '../models/liveSummaries'
import { SEASON_TYPE_ASKED } from '../models/shared'

/**
 * Shared by both summary rows and the timeline. It has no star, so it is left out of the query
 * when undefined.
 */
const DELAY = 'delay=FINAL|NONE'

/**
 * In the collection of summaries, `season`, `seasonType` and `week` need their stars because its
 * path has no braces. `gameId` is required without one.
 */
export class StatsLiveApi extends defineApi(API_PATH, {
  statsLiveDriveChartGameIdGet: [
    '/stats/live/drive-chart/{gameId}',
    'gameId',
    liveStatistics.DriveChartFromJSON,
  ],
  statsLiveGameSummariesGameIdGet: [
    '/stats/live/game-summaries/{gameId}',
    `gameId ${DELAY}`,
    liveSummaries.GameSummaryFromJSON,
  ],
  statsLiveGameSummariesGet: [
    '/stats/live/game-summaries',
    `season* ${DELAY} seasonType*=${SEASON_TYPE_ASKED} week* limit pageToken`,
    liveSummaries.GameSummaryCollectionFromJSON,
  ],
  statsLiveGameTimelineGameIdGet: [
    '/stats/live/game-timeline/{gameId}',
    `gameId ${DELAY} eventType offset limit pageToken`,
    liveStatistics.GameTimelineCollectionFromJSON,
  ],
  statsLivePlayerStatisticsGameIdGet: [
    '/stats/live/player-statistics/{gameId}',
    'gameId',
    liveStatistics.PlayerStatisticsFromJSON,
  ],
  statsLiveTeamStatisticsGameIdGet: [
    '/stats/live/team-statistics/{gameId}',
    'gameId',
    liveStatistics.TeamStatisticsFromJSON,
  ],
}) {}

export const StatsLiveV2 = apiFactory(StatsLiveApi)
