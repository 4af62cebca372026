import { debugActions } from './actionTypes/debug'
import { sliceReducer } from './sliceReducer'

export interface DebugState {
  readonly status: string
  /** Name of the environment. A change takes effect at the next start. */
  readonly environment: string
  readonly hasVideoAds?: boolean | undefined
  /** Replaces the current time for the real league's week and games, in ms since 1970. */
  readonly timeTravel?: number | undefined
}

export const getInitialDebugState = (): DebugState => ({
  environment: 'production',
  status: 'start',
})

export const debugReducer = sliceReducer<DebugState>({
  initial: getInitialDebugState,
  on: {
    [debugActions.SET_ENVIRONMENT_SUCCESS]: (
      state,
      { environment }: Pick<DebugState, 'environment'>,
    ) => ({ ...state, environment }),
    [debugActions.UPDATE_TIME_TRAVEL]: (state, { timeTravel }: Pick<DebugState, 'timeTravel'>) => ({
      ...state,
      timeTravel,
    }),
    [debugActions.UPDATE_VIDEO_ADS]: (state, { hasVideoAds }: Pick<DebugState, 'hasVideoAds'>) => ({
      ...state,
      hasVideoAds,
    }),
  },
  statuses: [debugActions.SET_ENVIRONMENT_PENDING],
  becomes: {
    [debugActions.SET_ENVIRONMENT_PENDING]: 'set_environment_pending',
    [debugActions.SET_ENVIRONMENT_SUCCESS]: 'set_environment_success',
    [debugActions.UPDATE_TIME_TRAVEL]: 'update_time_travel',
    [debugActions.UPDATE_VIDEO_ADS]: 'update_video_ads',
  },
})
