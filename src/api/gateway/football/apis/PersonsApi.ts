/*
 * Defines GET operations for a filtered list of persons, one person by id, and the persons created
 * recently. The last has no parameters, so its methods take the request overrides as their first
 * argument.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { persons } from '../models/persons'
import { PERSON_STATUS } from '../models/shared'

export class PersonsApi extends defineApi(API_PATH, {
  personsGet: [
    '/persons',
    `displayName esbId vextId season status=${PERSON_STATUS} limit pageToken`,
    persons.PersonsFromJSON,
  ],
  personsPersonIdGet: ['/persons/{personId}', 'personId', persons.PersonFromJSON],
  personsRecentlyCreatedGet: ['/persons/recently-created', '', persons.PersonsFromJSON],
}) {}

export const PersonsV2 = apiFactory(PersonsApi)
