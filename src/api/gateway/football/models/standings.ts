/*
 * Describes standings as weeks that each hold the clubs' records. Every club entry splits its
 * results into groups such as home, road, division and the last five games. The club itself is the
 * shared `PersonGameStatsTeam`.
 */
import { defineModel } from '../../defineModel'
import { shared } from './shared'

/**
 * The season types are only PRE and REG, fewer than the shared list. Only the conference and
 * division groups have a `rank`, and close games have neither `winPct` nor points.
 */
export const standings = defineModel(
  {
    Standings: 'season seasonType=PRE|REG weeks:[StandingsWeeks] pagination:PageToken',
    StandingsWeeks: 'week standings:[StandingsStandings]',
    StandingsStandings: `team:PersonGameStatsTeam clinched:StandingsClinched
      closeGames:StandingsCloseGames conference:StandingsConference division:StandingsDivision
      home:StandingsHome last5:StandingsLast5 overall:StandingsOverall road:StandingsRoad`,
    StandingsClinched: 'bye division eliminated homeField playoff wildCard',
    StandingsCloseGames: 'wins losses ties',
    StandingsConference: 'wins winPct losses ties rank points:StandingsConferencePoints',
    StandingsDivision: 'wins winPct losses ties rank points:StandingsDivisionPoints',
    StandingsHome: 'wins winPct losses ties points:StandingsDivisionPoints',
    StandingsLast5: 'wins winPct losses ties points:StandingsDivisionPoints',
    StandingsRoad: 'wins winPct losses ties points:StandingsConferencePoints',
    StandingsOverall: `games wins winPct losses ties points:StandingsConferencePoints
      streak:StandingsOverallStreak`,
    StandingsOverallStreak: 'type length',
    StandingsConferencePoints: '_for against',
    StandingsDivisionPoints: '_for against',
  },
  shared,
)
