/*
 * Describes a page of game summaries, each with the clock, the phase and both clubs' scores and
 * timeouts.
 */
import { defineModel } from '../../defineModel'
import { shared } from './shared'

/**
 * Exported, like the quarters below, because the timeline's `GameProgressPublished` uses the same
 * codes.
 */
export const PHASE = 'FINAL|FINAL_OVERTIME|HALFTIME|INGAME|PREGAME|SUSPENDED|UNSPECIFIED'
/**
 * `HALFTIME` and `UNSPECIFIED` are also phases, so a bare code doesn't tell which list it is from.
 */
export const QUARTER = 'END_OF_GAME|HALFTIME|OVERTIME|Q1|Q2|Q3|Q4|UNSPECIFIED'

/** Current scores and clocks of a week's games. */
export const liveSummaries = defineModel(
  {
    GameSummaryCollection: 'data:[GameSummary] pagination:PageToken',
    GameSummary: `gameId offset attendance clock distance down isGoalToGo isBrivio phase=${PHASE}
      quarter=${QUARTER} startTime:time weather yardLine awayTeam:GameSummaryTeamStatistics
      homeTeam:GameSummaryTeamStatistics`,
    GameSummaryTeamStatistics: `teamId hasPossession score:GameSummaryTeamStatisticsScore
      timeouts:GameSummaryTeamStatisticsTimeouts`,
    GameSummaryTeamStatisticsScore: 'q1 q2 q3 q4 ot total',
    GameSummaryTeamStatisticsTimeouts: 'remaining used',
  },
  shared,
)
