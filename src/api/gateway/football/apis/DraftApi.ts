import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { draft } from '../models/draft'
import { POSITION, SORT_ORDER } from '../models/shared'

export class DraftApi extends defineApi(API_PATH, draft, {
  '/draft/days': 'year* -> DaysResponse',
  '/draft/persons/displayname': `displayName draftRound position=${POSITION} teamId year* limit
    pageToken -> PersonSearchResults`,
  '/draft/persons': `draftRound personId position=${POSITION} sortAttribute=GRADE
    sortOrder=${SORT_ORDER} teamId year* limit pageToken -> DraftPersonsResponse`,
  '/draft/persons/{personId}': 'personId limit pageToken -> DraftPersonsResponse',
  '/draft/picks': 'personId teamId year* limit pageToken -> PicksResponse',
  '/draft/picks/report': 'personId teamId year* limit pageToken -> PickReport',
  '/draft/state': 'year* -> DraftState',
  '/draft/teamneeds': 'year* teamId limit pageToken -> TeamNeedsResponse',
}) {}

export const DraftV2 = apiFactory(DraftApi)
