/*
 * Describes a page of venues and the address of each.
 */
import { defineModel } from '../../defineModel'
import { shared } from './shared'

export const venues = defineModel(
  {
    Venues: 'venues:[Venue] pagination:PageToken',
    Venue: 'id name address city country postalCode territory',
  },
  shared,
)
