import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { type ErrorMessages, withErrors } from '@/store/errors'
import { sliceReducer } from '@/store/sliceReducer'
import type { ReplyRecord } from '@/util/shapeRecord'

/** What can be watched live, and the television providers whose customers may. */
interface LiveVideoData {
  readonly identityProviderGroups: readonly ReplyRecord[]
  readonly identityProviders: readonly ReplyRecord[]
  readonly liveStreams: readonly ReplyRecord[]
  /** The provider picker's lists: "featured" and "alphabetical". */
  readonly synacorProviders: unknown
}

export interface LiveVideoState extends Partial<LiveVideoData> {
  readonly status: string
  readonly errors?: ErrorMessages | null
}

export const getInitialLiveVideoState = (): LiveVideoState => ({ status: liveVideoActions.START })

export const liveVideoReducer = sliceReducer<LiveVideoState>({
  initial: getInitialLiveVideoState,
  on: {
    [liveVideoActions.GET_LIVE_STREAM_DATA_SUCCESS]: (
      state,
      { identityProviderGroups, identityProviders, liveStreams, synacorProviders }: LiveVideoData,
    ) => ({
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
