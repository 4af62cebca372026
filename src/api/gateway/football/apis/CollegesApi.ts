/*
 * Defines one GET without parameters, whose methods take the overrides first.
 */
import { defineApi } from '../../defineApi'
import { API_PATH } from '../apiPath'
import { colleges } from '../models/colleges'

export class CollegesApi extends defineApi(API_PATH, {
  collegesGet: ['/colleges', '', colleges.CollegesFromJSON],
}) {}
