import { defineModel } from '@/api/gateway/defineModel'
import { PERSON_ROLE, SEASON_TYPE, shared } from '@/api/gateway/football/models/shared'
import { statisticBlocks } from './statisticBlocks'

const PERFORMANCE = 'lineup:Lineup stats:Stats'

/** Statistics of one person or one club in a game, a season or a career. */
export const personAndTeamStatistics = defineModel(
  {
    Lineup: 'gamesDnp gamesIna gamesPlayed gamesStarted gamesSub',

    PersonGameStats: `game:PersonGameStatsGame person:InjuryReportByGameHomePerson
      team:PersonGameStatsTeam role ${PERFORMANCE}`,
    PersonGameStatsGame: `id homeTeam:PersonGameStatsGameHomeTeam
      awayTeam:PersonGameStatsGameAwayTeam gameTime venue:PersonGameStatsGameVenue`,
    PersonGameStatsGameHomeTeam: 'id currentLogo fullName',
    PersonGameStatsGameAwayTeam: 'id currentLogo fullName',
    PersonGameStatsGameVenue: 'id name',
    PersonStatsByGameResponse: `person season gameStats:[PersonStatsByGameResponseGameStats]
      pagination:PageToken`,
    PersonStatsByGameResponseGameStats: `game team role=${PERSON_ROLE} ${PERFORMANCE}`,
    PersonSeasonStats: `season seasonType=${SEASON_TYPE} person:InjuryReportByGameHomePerson
      teamStats:[PersonSeasonStatsTeamStats]`,
    PersonSeasonStatsTeamStats: `team:PersonGameStatsTeam teamSequence role ${PERFORMANCE}`,
    PersonStatsForSeasonResponse: `person season seasonType=${SEASON_TYPE} ${PERFORMANCE}`,
    PersonStatsForCareerResponse: `person seasonType=${SEASON_TYPE} ${PERFORMANCE}`,
    PersonTeamSeasonStatsCollection: 'data:[PersonTeamSeasonStats] pagination:PageToken',
    PersonTeamSeasonStats: `person:InjuryReportByGameHomePerson position? role=${PERSON_ROLE} season
      seasonType=${SEASON_TYPE} team:PersonGameStatsTeam teamSequence lineup?:Lineup stats:Stats`,

    TeamGameStats: 'game:PersonGameStatsGame team:TeamGameStatsTeam stats:Stats',
    TeamGameStatsTeam: 'id currentLogo fullName',
    TeamGameStatsByPersonResponse: `game team personStats:[TeamGameStatsByPersonResponsePersonStats]
      pagination:PageToken`,
    TeamGameStatsByPersonResponsePersonStats: `person role=${PERSON_ROLE} ${PERFORMANCE}`,
    TeamSeasonStats: `season seasonType=${SEASON_TYPE} team:InjuryReportByGameAwayTeam
      ${PERFORMANCE}`,
    TeamSeasonOpponentStats: `season seasonType=${SEASON_TYPE} team:InjuryReportByGameAwayTeam
      lineup:Lineup stats:OpponentStats`,
  },
  { ...shared, ...statisticBlocks },
)
