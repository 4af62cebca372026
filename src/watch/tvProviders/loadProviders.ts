import type { AppThunk } from '@/store/types'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'
import { hasProviders } from './providerLists'

/** Loads the providers, which come with the live streams. Returns whether it worked. */
export const loadProviders = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const hasWorked = await dispatch(getLiveStreamData())
  return hasWorked && hasProviders(getState().liveVideoState)
}
