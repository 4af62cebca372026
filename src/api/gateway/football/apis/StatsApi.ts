/*
 * Lists the addresses of historical statistics: box scores, games, persons, rankings, seasons and
 * splits. Each address is a key, and its text has an operation name, the parameters and, after the
 * arrow, the name of a record. The records come from four model groups, which are merged into one
 * object. Word sequences that recur in the rows are constants, so a change to one of them reaches
 * each row that includes it.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { boxScores } from '../models/boxScores'
import { personAndTeamStatistics } from '../models/personAndTeamStatistics'
import { rankings } from '../models/rankings'
import { POSITION, POSITION_GROUP, SEASON_TYPE_ASKED, SORT_ORDER } from '../models/shared'
import { splitStatistics } from '../models/splitStatistics'

/**
 * For rows with both `{season}` and `{seasonType}` in the address, which is why neither word has a
 * star. `as const` keeps the literal type: without it, a template with a placeholder is just a
 * `string` to the compiler, and the words in it are lost to the types.
 */
const SEASON = `season seasonType=${SEASON_TYPE_ASKED}` as const
/**
 * Both names are in braces at the end of the ranking addresses that use this, so they need no
 * star. A plain string in a `const` has its literal type already, without `as const`.
 */
const STATISTIC = 'statCategory statName'
/**
 * Only the rankings of persons include these filters. The rankings of teams go straight from the
 * statistic to the season.
 */
const PLAYED = `positionGroup=${POSITION_GROUP} position=${POSITION}` as const
/**
 * `seasonType` has a star here, unlike in `SEASON`, because the ranking addresses have no
 * `{seasonType}` that would make it required. `season` is not included, since the career ranking
 * doesn't take one; the other rankings write it in front.
 */
const RANKED = `seasonType*=${SEASON_TYPE_ASKED} sortOrder=${SORT_ORDER}` as const
/**
 * Comes last in the parameters of each row that includes it. Neither word is required.
 */
const PAGE = 'limit pageToken'

/**
 * When groups are spread into one object, a later one replaces members of the same name: a
 * function in both `boxScores` and `splitStatistics` would be the one from `splitStatistics`.
 * Names should therefore stay distinct across the four groups. The words of a row needn't follow
 * the order of the address, because `toRequest` fills the braces by name. The box scores of a
 * team, for example, have `{teamId}` first in the address but last in the row.
 */
export class StatsApi extends defineApi(
  API_PATH,
  { ...boxScores, ...personAndTeamStatistics, ...rankings, ...splitStatistics },
  {
    '/stats/historical/boxscores/game/{gameId}':
      'statsHistoricalBoxscoresGameGameIdGet: gameId -> BoxScoresResponse',
    '/stats/historical/boxscores/season/{season}':
      'statsHistoricalBoxscoresSeasonSeasonGet: season -> BoxScoresResponse',
    '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}': `statsHistoricalBoxscoresSeasonSeasonSeasonTypeSeasonTypeGet:
      ${SEASON} -> BoxScoresResponse`,
    '/stats/historical/boxscores/season/{season}/seasonType/{seasonType}/week/{week}': `statsHistoricalBoxscoresSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet:
      ${SEASON} week -> BoxScoresResponse`,
    '/stats/historical/boxscores/team/{teamId}/season/{season}': `statsHistoricalBoxscoresTeamTeamIdSeasonSeasonGet:
      season teamId -> BoxScoresResponse`,
    '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}': `statsHistoricalBoxscoresTeamTeamIdSeasonSeasonSeasonTypeSeasonTypeGet:
      ${SEASON} teamId -> BoxScoresResponse`,
    '/stats/historical/boxscores/team/{teamId}/season/{season}/seasonType/{seasonType}/week/{week}': `statsHistoricalBoxscoresTeamTeamIdSeasonSeasonSeasonTypeSeasonTypeWeekWeekGet:
      ${SEASON} teamId week -> BoxScoresResponse`,

    '/stats/historical/game/{gameId}/person/{personId}':
      'statsHistoricalGameGameIdPersonPersonIdGet: gameId personId -> PersonGameStats',
    '/stats/historical/game/{gameId}/persons/team/{teamId}': `statsHistoricalGameGameIdPersonsTeamTeamIdGet:
      gameId teamId ${PAGE} -> TeamGameStatsByPersonResponse`,
    '/stats/historical/game/{gameId}/team/{teamId}':
      'statsHistoricalGameGameIdTeamTeamIdGet: gameId teamId -> TeamGameStats',

    '/stats/historical/person/{personId}/career/seasonType/{seasonType}': `statsHistoricalPersonPersonIdCareerSeasonTypeSeasonTypeGet:
      personId seasonType=${SEASON_TYPE_ASKED} -> PersonStatsForCareerResponse`,
    '/stats/historical/person/{personId}/games/season/{season}': `statsHistoricalPersonPersonIdGamesSeasonSeasonGet:
      personId season ${PAGE} -> PersonStatsByGameResponse`,
    '/stats/historical/person/{personId}/season/{season}/seasonType/{seasonType}': `statsHistoricalPersonPersonIdSeasonSeasonSeasonTypeSeasonTypeGet:
      personId ${SEASON} -> PersonStatsForSeasonResponse`,

    '/stats/historical/ranking-matrix/season/{season}/seasonType/{seasonType}/team/{teamId}': `statsHistoricalRankingMatrixSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet:
      ${SEASON} teamId -> SeasonalTeamRankingMatrix`,
    '/stats/historical/rankings/persons/career/{statCategory}/{statName}': `statsHistoricalRankingsPersonsCareerStatCategoryStatNameGet:
      ${STATISTIC} ${PLAYED} ${RANKED} ${PAGE} -> RankedPersonsCareerStatsResponse`,
    '/stats/historical/rankings/persons/season/{statCategory}/{statName}': `statsHistoricalRankingsPersonsSeasonStatCategoryStatNameGet:
      ${STATISTIC} ${PLAYED} season ${RANKED} ${PAGE} -> RankedPersonsSeasonStatsResponse`,
    '/stats/historical/rankings/persons/teamSeason/{statCategory}/{statName}': `statsHistoricalRankingsPersonsTeamSeasonStatCategoryStatNameGet:
      ${STATISTIC} ${PLAYED} season ${RANKED} teamId ${PAGE}
      -> RankedPersonsTeamSeasonStatsResponse`,
    '/stats/historical/rankings/teams/opponents/{statCategory}/{statName}': `statsHistoricalRankingsTeamsOpponentsStatCategoryStatNameGet:
      ${STATISTIC} season ${RANKED} teamId ${PAGE} -> RankedTeamsOpponentsStatsResponse`,
    '/stats/historical/rankings/teams/{statCategory}/{statName}': `statsHistoricalRankingsTeamsStatCategoryStatNameGet:
      ${STATISTIC} season ${RANKED} teamId ${PAGE} -> RankedTeamsStatsResponse`,

    '/stats/historical/season/{season}/seasonType/{seasonType}/person/{personId}': `statsHistoricalSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet:
      ${SEASON} personId -> PersonSeasonStats`,
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}': `statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdGet:
      ${SEASON} teamId -> TeamSeasonStats`,
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}/opponent': `statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdOpponentGet:
      ${SEASON} teamId -> TeamSeasonOpponentStats`,
    '/stats/historical/season/{season}/seasonType/{seasonType}/team/{teamId}/persons': `statsHistoricalSeasonSeasonSeasonTypeSeasonTypeTeamTeamIdPersonsGet:
      ${SEASON} teamId ${PAGE} -> PersonTeamSeasonStatsCollection`,
    '/stats/historical/split/season/{season}/seasonType/{seasonType}/person/{personId}': `statsHistoricalSplitSeasonSeasonSeasonTypeSeasonTypePersonPersonIdGet:
      ${SEASON} personId -> PersonTeamSeasonSplitStatsResponse`,
  },
) {}

export const StatsV2 = apiFactory(StatsApi)
