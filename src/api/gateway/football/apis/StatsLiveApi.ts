import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { liveStatistics } from '../models/liveStatistics'
import { liveSummaries } from '../models/liveSummaries'
import { SEASON_TYPE_ASKED } from '../models/shared'

const DELAY = 'delay=FINAL|NONE'

export class StatsLiveApi extends defineApi(
  API_PATH,
  { ...liveSummaries, ...liveStatistics },
  {
    '/stats/live/drive-chart/{gameId}': 'statsLiveDriveChartGameIdGet: gameId -> DriveChart',
    '/stats/live/game-summaries/{gameId}': `statsLiveGameSummariesGameIdGet:
      gameId ${DELAY} -> GameSummary`,
    '/stats/live/game-summaries': `statsLiveGameSummariesGet:
      season* ${DELAY} seasonType*=${SEASON_TYPE_ASKED} week* limit pageToken
      -> GameSummaryCollection`,
    '/stats/live/game-timeline/{gameId}': `statsLiveGameTimelineGameIdGet:
      gameId ${DELAY} eventType offset limit pageToken -> GameTimelineCollection`,
    '/stats/live/player-statistics/{gameId}':
      'statsLivePlayerStatisticsGameIdGet: gameId -> PlayerStatistics',
    '/stats/live/team-statistics/{gameId}':
      'statsLiveTeamStatisticsGameIdGet: gameId -> TeamStatistics',
  },
) {}

export const StatsLiveV2 = apiFactory(StatsLiveApi)
