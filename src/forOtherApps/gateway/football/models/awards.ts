/*
 * Describes the awards answer, a page of awards that each hold a person. The person reuses the
 * shared PERSON_SUMMARY fields under a name of its own.
 */
import { defineModel } from '@/api/gateway/defineModel'
import { PERSON_SUMMARY, shared } from '@/api/gateway/football/models/shared'

const AWARD = 'ALL_PRO_1|ALL_PRO_2|COACH|DEF|HEISMAN|HOF|MVP|false|PB_MVP|ROOKIE|SB_MVP'

export const awards = defineModel(
  {
    Awards: 'awards:[AwardsAwards] pagination:PageToken',
    AwardsAwards: `person:AwardsPerson season awardType=${AWARD} description`,
    AwardsPerson: PERSON_SUMMARY,
  },
  shared,
)
