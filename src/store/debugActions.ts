import { pause } from '@/util/coordination'
import { debugActions } from './actionTypes/debug'
import type { AppThunk } from './types'

const STORING_TIME = 125

/** Names the backends that the app talks to from its next start on. */
export const setEnvironment =
  (environment: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: debugActions.SET_ENVIRONMENT_PENDING })
    await pause(STORING_TIME)
    dispatch({ type: debugActions.SET_ENVIRONMENT_SUCCESS, payload: { environment } })
  }

/** Whether ads come before and within videos; the game shows none to its users. */
export const updateVideoAds = (hasVideoAds: boolean) => ({
  type: debugActions.UPDATE_VIDEO_ADS,
  payload: { hasVideoAds },
})

/** Takes another moment for now, in milliseconds since 1970; none for the real one. */
export const updateTimeTravel = (timeTravel?: number) => ({
  type: debugActions.UPDATE_TIME_TRAVEL,
  payload: { timeTravel },
})
