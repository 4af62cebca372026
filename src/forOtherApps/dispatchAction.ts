/*
 * Binds a dispatch function and an action type into a function that takes just the payload.
 */
import type { AppDispatch } from '@/store/types'

export const dispatchAction =
  (dispatch: AppDispatch, type: string) =>
  (payload: unknown): void => {
    dispatch({ type, payload })
  }
