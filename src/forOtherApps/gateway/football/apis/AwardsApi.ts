/*
 * Offers one GET call for awards, filtered by season, person and award type, with the answer
 * decoded by the awards model.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { awards } from '../models/awards'

const AWARD = 'COACH|DEF|DEF_ROOKIE|HEISMAN|HOF|MVP|OFF|OFF_ROOKIE|OUTLAND|PB_MVP|SB_MVP'

export class AwardsApi extends defineApi(API_PATH, {
  awardsGet: [
    '/awards',
    `season awardType[]=${AWARD} personId limit pageToken`,
    awards.AwardsFromJSON,
  ],
}) {}
