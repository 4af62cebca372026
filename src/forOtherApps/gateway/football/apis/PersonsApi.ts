/*
 * Offers GET calls for persons: a filtered list, the recently created ones, and one person by the
 * id in the path. Both lists are decoded as Persons, so code that reads one can read the other.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { PERSON_STATUS } from '@/api/gateway/football/models/shared'
import { apiFactory } from '@/api/gateway/runtime'
import { persons } from '../models/persons'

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
