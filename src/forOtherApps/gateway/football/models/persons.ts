import { defineModel } from '@/api/gateway/defineModel'
import { PERSON_ROLE, PERSON_STATUS, shared } from '@/api/gateway/football/models/shared'

export const persons = defineModel(
  {
    Persons: 'persons:[Person] pagination:PageToken',
    Person: `id firstName commonFirstName middleName lastName suffix displayName draftYear
      birthDate:day collegeNames esbId vextId headshot hometown status=${PERSON_STATUS}
      role=${PERSON_ROLE} seasonsPlayed`,
  },
  shared,
)
