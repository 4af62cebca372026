import { pause } from '@/util/coordination'
import { debugActions } from './actionTypes/debug'
import type { AppThunk } from './types'

const STORING_TIME = 125

/** Chooses the backends. Takes effect at the next start. */
export const setEnvironment =
  (environment: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: debugActions.SET_ENVIRONMENT_PENDING })
    await pause(STORING_TIME)
    dispatch({ type: debugActions.SET_ENVIRONMENT_SUCCESS, payload: { environment } })
  }

/** Switches ads in videos on or off. For developers only. */
export const updateVideoAds = (hasVideoAds: boolean) => ({
  type: debugActions.UPDATE_VIDEO_ADS,
  payload: { hasVideoAds },
})

/**
 * Sets the time for which the app loads QOR's current week and games, in ms since 1970. Default:
 * the device's clock.
 */
export const updateTimeTravel = (timeTravel?: number) => ({
  type: debugActions.UPDATE_TIME_TRAVEL,
  payload: { timeTravel },
})
