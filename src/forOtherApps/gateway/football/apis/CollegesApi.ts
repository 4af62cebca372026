/*
 * Offers one GET call that lists colleges, decoded by the colleges model.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { colleges } from '../models/colleges'

export class CollegesApi extends defineApi(API_PATH, {
  collegesGet: ['/colleges', '', colleges.CollegesFromJSON],
}) {}
