/*
 * Declares two reads of venues: a filtered page of them, and one venue by its id, decoded with
 * different records.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { venues } from '../models/venues'

export class VenuesApi extends defineApi(API_PATH, {
  venuesGet: ['/venues', 'season esbId limit pageToken', venues.VenuesFromJSON],
  venuesVenueIdGet: ['/venues/{venueId}', 'venueId', venues.VenueFromJSON],
}) {}

export const VenuesV2 = apiFactory(VenuesApi)
