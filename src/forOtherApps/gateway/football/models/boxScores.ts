/*
 * Describes box scores: a page of games, each with a home and an away team of the same shape.
 * Quarters are four fixed fields, while overtime is a list of periods.
 */
import { defineModel } from '@/api/gateway/defineModel'
import { SEASON_TYPE, shared } from '@/api/gateway/football/models/shared'

export const boxScores = defineModel(
  {
    BoxScoresResponse: 'games:[GameBoxScores] pagination:PageToken',
    GameBoxScores: `season seasonType=${SEASON_TYPE} week gameId homeTeam:TeamBoxScores
      awayTeam:TeamBoxScores`,
    TeamBoxScores: 'id quarter1 quarter2 quarter3 quarter4 overtime:[OvertimePeriod] _final',
    OvertimePeriod: 'overtimePeriod score',
  },
  shared,
)
