import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { sliceReducer } from '@/store/sliceReducer'

export interface LiveVideoState {
  readonly status: string
}

export const getInitialLiveVideoState = (): LiveVideoState => ({ status: liveVideoActions.START })

export const liveVideoReducer = sliceReducer<LiveVideoState>({
  initial: getInitialLiveVideoState,
  on: { [liveVideoActions.PURGE_ALL]: getInitialLiveVideoState },
  statuses: Object.values(liveVideoActions),
})
