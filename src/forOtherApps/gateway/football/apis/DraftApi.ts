/*
 * Offers GET calls for the draft: its days, state, prospects, picks and team needs. The year is a
 * parameter of every call except the one for a single person, whose path holds the personId
 * instead. That call is decoded as DraftPersonsResponse like the filtered list, so even for one
 * person the result is a list to read from.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { POSITION, SORT_ORDER } from '@/api/gateway/football/models/shared'
import { apiFactory } from '@/api/gateway/runtime'
import { draft } from '../models/draft'

/**
 * The search by display name wraps each DraftPerson together with the name, unlike the other two
 * person calls.
 */
export class DraftApi extends defineApi(API_PATH, {
  draftDaysGet: ['/draft/days', 'year*', draft.DaysResponseFromJSON],
  draftPersonsDisplaynameGet: [
    '/draft/persons/displayname',
    `displayName draftRound position=${POSITION} teamId year* limit pageToken`,
    draft.PersonSearchResultsFromJSON,
  ],
  draftPersonsGet: [
    '/draft/persons',
    `draftRound personId position=${POSITION} sortAttribute=GRADE sortOrder=${SORT_ORDER} teamId year* limit pageToken`,
    draft.DraftPersonsResponseFromJSON,
  ],
  draftPersonsPersonIdGet: [
    '/draft/persons/{personId}',
    'personId limit pageToken',
    draft.DraftPersonsResponseFromJSON,
  ],
  draftPicksGet: [
    '/draft/picks',
    'personId teamId year* limit pageToken',
    draft.PicksResponseFromJSON,
  ],
  draftPicksReportGet: [
    '/draft/picks/report',
    'personId teamId year* limit pageToken',
    draft.PickReportFromJSON,
  ],
  draftStateGet: ['/draft/state', 'year*', draft.DraftStateFromJSON],
  draftTeamneedsGet: [
    '/draft/teamneeds',
    'year* teamId limit pageToken',
    draft.TeamNeedsResponseFromJSON,
  ],
}) {}

export const DraftV2 = apiFactory(DraftApi)
