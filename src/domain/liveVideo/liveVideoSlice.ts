/*
 * Keeps the live streams and television providers: a load merges its lists into the state, and a
 * failure goes through `withErrors`.
 */
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { withErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import type { LiveVideoData, LiveVideoState } from './types'

export const getInitialLiveVideoState = (): LiveVideoState => ({ status: liveVideoActions.START })

export const liveVideoReducer = sliceReducer<LiveVideoState>({
  initial: getInitialLiveVideoState,
  operations: operations(liveVideoActions, {
    GET_LIVE_STREAM_DATA: {
      success: (state, data: LiveVideoData) => keepUnchanged(state, { ...state, ...data }),
      failure: withErrors,
      onReturn: null,
    },
  }),
  on: {
    // Builds a new state instead of clearing fields, so whatever isn't named here, such as
    // `errors`, is dropped.
    [liveVideoActions.PURGE_ALL]: ({ status, synacorProviders }) => ({
      status,
      ...(synacorProviders && { synacorProviders }),
    }),
  },
})
