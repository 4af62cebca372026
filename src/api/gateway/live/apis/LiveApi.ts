/*
 * Declares the search for live streams, which returns a page of them.
 */
import { defineApi } from '../../defineApi'
import { apiFactory } from '../../runtime'
import { API_PATH } from '../apiPath'
import { live } from '../models'

/**
 * The path has no placeholders, so every filter is optional. `objectowner` is lower case here,
 * unlike `objectOwner` in the `Live` record.
 */
export class LiveApi extends defineApi(API_PATH, {
  livestreamsGet: [
    '/livestreams',
    'broadcastType callSign contentType endTime gameId mcpObjectId networks objectowner season seasonType=PRE|REG|PRO|POST showName startTime week limit',
    live.PageableCollectionFromJSON,
  ],
}) {}

export const Live = apiFactory(LiveApi)
