import { defineModel } from '@/api/gateway/defineModel'
import { SEASON_TYPE } from '@/api/gateway/football/models/shared'
import { personAndTeamStatistics } from './personAndTeamStatistics'
import { statisticBlocks } from './statisticBlocks'

/** The row for statistics that are split by attempts, days and so on. `overall` has the total. */
const split = <const Part extends string, const Block extends string>(part: Part, block: Block) =>
  `attempts:[${part}] days:[${part}] downs:[${part}] fieldPositions:[${part}] gameHalves:[${part}]
    homeVsRoad:[${part}] marginsOfVictory:[${part}] months:[${part}] oppsByGroup:[${part}]
    oppsByTeam:[${part}] outcomes:[${part}] pointDifferentials:[${part}] quarters:[${part}]
    surfaces:[${part}] venues:[${part}] overall:${block}` as const

/** A person's season by days, downs, opponents, venues and more. */
export const splitStatistics = defineModel(
  {
    PersonTeamSeasonSplitStatsResponse: `season seasonType=${SEASON_TYPE} person
      teamStats:[TeamSplitStats]`,
    TeamSplitStats: 'team teamSequence role lineup:TeamSplitStatsLineup stats:SplitStats',
    SplitStats: `defense:SplitStatsDefense downAndDistance:SplitStatsDownAndDistance
      fumbles:SplitStatsFumbles goalToGo:SplitStatsGoalToGo interceptions:SplitStatsInterceptions
      kickReturns:SplitStatsKickReturns kicking:SplitStatsKicking kickoffs:SplitStatsKickoffs
      misc:SplitStatsMisc opponentFumbleRecoveries:SplitStatsOpponentFumbleRecoveries
      ownFumbleRecoveries:SplitStatsOpponentFumbleRecoveries passing:SplitStatsPassing
      penalties:SplitStatsPenalties puntReturns:SplitStatsPuntReturns punting:SplitStatsPunting
      receiving:SplitStatsReceiving brivio:SplitStatsGoalToGo rushing:SplitStatsRushing
      scoring:SplitStatsScoring`,

    SplitStatsDefense: split('SplitStatsDefenseAttempts', 'Defense'),
    SplitStatsDefenseAttempts: 'splitSubcategory stats:Defense',
    SplitStatsDownAndDistance: split('SplitStatsDownAndDistanceAttempts', 'DownAndDistance'),
    SplitStatsDownAndDistanceAttempts: 'splitSubcategory stats:DownAndDistance',
    SplitStatsFumbles: split('SplitStatsFumblesAttempts', 'Fumbles'),
    SplitStatsFumblesAttempts: 'splitSubcategory stats:Fumbles',
    SplitStatsGoalToGo: split('SplitStatsGoalToGoAttempts', 'AttemptsGood'),
    SplitStatsGoalToGoAttempts: 'splitSubcategory stats:AttemptsGood',
    SplitStatsInterceptions: split('SplitStatsInterceptionsAttempts', 'Interceptions'),
    SplitStatsInterceptionsAttempts: 'splitSubcategory stats:Interceptions',
    SplitStatsKickReturns: split('SplitStatsKickReturnsAttempts', 'KickReturns'),
    SplitStatsKickReturnsAttempts: 'splitSubcategory stats:KickReturns',
    SplitStatsKicking: split('SplitStatsKickingAttempts', 'Kicking'),
    SplitStatsKickingAttempts: 'splitSubcategory stats:Kicking',
    SplitStatsKickoffs: split('SplitStatsKickoffsAttempts', 'Kickoffs'),
    SplitStatsKickoffsAttempts: 'splitSubcategory stats:Kickoffs',
    SplitStatsMisc: split('SplitStatsMiscAttempts', 'Misc'),
    SplitStatsMiscAttempts: 'splitSubcategory stats:Misc',
    SplitStatsOpponentFumbleRecoveries: split(
      'SplitStatsOpponentFumbleRecoveriesAttempts',
      'FumbleRecoveries',
    ),
    SplitStatsOpponentFumbleRecoveriesAttempts: 'splitSubcategory stats:FumbleRecoveries',
    SplitStatsPassing: split('SplitStatsPassingAttempts', 'Passing'),
    SplitStatsPassingAttempts: 'splitSubcategory stats:Passing',
    SplitStatsPenalties: split('SplitStatsPenaltiesAttempts', 'Penalties'),
    SplitStatsPenaltiesAttempts: 'splitSubcategory stats:Penalties',
    SplitStatsPuntReturns: split('SplitStatsPuntReturnsAttempts', 'PuntReturns'),
    SplitStatsPuntReturnsAttempts: 'splitSubcategory stats:PuntReturns',
    SplitStatsPunting: split('SplitStatsPuntingAttempts', 'Punting'),
    SplitStatsPuntingAttempts: 'splitSubcategory stats:Punting',
    SplitStatsReceiving: split('SplitStatsReceivingAttempts', 'Receiving'),
    SplitStatsReceivingAttempts: 'splitSubcategory stats:Receiving',
    SplitStatsRushing: split('SplitStatsRushingAttempts', 'Rushing'),
    SplitStatsRushingAttempts: 'splitSubcategory stats:Rushing',
    SplitStatsScoring: split('SplitStatsScoringAttempts', 'Scoring'),
    SplitStatsScoringAttempts: 'splitSubcategory stats:Scoring',
    TeamSplitStatsLineup: split('TeamSplitStatsLineupAttempts', 'Lineup'),
    TeamSplitStatsLineupAttempts: 'splitSubcategory stats:Lineup',
  },
  { ...statisticBlocks, ...personAndTeamStatistics },
)
