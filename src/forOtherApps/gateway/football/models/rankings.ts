import { defineModel } from '@/api/gateway/defineModel'
import { POSITION, SEASON_TYPE, shared } from '@/api/gateway/football/models/shared'
import { statisticBlocks } from './statisticBlocks'
import { statisticNames } from './statisticNames'

export const rankings = defineModel(
  {
    RankedPersonsCareerStatsResponse: 'persons:[RankedPersonCareerStats] pagination:PageToken',
    RankedPersonCareerStats: `personId seasonType=${SEASON_TYPE} position=${POSITION} rank
      stats:Stats`,
    RankedPersonsSeasonStatsResponse: 'persons:[RankedPersonSeasonStats] pagination:PageToken',
    RankedPersonSeasonStats: `personId season seasonType=${SEASON_TYPE} position=${POSITION} rank
      stats:Stats`,
    RankedPersonsTeamSeasonStatsResponse: `persons:[RankedPersonTeamSeasonStats]
      pagination:PageToken`,
    RankedPersonTeamSeasonStats: `personId season seasonType=${SEASON_TYPE} teamId
      position=${POSITION} rank stats:Stats`,

    RankedTeamsStatsResponse: 'teams:[RankedTeamStats] pagination:PageToken',
    RankedTeamStats: `teamId season seasonType=${SEASON_TYPE} rank stats:Stats`,
    RankedTeamsOpponentsStatsResponse: 'teams:[RankedTeamOpponentStats] pagination:PageToken',
    RankedTeamOpponentStats: `teamId season seasonType=${SEASON_TYPE} rank stats:OpponentStats`,

    SeasonalTeamRankingMatrix: `season seasonType=${SEASON_TYPE} teamId statistics:[Ranking]`,
    Ranking: 'rank statistic:Statistic',
  },
  { ...shared, ...statisticBlocks, ...statisticNames },
)
