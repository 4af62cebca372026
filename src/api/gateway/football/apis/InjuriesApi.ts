/*
 * Lists the `/injuries` addresses with their parameters and the names of their records.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { injuries } from '../models/injuries'

/**
 * `seasonType` is starred only in the weekly report. The two rows that name `Injuries` leave it
 * optional and add paging.
 */
export class InjuriesApi extends defineApi(API_PATH, injuries, {
  '/injuries': 'injuriesGet: season* seasonType=REG|POST limit pageToken -> Injuries',
  '/injuries/report/game': 'injuriesReportGameGet: gameId* -> InjuryReportByGame',
  '/injuries/report/week':
    'injuriesReportWeekGet: season* seasonType*=REG|POST week* -> InjuryReportByWeek',
  '/injuries/team/{teamId}':
    'injuriesTeamTeamIdGet: teamId season* seasonType=REG|POST week limit pageToken -> Injuries',
}) {}

export const InjuriesV2 = apiFactory(InjuriesApi)
