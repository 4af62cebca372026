/*
 * Offers GET calls for historical statistics of games, persons and teams. The parameter strings
 * are put together from a few shared fragments, so a change in one fragment reaches every call
 * that uses it. Four models decode the answers: box scores, statistics of persons and teams,
 * rankings, and splits. Method names follow the paths:
 * /stats/historical/game/{gameId}/team/{teamId} gives statsHistoricalGameGameIdTeamTeamIdGet,
 * where each fixed part comes before the name of its placeholder.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import {
  POSITION,
  POSITION_GROUP,
  SEASON_TYPE_ASKED,
  SORT_ORDER,
} from '@/api/gateway/football/models/shared'
import { apiFactory } from '@/api/gateway/runtime'
import { boxScores } from '../models/boxScores'
import { personAndTeamStatistics } from '../models/personAndTeamStatistics'
import { rankings } from '../models/rankings'
import { splitStatistics } from '../models/splitStatistics'

/**
 * Goes with paths that hold both {season} and {seasonType}, and names exactly those two
 * parameters. The as const keeps the finished text as a literal type; without it a template with a
 * substitution is typed as string. Calls whose path has a season but no season type name season by
 * themselves.
 */
const SEASON = `season seasonType=${SEASON_TYPE_ASKED}` as const
/**
 * These two fill the end of every path under /rankings, as in
 * /rankings/teams/{statCategory}/{statName}. A plain literal in a const keeps its literal type, so
 * as const isn't needed here.
 */
const STATISTIC = 'statCategory statName'
/**
 * Used by the three rankings of persons. The two rankings of teams leave it out, since a position
 * describes a player and not a team.
 */
const PLAYED = `positionGroup=${POSITION_GROUP} position=${POSITION}` as const
/**
 * For rankings, whose paths have no {seasonType}. Don't join it with SEASON in one call, as
 * seasonType would then be named twice. It leaves out the season itself, because the career
 * ranking has none and the other four add it next to this fragment.
 */
const RANKED = `seasonType*=${SEASON_TYPE_ASKED} sortOrder=${SORT_ORDER}` as const
/**
 * Added to the calls that list many persons, games or ranks. Calls for the statistics of one
 * person or team in one game or season go without it.
 */
const PAGE = 'limit pageToken'

/**
 * The seven box score calls differ just in how far the path narrows the games, from one game to a
 * team's week, and share one decoder. The longest parameter list is that of the persons'
 * teamSeason ranking: statCategory, statName, positionGroup, position, season, seasonType,
 * sortOrder, teamId, limit and pageToken. The first two of these ten fill its path. When a path
 * changes, keep its placeholders and its parameter string in step.
 */
export class StatsApi extends defineApi(API_PATH, {
  statsHistoricalBoxscoresGameGameIdGet: [
    '/stats/historical/boxscores/game/{gameId}',
    'gameId',
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresSeasonSeasonGet: [
    '/stats/historical/boxscores/season/{season}',
    'season',
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresSeasonSeasonSeasonTypeSeasonTypeGet: [
    '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}',
    SEASON,
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet: [
    '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}/week/{week}',
    `${SEASON} week`,
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresTeamTeamIdSeasonSeasonGet: [
    '/stats/historical/boxscores/team/{teamId}/season/{season}',
    'season teamId',
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresTeamTeamIdSeasonSeasonSeasonTypeSeasonTypeGet: [
    '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}',
    `${SEASON} teamId`,
    boxScores.BoxScoresResponseFromJSON,
  ],
  statsHistoricalBoxscoresTeamTeamIdSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet: [
    '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}/week/{week}',
    `${SEASON} teamId week`,
    boxScores.BoxScoresResponseFromJSON,
  ],

  statsHistoricalGameGameIdPersonPersonIdGet: [
    '/stats/historical/game/{gameId}/person/{personId}',
    'gameId personId',
    personAndTeamStatistics.PersonGameStatsFromJSON,
  ],
  statsHistoricalGameGameIdPersonsTeamTeamIdGet: [
    '/stats/historical/game/{gameId}/persons/team/{teamId}',
    `gameId teamId ${PAGE}`,
    personAndTeamStatistics.TeamGameStatsByPersonResponseFromJSON,
  ],
  statsHistoricalGameGameIdTeamTeamIdGet: [
    '/stats/historical/game/{gameId}/team/{teamId}',
    'gameId teamId',
    personAndTeamStatistics.TeamGameStatsFromJSON,
  ],

  statsHistoricalPersonPersonIdCareerSeasonTypeSeasonTypeGet: [
    '/stats/historical/person/{personId}/career/seasonType/{seasonType}',
    `personId seasonType=${SEASON_TYPE_ASKED}`,
    personAndTeamStatistics.PersonStatsForCareerResponseFromJSON,
  ],
  statsHistoricalPersonPersonIdGamesSeasonSeasonGet: [
    '/stats/historical/person/{personId}/games/season/{season}',
    `personId season ${PAGE}`,
    personAndTeamStatistics.PersonStatsByGameResponseFromJSON,
  ],
  statsHistoricalPersonPersonIdSeasonSeasonSeasonTypeSeasonTypeGet: [
    '/stats/historical/person/{personId}/season/{season}/seasonType/{seasonType}',
    `personId ${SEASON}`,
    personAndTeamStatistics.PersonStatsForSeasonResponseFromJSON,
  ],

  statsHistoricalRankingMatrixSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet: [
    '/stats/historical/ranking-matrix/season/{season}/seasonType/{seasonType}/team/{teamId}',
    `${SEASON} teamId`,
    rankings.SeasonalTeamRankingMatrixFromJSON,
  ],
  statsHistoricalRankingsPersonsCareerStatCategoryStatNameGet: [
    '/stats/historical/rankings/persons/career/{statCategory}/{statName}',
    `${STATISTIC} ${PLAYED} ${RANKED} ${PAGE}`,
    rankings.RankedPersonsCareerStatsResponseFromJSON,
  ],
  statsHistoricalRankingsPersonsSeasonStatCategoryStatNameGet: [
    '/stats/historical/rankings/persons/season/{statCategory}/{statName}',
    `${STATISTIC} ${PLAYED} season ${RANKED} ${PAGE}`,
    rankings.RankedPersonsSeasonStatsResponseFromJSON,
  ],
  statsHistoricalRankingsPersonsTeamSeasonStatCategoryStatNameGet: [
    '/stats/historical/rankings/persons/teamSeason/{statCategory}/{statName}',
    `${STATISTIC} ${PLAYED} season ${RANKED} teamId ${PAGE}`,
    rankings.RankedPersonsTeamSeasonStatsResponseFromJSON,
  ],
  statsHistoricalRankingsTeamsOpponentsStatCategoryStatNameGet: [
    '/stats/historical/rankings/teams/opponents/{statCategory}/{statName}',
    `${STATISTIC} season ${RANKED} teamId ${PAGE}`,
    rankings.RankedTeamsOpponentsStatsResponseFromJSON,
  ],
  statsHistoricalRankingsTeamsStatCategoryStatNameGet: [
    '/stats/historical/rankings/teams/{statCategory}/{statName}',
    `${STATISTIC} season ${RANKED} teamId ${PAGE}`,
    rankings.RankedTeamsStatsResponseFromJSON,
  ],

  statsHistoricalSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet: [
    '/stats/historical/season/{season}/seasonType/{seasonType}/person/{personId}',
    `${SEASON} personId`,
    personAndTeamStatistics.PersonSeasonStatsFromJSON,
  ],
  statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet: [
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}',
    `${SEASON} teamId`,
    personAndTeamStatistics.TeamSeasonStatsFromJSON,
  ],
  statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdOpponentGet: [
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}/opponent',
    `${SEASON} teamId`,
    personAndTeamStatistics.TeamSeasonOpponentStatsFromJSON,
  ],
  statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdPersonsGet: [
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}/persons',
    `${SEASON} teamId ${PAGE}`,
    personAndTeamStatistics.PersonTeamSeasonStatsCollectionFromJSON,
  ],
  statsHistoricalSplitSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet: [
    '/stats/historical/split/season/{season}/seasonType/{seasonType}/person/{personId}',
    `${SEASON} personId`,
    splitStatistics.PersonTeamSeasonSplitStatsResponseFromJSON,
  ],
}) {}

/**
 * Exported next to the class, so callers can take either the class or what apiFactory makes of it.
 */
export const StatsV2 = apiFactory(StatsApi)
