/*
 * Offers GET calls for venues: a list filtered by season or esbId, and one venue by the id in its
 * path.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { apiFactory } from '@/api/gateway/runtime'
import { venues } from '../models/venues'

export class VenuesApi extends defineApi(API_PATH, {
  venuesGet: ['/venues', 'season esbId limit pageToken', venues.VenuesFromJSON],
  venuesVenueIdGet: ['/venues/{venueId}', 'venueId', venues.VenueFromJSON],
}) {}

export const VenuesV2 = apiFactory(VenuesApi)
