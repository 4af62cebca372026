import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { persons } from '../models/persons'
import { PERSON_STATUS } from '../models/shared'

export class PersonsApi extends defineApi(API_PATH, persons, {
  '/persons': `personsGet: displayName esbId vextId season status=${PERSON_STATUS} limit pageToken -> Persons`,
  '/persons/{personId}': 'personsPersonIdGet: personId -> Person',
  '/persons/recently-created': 'personsRecentlyCreatedGet: -> Persons',
}) {}

export const PersonsV2 = apiFactory(PersonsApi)
