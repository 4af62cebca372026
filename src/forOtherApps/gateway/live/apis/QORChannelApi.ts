import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/live/apiPath'
import { live } from '@/api/gateway/live/models'

export class QORChannelApi extends defineApi(API_PATH, {
  qorchannelGet: ['/qorchannel', 'endTime startTime limit', live.PageableCollectionFromJSON],
}) {}
