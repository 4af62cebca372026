import { defineModel } from '@/api/gateway/defineModel'
import {
  CLUB_SUMMARY,
  PERSON_SUMMARY,
  POSITION,
  SEASON_TYPE,
  shared,
} from '@/api/gateway/football/models/shared'

const PRACTICE = 'DIDNOT|FULL|LIMITED|OUT'
const INJURY = `injuries injuryStatus=null|DOUBTFUL|OUT|PROBABLE|QUESTIONABLE practices
  practiceDays=${PRACTICE} practiceStatus=${PRACTICE} position=${POSITION}` as const
const WEEK = `season seasonType=${SEASON_TYPE} week` as const

export const injuries = defineModel(
  {
    Injuries: 'injuries:[InjuriesInjuries] pagination:PageToken',
    InjuriesInjuries: `${WEEK} team:InjuriesTeam person:InjuriesPerson ${INJURY}`,
    InjuriesPerson: PERSON_SUMMARY,
    InjuriesTeam: CLUB_SUMMARY,

    InjuryReportByGame: `id gameTime venue:InjuryReportByGameVenue home:InjuryReportByGameHome
      away:InjuryReportByGameAway`,
    InjuryReportByGameVenue: 'id name',
    InjuryReportByGameHome: `team:InjuryReportByGameHomeTeam
      injuredPersons:[InjuryReportByGameHomeInjuredPersons]`,
    InjuryReportByGameAway: `team:InjuryReportByGameAwayTeam
      injuredPersons:[InjuryReportByGameAwayInjuredPersons]`,
    InjuryReportByGameHomeTeam: CLUB_SUMMARY,
    InjuryReportByGameHomeInjuredPersons: `person:InjuryReportByGameHomePerson ${INJURY}`,
    InjuryReportByGameAwayInjuredPersons: `person:InjuryReportByGameHomePerson ${INJURY}`,

    InjuryReportByWeek: 'week:InjuryReportByWeekWeek games:[InjuryReportByWeekGames]',
    InjuryReportByWeekWeek: WEEK,
    InjuryReportByWeekGames: `id gameTime venue:InjuryReportByWeekVenue home:InjuryReportByWeekHome
      away:InjuryReportByWeekAway`,
    InjuryReportByWeekVenue: 'id name',
    InjuryReportByWeekHome: `team:InjuryReportByWeekHomeTeam
      injuredPersons:[InjuryReportByWeekHomeInjuredPersons]`,
    InjuryReportByWeekAway: `team:InjuryReportByWeekAwayTeam
      injuredPersons:[InjuryReportByWeekAwayInjuredPersons]`,
    InjuryReportByWeekHomeTeam: CLUB_SUMMARY,
    InjuryReportByWeekAwayTeam: CLUB_SUMMARY,
    InjuryReportByWeekHomeInjuredPersons: `person:InjuryReportByGameHomePerson ${INJURY}`,
    InjuryReportByWeekAwayInjuredPersons: `person:InjuryReportByWeekAwayPerson ${INJURY}`,
    InjuryReportByWeekAwayPerson: PERSON_SUMMARY,
  },
  shared,
)
