import type { AppThunk } from '@/store/types'
import { getLiveStreamData } from '../catalogue/getLiveStreamData'
import { hasProviders } from './providerLists'

/** They come with what is on air; says whether there are any to choose from. */
export const loadProviders = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const hasWorked = await dispatch(getLiveStreamData())
  return hasWorked && hasProviders(getState().liveVideoState)
}
