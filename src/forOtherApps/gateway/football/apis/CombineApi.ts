/*
 * Offers GET calls for the combine: profiles, one profile, its ranking matrix, the latest results
 * and a ranking by one attribute. The ranking, the latest results and the filtered list all answer
 * with CombineProfiles, so callers can handle them alike.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { POSITION, POSITION_GROUP, SORT_ORDER } from '@/api/gateway/football/models/shared'
import { apiFactory } from '@/api/gateway/runtime'
import { combine } from '../models/combine'

/**
 * Without as const TypeScript would type this template as a plain string and lose the names and
 * codes in it.
 */
const POSITIONS = `position=${POSITION} positionGroup=${POSITION_GROUP}` as const
/**
 * The athleticism, production and size scores have no code here, though CombineAttributeType in
 * the model names them.
 */
const ATTRIBUTE =
  'BENCH_PRESS|BROAD_JUMP|DRAFT_GRADE|FORTY_YARD_DASH|GRADE|PRO_FORTY_YARD_DASH|SIXTY_YARD_SHUTTLE|TEN_YARD_SPLIT|THREE_CONE_DRILL|TWENTY_YARD_SHUTTLE|VERTICAL_JUMP'

export class CombineApi extends defineApi(API_PATH, {
  combineProfilesGet: [
    '/combine/profiles',
    `combineAttendance displayName personId ${POSITIONS} year limit pageToken`,
    combine.CombineProfilesFromJSON,
  ],
  combineProfilesIdGet: ['/combine/profiles/{id}', 'id', combine.CombineProfileFromJSON],
  combineProfilesIdRankingMatrixGet: [
    '/combine/profiles/{id}/ranking-matrix',
    'id',
    combine.CombineProfileRankingMatrixFromJSON,
  ],
  combineProfilesLatestResultsGet: [
    '/combine/profiles/latest-results',
    'year* limit pageToken',
    combine.CombineProfilesFromJSON,
  ],
  combineRankingsGet: [
    '/combine/rankings',
    `${POSITIONS} rankAttribute*=${ATTRIBUTE} sortOrder*=${SORT_ORDER} year limit pageToken`,
    combine.CombineProfilesFromJSON,
  ],
}) {}

export const CombineV2 = apiFactory(CombineApi)
