import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { venues } from '../models/venues'

export class VenuesApi extends defineApi(API_PATH, venues, {
  '/venues': 'venuesGet: season esbId limit pageToken -> Venues',
  '/venues/{venueId}': 'venuesVenueIdGet: venueId -> Venue',
}) {}

export const VenuesV2 = apiFactory(VenuesApi)
