import { NETWORK_FAILURE } from '@/platform/network/http'
import { valueAt } from '@/util/shapeRecord'
import { networkError, serverError } from './errorSlice'
import type { AppDispatch } from './types'

/** Dispatches the failure type. A lost connection or a broken server also sets `errorState`. */
export const dispatchFailureAction =
  (dispatch: AppDispatch, type: string, throws = false) =>
  (error: unknown): void => {
    if (valueAt(error, 'message') === NETWORK_FAILURE) dispatch(networkError())
    else if (Number(valueAt(error, 'status')) >= 500) dispatch(serverError())
    dispatch({ type, payload: error })
    if (throws) throw error
  }
