import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { withErrors } from '@/store/errors'
import { sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import type { LiveVideoData, LiveVideoState } from './types'

export const getInitialLiveVideoState = (): LiveVideoState => ({ status: liveVideoActions.START })

export const liveVideoReducer = sliceReducer<LiveVideoState>({
  initial: getInitialLiveVideoState,
  on: {
    [liveVideoActions.GET_LIVE_STREAM_DATA_SUCCESS]: (
      state,
      { identityProviderGroups, identityProviders, liveStreams, synacorProviders }: LiveVideoData,
    ) =>
      keepUnchanged(state, {
        ...state,
        identityProviderGroups,
        identityProviders,
        liveStreams,
        synacorProviders,
      }),
    [liveVideoActions.GET_LIVE_STREAM_DATA_FAILURE]: withErrors,
    [liveVideoActions.PURGE_ALL]: ({ status, synacorProviders }) => ({ status, synacorProviders }),
  },
  statuses: [liveVideoActions.GET_LIVE_STREAM_DATA_PENDING],
})
