/*
 * Lists the `/draft` addresses, each with an operation name, its parameters and, after the arrow,
 * the name of a record. The position codes come from the shared models, so both person searches
 * name the same ones.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { draft } from '../models/draft'
import { POSITION, SORT_ORDER } from '../models/shared'

/**
 * `year` is starred in each row but the one for a single person, where `personId` in the path is
 * the required value.
 */
export class DraftApi extends defineApi(API_PATH, draft, {
  '/draft/days': 'draftDaysGet: year* -> DaysResponse',
  '/draft/persons/displayname': `draftPersonsDisplaynameGet: displayName draftRound position=${POSITION} teamId year* limit
    pageToken -> PersonSearchResults`,
  '/draft/persons': `draftPersonsGet: draftRound personId position=${POSITION} sortAttribute=GRADE
    sortOrder=${SORT_ORDER} teamId year* limit pageToken -> DraftPersonsResponse`,
  '/draft/persons/{personId}':
    'draftPersonsPersonIdGet: personId limit pageToken -> DraftPersonsResponse',
  '/draft/picks': 'draftPicksGet: personId teamId year* limit pageToken -> PicksResponse',
  '/draft/picks/report': 'draftPicksReportGet: personId teamId year* limit pageToken -> PickReport',
  '/draft/state': 'draftStateGet: year* -> DraftState',
  '/draft/teamneeds': 'draftTeamneedsGet: year* teamId limit pageToken -> TeamNeedsResponse',
}) {}

export const DraftV2 = apiFactory(DraftApi)
