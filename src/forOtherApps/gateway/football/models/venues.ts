import { defineModel } from '@/api/gateway/defineModel'
import { shared } from '@/api/gateway/football/models/shared'

export const venues = defineModel(
  {
    Venues: 'venues:[Venue] pagination:PageToken',
    Venue: 'id name address city country postalCode territory',
  },
  shared,
)
