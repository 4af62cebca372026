/*
 * Loads one page of an editorial list through the content gateway. The payload pairs the reply
 * with its request's params, so the page's slug and offset stay known.
 */
import { Mixed } from '@/api/gateway/content/apis/MixedApi'
import { contentActions } from '@/store/actionTypes/content'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'

interface MixedParams {
  readonly slug: string
  readonly limit?: number | undefined
  readonly offset?: number | undefined
}

/** Loads a page of an editorial list with articles, videos and promotions. */
export const getMixedContent = asyncAction({
  types: operationTypes(contentActions, 'GET_MIXED'),
  call: async (params: MixedParams, { userToken }) => {
    // Without a token the load fails here, before a request is made.
    if (!userToken) throw new Error('Invalid client token')
    return Mixed({ authToken: userToken }).mixedSlugGet(params)
  },
  toPayload: (data, params) => ({ data, params }),
  failure: 'report',
})
