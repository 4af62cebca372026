/*
 * Declares the QOR Channel's read, limited by optional times and a count.
 */
import { defineApi } from '../../defineApi'
import { API_PATH } from '../apiPath'
import { live } from '../models'

export class QORChannelApi extends defineApi(API_PATH, {
  qorchannelGet: ['/qorchannel', 'endTime startTime limit', live.PageableCollectionFromJSON],
}) {}
